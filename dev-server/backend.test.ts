/*
 * Checks which origin may read an answer and where links lead, with a newly created backend for
 * each question. `createBackend` reads `APP_ORIGIN` for its CORS rule, so a test has to stub the
 * variable before it calls `ask`; the stub is removed after each test.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { createBackend } from './backend'
import { unsigned } from './routes'

const APP = 'http://localhost:8080'

afterEach(() => vi.unstubAllEnvs())

async function ask(Origin: string, headers = {}) {
  // `unsigned` spares the request a `Sign` header, which `api` would otherwise demand.
  const table = { 'GET /where': unsigned(({ world, appOrigin }) => ({ world: world.id, appOrigin })) }
  const response = await createBackend([{ file: 'a.ts', table }]).request('http://api.test/api/where', {
    headers: { Origin, ...headers },
  })
  return { allowed: response.headers.get('Access-Control-Allow-Origin'), ...(await response.json()).data }
}

test('no other origin may read an answer, and each browser has its world', async () => {
  const first = await ask(APP)
  expect(first).toMatchObject({ allowed: null, appOrigin: 'http://api.test' })
  expect((await ask(APP)).world).not.toBe(first.world)
})

test('behind a web host that takes https, its links lead there', async () => {
  expect((await ask(APP, { 'X-Forwarded-Proto': 'https' })).appOrigin).toBe('https://api.test')
})

test('the app at APP_ORIGIN may, and keeps its world without a cookie', async () => {
  // The slash at the end has to go, because a browser's `Origin` has none.
  vi.stubEnv('APP_ORIGIN', `${APP}/`)
  const { world } = await ask(APP)
  expect(await ask(APP)).toEqual({ allowed: APP, appOrigin: APP, world })
  expect((await ask('http://evil.test')).allowed).toBeNull()
})
