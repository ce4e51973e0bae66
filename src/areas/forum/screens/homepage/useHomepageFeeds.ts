// The tabs of a homepage and what they list.

import { computed, reactive, ref, watch } from 'vue'
import { fetchUserComments } from '@/areas/forum/people/api'
import { fetchFavoritePosts, fetchHomepagePosts } from '@/areas/forum/posts/api'
import { useForumChanges } from '@/areas/forum/posts/useForumChanges'
import { usePostReactions } from '@/areas/forum/posts/usePostReactions'
import { useTranslations } from '@/areas/forum/translation/useTranslations'
import { useListTabs } from '@/composables/useListTabs'
import { usePagedList } from '@/composables/usePagedList'
import { onPageLoad, onPageShow, usePage } from '@/platform/pages'

const TABS = ['posts', 'comments', 'likes', 'favorites', 'badges'] as const
export type HomepageTab = (typeof TABS)[number]

/** Nobody else sees what one likes and keeps. */
const isPrivate = (tab: HomepageTab) => tab === 'likes' || tab === 'favorites'

const LIMIT = 10

export function useHomepageFeeds(userId: string, isSelf: boolean) {
  const { query } = usePage()
  const names = TABS.filter((tab) => isSelf || !isPrivate(tab))

  const postLists = {
    posts: usePagedList((page) =>
      fetchHomepagePosts({ user_id: userId, include_pending_own: isSelf ? 1 : 0, page, limit: LIMIT }),
    ),
    likes: usePagedList((page) => fetchHomepagePosts({ is_my_like: 1, page, limit: LIMIT })),
    favorites: usePagedList((page) => fetchFavoritePosts({ page, limit: LIMIT })),
  }
  const comments = usePagedList((page) => fetchUserComments({ user_id: userId, page, limit: LIMIT }))
  const tabs = useListTabs(
    { ...postLists, comments, badges: undefined },
    names.find((name) => name === query.tab),
  )

  const posts = computed(() => (tabs.tab === 'comments' || tabs.tab === 'badges' ? undefined : postLists[tabs.tab]))
  const translations = useTranslations(() =>
    tabs.tab === 'comments' ? comments.rows.map(({ post }) => post) : (posts.value?.rows ?? []),
  )
  usePostReactions(() => Object.values(postLists).flatMap(({ rows }) => rows))

  /** On one's own homepage the list counts the posts, as it includes those that wait for review. */
  const ownTotal = ref<number>()
  watch(postLists.posts, ({ next, total }) => {
    if (isSelf && next > 1) ownTotal.value = total
  })

  /** A tab starts from its first page whenever it is opened. */
  function switchTab(to: HomepageTab): void {
    if (to === tabs.tab) return
    tabs.lists[to]?.clear()
    tabs.tab = to
  }

  const takeChanges = useForumChanges()
  if (userId) onPageLoad(tabs.restart)
  onPageShow((first) => {
    const changed = takeChanges()
    if (userId && !first && (changed || isPrivate(tabs.tab))) void tabs.refresh()
  })

  const tab = computed(() => tabs.tab)
  return reactive({ userId, isSelf, tabs: names, tab, posts, comments, ownTotal, translations, switchTab })
}

export type HomepageFeeds = ReturnType<typeof useHomepageFeeds>
