// What answers beside the app's own files: calls, the chat connection and uploaded pictures.
import { upgradeWebSocket } from '@hono/node-server'
import { Hono } from 'hono'
import { compress } from 'hono/compress'
import { getCookie } from 'hono/cookie'
import { api } from './api'
import { socketOf } from './socket'
import { uploads } from './uploads'
import { worldOf } from './world'

export function createBackend(tables: Parameters<typeof api>[0]): Hono {
  const app = new Hono()
  app.use((context, next) => (context.req.path === '/ws' ? next() : compress()(context, next)))
  app.get(
    '/ws',
    upgradeWebSocket((context) => socketOf(worldOf(getCookie(context, 'world')))),
  )
  const calls = api(tables, process.env.VITE_REQUEST_SIGN_SEED ?? '')
  app.route('/api', calls)
  app.route('/index/kobanest.portal', calls)
  app.route('/', uploads)
  return app
}
