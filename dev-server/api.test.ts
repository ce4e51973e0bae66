/*
 * Sends signed requests straight to an `api` application and checks the answers, without opening a
 * port. Small handlers written for the tests share one application with three real route tables,
 * so both kinds pass through the same signature check, query reading and envelope. `call` signs
 * and sends a request and gives back status, cookie and parsed body. State lives in a world that
 * the cookie names, so a test that goes on where it left off has to send that cookie again.
 */
import { describe, expect, it, test, vi } from 'vitest'
import { signRequest } from '../src/lib/signature'
import { api } from './api'
import { page, Refusal, type Routes, signedIn } from './routes'
import dev from './routes/common/dev'
import forumLists from './routes/forum/lists'
import shortVideos from './routes/forum/shortVideos'
import { sample } from './world'

/**
 * One counter for each world: a first call to `/count` answers 1 and a second 2, which is how the
 * tests tell a kept world from a fresh one.
 */
const visits = sample(() => ({ count: 0 }))
const table: Routes = {
  'GET /count': ({ world }) => ++visits(world).count,
  'POST /echo': ({ body }) => body,
  'GET /mine': signedIn(({ user }) => user.id),
  'GET /no': () => {
    // Only the envelope takes the 5. Without an `httpStatus` the answer still goes out as HTTP
    // 200.
    throw new Refusal({ 'ja-JP': 'いいえ', 'en-US': 'No' }, { code: 5, data: { reason: 'x' } })
  },
  'GET /soldOut': () => {
    // This `status` is a field of the envelope, not the HTTP status, and its 0 has to survive into
    // the JSON.
    throw new Refusal('Sold out', { status: 0 })
  },
  'GET /broken': () => Object.keys(undefined as never),
}
const server = api(
  [
    { file: 'a.ts', table },
    { file: 'dev.ts', table: dev },
    { file: 'lists.ts', table: forumLists },
    { file: 'shortVideos.ts', table: shortVideos },
  ],
  'seed',
)

/**
 * Address and data are signed apart, although the data of a GET then travel at the end of the
 * query. `headers` are spread last, so a test can replace the `Sign` worked out here.
 */
async function call(method: 'GET' | 'POST', url: string, data?: object, headers: Record<string, string> = {}) {
  const query =
    method === 'GET' && data
      ? `${url.includes('?') ? '&' : '?'}${new URLSearchParams(data as Record<string, string>)}`
      : ''
  const answer = await server.request(`http://x.test${url}${query}`, {
    method,
    headers: { Sign: signRequest(url, data, 'seed'), 'Content-Type': 'application/json', ...headers },
    body: method === 'POST' ? JSON.stringify(data ?? {}) : undefined,
  })
  // Attributes such as `Path` are cut off, which leaves `world=…` as a Cookie header wants it.
  // Undefined when the server set no cookie.
  const cookie = answer.headers.get('Set-Cookie')?.split(';')[0]
  // An empty body becomes null, where `JSON.parse('')` would throw.
  return { status: answer.status, cookie, body: await answer.text().then((text) => JSON.parse(text || 'null')) }
}

test('only calls that are signed over address and data are answered', async () => {
  const data = { list: [1, { a: null }], text: 'é &', none: null }
  expect((await call('POST', '/echo?a=1&b=%20', data)).body).toEqual({
    code: 1,
    msg: 'success',
    data: { a: '1', b: ' ', ...data },
  })
  // The data follow the query that is already there, as `?x=1&y=…`, so the server must find out
  // for itself where the signed address ended.
  expect((await call('GET', '/count?x=1', { y: 'é +' })).status).toBe(200)
  // Signed for a price of 100 but sent with a price of 1.
  const forged = { Sign: signRequest('/echo', { price: 100 }, 'seed') }
  expect(await call('POST', '/echo', { price: 1 }, forged)).toMatchObject({ status: 403, body: { code: 0 } })
})

test.each([
  ['a=1&a=2&a=3&b=4', { a: ['1', '2', '3'], b: '4' }],
  ['a[]=1&a%5B%5D=2', { a: ['1', '2'] }],
  ['a[]=1', { a: ['1'] }],
])('the query %s is read as %j', async (query, fields) => {
  expect((await call('POST', `/echo?${query}`)).body.data).toEqual(fields)
})

