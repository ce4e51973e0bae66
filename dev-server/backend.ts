// What answers beside the app's own files: calls, the chat connection and uploaded pictures.

import { upgradeWebSocket } from '@hono/node-server'
import { Hono } from 'hono'
import { compress } from 'hono/compress'
import { getCookie } from 'hono/cookie'
import { cors } from 'hono/cors'
import { api } from './api'
import { otherAppOrigin } from './appOrigin'
import { socketOf } from './socket'
import { uploads } from './uploads'
import { worldOf } from './world'

/**
 * The order counts: `/ws` stands ahead of the middleware, so neither CORS headers nor compression
 * touch the upgrade, and `uploads` comes last because it is mounted at the root. The signing seed
 * is read once, here.
 */
export function createBackend(tables: Parameters<typeof api>[0]): Hono {
  const app = new Hono()
  app.get(
    '/ws',
    upgradeWebSocket((context) => socketOf(worldOf(getCookie(context, 'world')))),
  )
  const origin = otherAppOrigin()
  // Browsers may keep a preflight answer for up to two hours.
  if (origin) app.use(cors({ origin, maxAge: 7200 }))
  app.use(compress())
  const calls = api(tables, process.env.VITE_REQUEST_SIGN_SEED ?? '')
  app.route('/api', calls)
  app.route('/index/kobanest.portal', calls)
  app.route('/', uploads)
  return app
}
