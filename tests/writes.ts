import { expect, test } from 'vitest'
import { fakeNetwork } from './fakeNetwork'

/**
 * What an area sends to change something: the call, method and path, and all fields. The stand-in is our own and would
 * take a wrong name as well as a right one, so these are literals, as the real back-end has them.
 */
export type Write = [call: () => unknown, route: `${'GET' | 'POST'} /${string}`, fields: object]

export function testWrites(writes: Write[]): void {
  for (const [call, route, fields] of writes)
    test(`${route} ${JSON.stringify(fields).slice(0, 80)}`, async () => {
      const calls = fakeNetwork(() => ({ code: 1, data: null }))
      await call()
      expect(calls.map(({ method, path }) => `${method} ${path}`)).toEqual([route])
      expect(calls[0].body).toEqual(fields)
    })
}
