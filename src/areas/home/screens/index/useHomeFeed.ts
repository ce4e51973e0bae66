// The stream of posts at the foot of the home page: the whole country's, or that of the user's region.

import { ref } from 'vue'
import { useForumChanges } from '@/areas/forum/posts/useForumChanges'
import { fetchHomeFeedPage } from '@/areas/home/api'
import { takeEarlyResponse } from '@/areas/home/earlyRequests'
import { usePagedList } from '@/composables/usePagedList'
import { currentRegionId } from '@/stores/region'

export type FeedScope = 'all' | 'region'

export function useHomeFeed() {
  const scope = ref<FeedScope>('all')
  const list = usePagedList(
    (page) => takeEarlyResponse('feed') ?? fetchHomeFeedPage(page, scope.value === 'region' ? currentRegionId() : ''),
    ({ id }) => String(id),
  )
  const takeChanges = useForumChanges()

  function open(next: FeedScope): void {
    scope.value = next
    list.clear()
    void list.restart()
  }

  /** The reader keeps their place. */
  function followChanges(): void {
    if (takeChanges()) void list.refresh()
  }

  return { scope, list, open, followChanges }
}

export type HomeFeedState = ReturnType<typeof useHomeFeed>
