import { flushPromises } from '@vue/test-utils'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { shownToast } from '@/app/toast'
import { likePostDetail } from '@/areas/forum/screens/postDetails/reactions'
import { openPage, topPage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import { readBoardPost } from './forumPost'
import { followPostReactions, likePost, toggleFavorite, usePostReactions } from './usePostReactions'

beforeEach(() => {
  Object.assign(useUserStore(), { isLogin: true, id: 1, token: 't1' }).save()
})

test.each([
  ['like', likePost, { liked: true, likes: 1 }],
  ['favourite', toggleFavorite, { favorited: true, favorites: 1 }],
])('a double tap sends one %s', async (_name, tap, shown) => {
  const calls = fakeNetwork(() => ({ code: 1, data: { favorite: 1 } }))
  const post = readBoardPost({ id: 5 })
  await Promise.all([tap(post), tap(post)])
  expect(calls).toHaveLength(1)
  expect(post).toMatchObject(shown)
})

test('a tap on a post that was liked on another device takes that like back', async () => {
  fakeNetwork(() => ({ code: 1, data: { is_like: 0 } }))
  const post = readBoardPost({ id: 5, likes: 3 })
  await likePost(post)
  expect(post).toMatchObject({ liked: false, likes: 3 })
})

test.each([
  ['like', likePost],
  ['favourite', toggleFavorite],
])('a %s on its way is not sent again from a list that was loaded anew', async (_name, tap) => {
  const calls = fakeNetwork(() => ({ code: 1, data: { favorite: 1 } }))
  await Promise.all([tap(readBoardPost({ id: 5 })), tap(readBoardPost({ id: 5 }))])
  expect(calls).toHaveLength(1)
})

test.each([
  ['like', likePost],
  ['favourite', toggleFavorite],
])("a former user's %s doesn't show to the next", async (_name, tap) => {
  fakeNetwork(() => {
    Object.assign(useUserStore(), { id: 2 }).save()
    return { code: 1, data: { favorite: 1 } }
  })
  const [post, copy] = [readBoardPost({ id: 5 }), readBoardPost({ id: 5 })]
  onTestFinished(followPostReactions(() => [copy]))
  await tap(post)
  for (const shown of [post, copy]) expect(shown).toMatchObject({ liked: false, favorited: false })
})

test('a like that was answered after its page had gone does not come back once it is taken back', async () => {
  fakeNetwork(() => ({ code: 1, data: {} }))
  const row = readBoardPost({ id: 5 })
  await mountInPage({
    setup() {
      usePostReactions(() => [row])
      return () => null
    },
  })
  await likePostDetail(readBoardPost({ id: 5 }))
  expect(row.liked).toBe(true)
  await likePost(row)
  openPage('/pages/user')
  await flushPromises()
  topPage()?.close()
  await flushPromises()
  expect(row).toMatchObject({ liked: false, likes: 0 })
})

test('who taps again before it is known whether the like has arrived reads why nothing happens', async () => {
  const calls = fakeNetwork(() => undefined)
  await mountInPage({ setup: () => () => null })
  const post = readBoardPost({ id: 5 })
  await likePost(post)
  shownToast.value = undefined
  await likePost(post)
  expect(calls.filter(({ path }) => path.endsWith('/like'))).toHaveLength(1)
  expect(shownToast.value).toMatchObject({ message: 'Network error. Please try again later' })
})

test('a like without an answer is not sent again from the page below, which has yet to look for it', async () => {
  const calls = fakeNetwork(() => undefined)
  await mountInPage({ setup: () => () => null })
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  openPage('/pages/user')
  await likePost(readBoardPost({ id: 6 }))
  topPage()?.close()
  await vi.advanceTimersByTimeAsync(60_000)
  await likePost(readBoardPost({ id: 6 }))
  expect(calls.filter(({ path }) => path.endsWith('/like'))).toHaveLength(1)
})
