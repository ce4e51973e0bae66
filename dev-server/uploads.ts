// What is served under /uploads/: files that users sent, kept in memory, and the pictures of the sample data.

import { randomUUID } from 'node:crypto'
import { serveStatic } from '@hono/node-server/serve-static'
import { Hono } from 'hono'

/** Beyond this the oldest files are dropped. */
const MOST_BYTES = 512 * 2 ** 20

// One store for all worlds: as on a real file host, whoever knows an address can load it.
const files = new Map<string, Blob>()

/** Keeps a file and returns its path, such as "/uploads/3f2a….jpg". Checking what it is, is up to the route. */
export function saveUpload(file: File): string {
  const extension = /\.[a-z\d]{1,5}$/.exec(file.name.toLowerCase())?.[0] ?? ''
  const path = `/uploads/${randomUUID()}${extension}`
  let bytes = [...files.values()].reduce((sum, { size }) => sum + size, file.size)
  for (const [oldest, { size }] of files) {
    if (bytes <= MOST_BYTES) break
    files.delete(oldest)
    bytes -= size
  }
  files.set(path, file)
  return path
}

/** The whole file, or the one range of it that a video player asks for. */
function fileResponse(file: Blob, range = ''): Response {
  const respond = (status: number, body: Blob, headers?: Record<string, string>) =>
    new Response(body.stream(), {
      status,
      headers: {
        'Content-Type': file.type || 'application/octet-stream',
        'Content-Length': String(body.size),
        'Accept-Ranges': 'bytes',
        ...headers,
      },
    })

  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? []
  if (!from && !to) return respond(200, file)
  // "-500" asks for the last 500 bytes.
  const first = from ? Number(from) : Math.max(0, file.size - Number(to))
  const last = Math.min(from && to ? Number(to) : Infinity, file.size - 1)
  if (first > last) return respond(416, file.slice(0, 0), { 'Content-Range': `bytes */${file.size}` })
  return respond(206, file.slice(first, last + 1), { 'Content-Range': `bytes ${first}-${last}/${file.size}` })
}

export const uploads = new Hono().get(
  '/uploads/*',
  // An uploaded HTML or SVG file that is opened as a page must run no script, and must not reach the app's storage.
  async (context, next) => {
    await next()
    context.header('Content-Security-Policy', 'sandbox')
    context.header('X-Content-Type-Options', 'nosniff')
  },
  (context, next) => {
    const file = files.get(context.req.path)
    return file ? fileResponse(file, context.req.header('Range')) : next()
  },
  // Sample videos share their files: /uploads/clips/7001/coast.mp4 is clips/coast.mp4.
  serveStatic({
    root: 'dev-server/pictures',
    rewriteRequestPath: (path) => path.replace(/^\/uploads|\/\d+(?=\/)/g, ''),
  }),
)
