import { expect, test } from 'vitest'
import { type FakeResponse, fakeNetwork } from '../../../tests/fakeNetwork'
import { dislikedVideoPosts, dislikeVideoPost } from './stored'
import { createVideoRecommendations } from './videoRecommendations'

const src = (name: string | number) => `https://v.test/${name}.mp4`
const own = (count: number) =>
  Array.from({ length: count }, (_, i) => ({ src: src(`own${i}`), poster: '', duration: 0 }))
const entry = (post_id: number, url = src(post_id), more = {}) => ({ post_id, playback: { url }, ...more })
const page = (list: object[], next_cursor = 'next') => ({ code: 1, data: { list, has_more: true, next_cursor } })

function recommend(responses: FakeResponse[], owned = 1) {
  const calls = fakeNetwork(() => responses.shift())
  const cursors = () => calls.map(({ url }) => new URL(url).searchParams.get('cursor'))
  return { cursors, ...createVideoRecommendations('1', own(owned)) }
}

test('passes over what must not play, and gives the videos of one post one record', async () => {
  dislikeVideoPost('4')
  const first = {
    user: { id: 9, nickname: 'Real' },
    is_anonymous: 1,
    anonymous_alias: 'Fox&#039;s',
    liked: true,
    cover_url: 'c',
  }
  const unwanted = [entry(0), entry(1), entry(4), entry(5, 'http://v.test/5.mp4'), entry(6, src('own0')), { id: 7 }]
  const { next } = recommend([page([...unwanted, entry(2, src(2), first), entry(2), entry(2, src('2b'))], '')])
  const { videos = [], hasMore } = (await next()) ?? {}
  expect(videos).toMatchObject([{ src: src(2), poster: 'c' }, { src: src('2b') }])
  expect(videos[0].post).toMatchObject({ id: '2', author: "Fox's", authorId: '', liked: true })
  expect(videos[1].post).toBe(videos[0].post)
  expect(hasMore).toBe(false)
})

test('one try reads three pages at most, and the list ends at 200 videos', async () => {
  const full = page([2, 3, 4].map((id) => entry(id)))
  const { next, cursors } = recommend([page([], 'a'), page([], 'b'), page([], 'c'), full], 198)
  expect(await next()).toEqual({ videos: [], hasMore: true })
  expect(await next()).toMatchObject({ videos: { length: 2 }, hasMore: false })
  expect(cursors()).toEqual([null, 'a', 'b', 'c'])
})

test.each<[FakeResponse, string | null]>([
  [undefined, 'a'],
  [{ code: 409 }, null],
  [{ status: 409 }, null],
  [{ code: 0, data: { reset_required: true } }, null],
])('after %j it goes on at cursor %s, without a repeat', async (failure, cursor) => {
  const { next, cursors } = recommend([page([entry(2)], 'a'), failure, page([entry(2), entry(3)])])
  await next()
  expect(await next()).toBeUndefined()
  expect((await next())?.videos).toMatchObject([{ src: src(3) }])
  expect(cursors()[2]).toBe(cursor)
})

test('the newest 1000 dismissed posts are kept', () => {
  localStorage['kobanest:video:not-interested:0'] = JSON.stringify(Array.from({ length: 1000 }, (_, i) => i + 1))
  for (const id of ['1', 'x', '1001']) dislikeVideoPost(id)
  const ids = [...dislikedVideoPosts()]
  expect([ids.length, ids[0], ...ids.slice(-2)]).toEqual([1000, '3', '1', '1001'])
})
