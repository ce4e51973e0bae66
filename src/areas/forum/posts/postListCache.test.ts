import { expect, test, vi } from 'vitest'
import { toggleFavoritePostDetail } from '@/areas/forum/screens/postDetails/reactions'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { showApp } from '../../../../tests/showApp'
import { readBoardPost } from './forumPost'
import { getPostsCacheKey, isCacheFresh, resolveForumPostListShowAction, unpackEntry } from './postListCache'
import { storedPostListDirty, storedPostLists } from './stored'
import { markForumPostListDirty, useForumChanges } from './useForumChanges'
import { cachePostList, readPostList } from './usePostListCache'

const entry = { posts: [], page: 2, finished: false, scrollTop: 0, updatedAt: 1 }

test('keys and freshness', () => {
  expect(getPostsCacheKey({ categoryId: 12, chip: 5 })).toBe('goods:|cat:12|area:|user:|chip:5')
  const aged = (updatedAt: number) => isCacheFresh({ ...entry, updatedAt }, 1_000_000)
  expect([701_000, 700_000, 0].map(aged)).toEqual([true, false, false])
})

test('a stored row is read again with what the user did to it', () => {
  const post = readBoardPost({ id: 5, title: 'Hi', is_like: 0, likes: 3, user: { nickname: 'Lan' }, tag: '北日本' })
  Object.assign(post, { liked: true, likes: 4, showTranslated: true, translatedText: 'Xin chào' })
  const stored = JSON.parse(
    JSON.stringify({
      ...entry,
      posts: [
        { ...post, liking: true },
        { id: 6, title: {} },
      ],
    }),
  )
  const [row, broken] = unpackEntry(stored)?.posts ?? []
  expect(row).toEqual(post)
  expect(broken).toMatchObject({ id: '6', title: '', media: [] })
  expect(unpackEntry('broken')).toBeUndefined()
})

test('what a list does when it shows again', () => {
  expect(resolveForumPostListShowAction()).toBe('none')
  expect(resolveForumPostListShowAction({ pageLoading: true, dirty: true, loading: true })).toBe('wait-initial')
  expect(resolveForumPostListShowAction({ dirty: true, loading: true })).toBe('refresh')
  expect(resolveForumPostListShowAction({ tabLoading: true })).toBe('recover')
})

test('every open list hears of a change once, whoever takes the stored mark', () => {
  const [first, second] = [useForumChanges(), useForumChanges()]
  const asked = { ...entry, updatedAt: Date.now() }
  cachePostList('a', asked)
  expect(readPostList('a')?.page).toBe(2)
  vi.setSystemTime(Date.now() + 1)
  markForumPostListDirty()
  // An answer on its way meanwhile may be another reader's.
  cachePostList('a', asked)
  expect(readPostList('a')).toBeUndefined()
  vi.useRealTimers()
  expect([first(), first(), second(), second()]).toEqual([true, false, true, false])
  // Another tab of the browser.
  storedPostListDirty.write(1)
  expect([second(), first(), first()]).toEqual([true, true, false])
})

test('a favourite on the post’s own page shows in the lists that are kept, and none loads anew', async () => {
  fakeNetwork(() => ({ code: 1, data: { favorite: 1 } }))
  useUserStore().$patch({ id: 7, token: 'T', isLogin: true })
  const takeChanges = useForumChanges()
  cachePostList('a', { ...entry, posts: [readBoardPost({ id: 5 })], updatedAt: Date.now() })
  await toggleFavoritePostDetail(readBoardPost({ id: 5 }))
  expect([takeChanges(), readPostList('a')?.posts[0].favorited]).toEqual([false, true])
  showApp(false)
  expect(storedPostLists.read()).toMatchObject({ a: { posts: [{ favorited: true }] } })
})
