// The tabs of a homepage and what they list.
import { computed, markRaw, reactive, ref } from 'vue'
import { fetchUserComments } from '@/areas/forum/people/api'
import { fetchFavoritePosts, fetchHomepagePosts } from '@/areas/forum/posts/api'
import { useForumChanges } from '@/areas/forum/posts/useForumChanges'
import { usePostReactions } from '@/areas/forum/posts/usePostReactions'
import { useTranslations } from '@/areas/forum/translation/useTranslations'
import { usePagedList } from '@/composables/usePagedList'
import { onPageShow, usePage } from '@/platform/pages'
import type { Homepage } from './useHomepage'

const TABS = ['posts', 'comments', 'likes', 'favorites', 'badges'] as const
export type HomepageTab = (typeof TABS)[number]

/** Nobody else sees what one likes and keeps. */
const isPrivate = (tab: HomepageTab) => tab === 'likes' || tab === 'favorites'

const LIMIT = 10

export function useHomepageFeeds(home: () => Homepage) {
  const { query } = usePage()
  const chosen = ref<HomepageTab>(TABS.find((tab) => tab === query.tab) ?? 'posts')
  const tabs = computed(() => TABS.filter((tab) => home().isSelf || !isPrivate(tab)))
  const tab = computed(() => (tabs.value.includes(chosen.value) ? chosen.value : 'posts'))

  const whose = () => ({ user_id: home().userId })
  const lists = {
    posts: usePagedList((page) =>
      fetchHomepagePosts({ ...whose(), include_pending_own: home().isSelf ? 1 : 0, page, limit: LIMIT }),
    ),
    likes: usePagedList((page) => fetchHomepagePosts({ is_my_like: 1, page, limit: LIMIT })),
    favorites: usePagedList((page) => fetchFavoritePosts({ page, limit: LIMIT })),
  }
  const comments = usePagedList((page) => fetchUserComments({ ...whose(), page, limit: LIMIT }))

  const posts = computed(() => (tab.value === 'comments' || tab.value === 'badges' ? undefined : lists[tab.value]))
  const current = () => (tab.value === 'comments' ? comments : posts.value)
  const translations = useTranslations(() =>
    tab.value === 'comments' ? comments.rows.map(({ post }) => post) : (posts.value?.rows ?? []),
  )
  usePostReactions(() => Object.values(lists).flatMap(({ rows }) => rows))

  /** For another reader nothing stays. */
  function start(): void {
    for (const list of [...Object.values(lists), comments]) list.clear()
    void current()?.restart()
  }

  function switchTab(to: HomepageTab): void {
    if (home().viewerChanged() || to === tab.value) return
    chosen.value = to
    void current()?.restart()
  }

  const takeChanges = useForumChanges()
  onPageShow((first) => {
    const changed = takeChanges()
    if (!first && (changed || isPrivate(tab.value))) void current()?.refresh()
  })

  return reactive({
    tabs,
    tab,
    posts,
    comments,
    ownTotal: computed(() => lists.posts.total),
    translations: markRaw(translations),
    start,
    switchTab,
  })
}

export type HomepageFeeds = ReturnType<typeof useHomepageFeeds>
