import { File as NodeFile } from 'node:buffer'
import { expect, test } from 'vitest'
import { createBackend } from './backend'
import { saveUpload } from './uploads'

// The server gets Node's files; those of jsdom can't be streamed.
const File = NodeFile as unknown as typeof globalThis.File
const backend = createBackend([])

test('uploads and sample pictures are served sandboxed, as the type they have', async () => {
  const page = saveUpload(new File(['<script>steal()</script>'], '../../My Page.HTML', { type: 'text/html' }))
  expect(page).toMatch(/^\/uploads\/[\w-]+\.html$/)
  for (const [path, type] of [
    [page, 'text/html'],
    ['/uploads/p1.svg', 'image/svg+xml'],
  ]) {
    const { headers } = await backend.request(path)
    expect(Object.fromEntries(headers)).toMatchObject({
      'content-type': expect.stringContaining(type),
      'content-security-policy': 'sandbox',
      'x-content-type-options': 'nosniff',
    })
  }
  expect((await backend.request('/uploads/none.jpg')).status).toBe(404)
})

test.each([
  ['', 200, '0123456789', null],
  ['bytes=0-0', 206, '0', 'bytes 0-0/10'],
  ['bytes=7-', 206, '789', 'bytes 7-9/10'],
  ['bytes=8-99', 206, '89', 'bytes 8-9/10'],
  ['bytes=-2', 206, '89', 'bytes 8-9/10'],
  ['bytes=10-', 416, '', 'bytes */10'],
])('the range "%s" of an upload gives %i "%s"', async (Range, status, body, range) => {
  const path = saveUpload(new File(['0123456789'], 'clip.mp4', { type: 'video/mp4' }))
  const response = await backend.request(path, { headers: { Range, 'Accept-Encoding': 'gzip' } })
  expect([response.status, await response.text(), response.headers.get('Content-Range')]).toEqual([status, body, range])
})