test('refusals and faults of the server look like a real one’s', async () => {
  // `/broken` makes the server log its error, which would clutter the output of the tests.
  vi.spyOn(console, 'error').mockReturnValue()
  const english = { 'Accept-Language': 'en-US,en;q=0.9' }
  expect(await call('GET', '/no', undefined, english)).toMatchObject({
    status: 200,
    body: { code: 5, msg: 'No', data: { reason: 'x' } },
  })
  expect((await call('GET', '/soldOut')).body).toEqual({ code: 0, status: 0, msg: 'Sold out', data: null })
  expect((await call('GET', '/mine')).body).toEqual({ code: 401, msg: expect.any(String), data: null })
  expect((await call('GET', '/broken')).status).toBe(500)
  expect((await call('GET', '/nowhere')).status).toBe(404)
  vi.restoreAllMocks()
})

test('a page takes its size from the field that the route names', () => {
  const body = { page: '2', limit: '1', list_rows: '2' }
  // By `limit`, page 2 of three items holds just the second, and there are three pages. By
  // `list_rows` it begins at the third, and there are two.
  expect(page([1, 2, 3], body)).toMatchObject({ data: [2], last_page: 3 })
  expect(page([1, 2, 3], body, 'list_rows')).toMatchObject({ data: [3], last_page: 2 })
})

describe('a browser’s own world', () => {
  it('keeps what it changed, and nobody else sees it', async () => {
    const { cookie = '' } = await call('GET', '/count')
    expect((await call('GET', '/count', undefined, { cookie })).body.data).toBe(2)
    expect((await call('GET', '/count')).body.data).toBe(1)
    // A cookie that no world can have is replaced once.
    const { cookie: fresh = '' } = await call('GET', '/count', undefined, { cookie: 'world=a%20b' })
    expect((await call('GET', '/count', undefined, { cookie: fresh })).body.data).toBe(2)
  })

  it('misbehaves as often as it is told to', async () => {
    // `/cou` is only the beginning of `/count`, since faults are matched by prefix.
    const { cookie = '' } = await call('POST', '/dev/fault', { path: '/cou', answer: { status: 503 }, times: 2 })
    const statuses = []
    for (const url of ['/count', '/count', '/count'])
      statuses.push((await call('GET', url, undefined, { cookie })).status)
    expect(statuses).toEqual([503, 503, 200])
  })
})

test('the search finds a post by its translation', async () => {
  const { body } = await call('GET', '/bbs/search/posts', { q: '就労ビザ アルバイト' })
  expect(body.data.data).toMatchObject([{ title: expect.stringContaining('취업 비자') }])
})

test('two files that answer the same call are both named', () => {
  const again: Routes = { 'GET /count': () => 0 }
  expect(() =>
    api(
      [
        { file: 'a.ts', table },
        { file: 'b.ts', table: again },
      ],
      '',
    ),
  ).toThrow(/a\.ts.*b\.ts/)
})

test('the video feed ends after some pages, gives every video a whole address, and refuses a strange cursor', async () => {
  const page = async (cursor: string) =>
    (await call('GET', '/bbs.short_video/feed', { cursor }, { Cookie: 'world=video-feed' })).body
  // Keyed by id, so a video that comes up on several pages counts once.
  const videos = new Map<number, string>()
  for (let data = { has_more: true, next_cursor: '', list: [] }; data.has_more; ) {
    data = (await page(data.next_cursor)).data
    for (const { video_id, playback } of data.list as { video_id: number; playback?: { url: string } }[])
      if (playback?.url.startsWith('http://x.test/uploads/')) videos.set(video_id, playback.url)
  }
  expect(videos.size).toBeGreaterThan(100)
  // Two videos with the same address would make the set smaller than the map.
  expect(new Set(videos.values()).size).toBe(videos.size)
  expect(await page('strange')).toMatchObject({ code: 409, data: { reset_required: true } })
})
