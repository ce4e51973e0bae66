import { beforeEach, expect, test } from 'vitest'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { readBoardPost } from './forumPost'
import { likePost, toggleFavorite } from './usePostReactions'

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
