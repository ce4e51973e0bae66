// A channel's board and its list, which starts again with every change of the filters.

import { computed, shallowReactive, watch } from 'vue'
import { normalizeForumBoardIntro } from '@/areas/forum/boards/forumNames'
import { useBoardTexts } from '@/areas/forum/boards/useBoardTexts'
import { getChannelByCode } from '@/areas/forum/listings/channels'
import { channelTitle } from '@/areas/forum/listings/listingDisplay'
import { vehicleT } from '@/areas/forum/listings/vehicleT'
import { useForumChanges } from '@/areas/forum/posts/useForumChanges'
import { usePostReactions } from '@/areas/forum/posts/usePostReactions'
import { usePagedList } from '@/composables/usePagedList'
import { useRecord } from '@/composables/useRecord'
import { boardIntroLink } from '@/links/forum'
import { onPageShow, openPage, usePage } from '@/platform/pages'
import { currentRegionId } from '@/stores/region'
import { fetchChannelBoard, fetchChannelPosts } from './api'
import { chipParams, fitsChips, initialFilters, listParams } from './channelFilters'
import { mapPost } from './channelRow'

export function useChannel() {
  const { query } = usePage()
  const channel = getChannelByCode(query.channel)
  const filters = shallowReactive(initialFilters(channel, query))
  const board = useRecord(() => fetchChannelBoard(channel))

  const { boardName, boardIntro } = useBoardTexts(() => (board.data ? [board.data] : []))
  const isCarChannel = channel.code === 'cars'
  const title = computed(() => {
    if (!isCarChannel) return channelTitle(channel)
    return (board.data && boardName(board.data)) || vehicleT('carsTitle')
  })
  const intro = computed(() => {
    const own = board.data ? boardIntro(board.data) : normalizeForumBoardIntro(title.value)
    return own || (isCarChannel ? vehicleT('carsIntro') : '')
  })

  const list = usePagedList((page) => {
    const chips = chipParams(channel, filters)
    return fetchChannelPosts(page, { category_id: board.data?.id, ...listParams(channel, filters) }, (item) => {
      const row = mapPost(item, channel, title.value)
      return fitsChips(row.listing, chips) ? shallowReactive(row) : undefined
    })
  })
  usePostReactions(() => list.rows)

  watch([() => board.data, filters], () => {
    list.clear()
    if (board.data) void list.restart()
  })

  let returningFromCategoryManagement = false
  function manageBoard(): void {
    if (board.data) returningFromCategoryManagement = openPage(boardIntroLink(board.data.id))
  }

  const takeChanges = useForumChanges()
  onPageShow((first) => {
    const postsChanged = takeChanges()
    if (first) return
    const regionId = filters.regionId && currentRegionId()
    if (returningFromCategoryManagement) void board.load()
    // The reader keeps their place: most changes are made to the post that they have just left.
    else if (postsChanged && board.data && regionId === filters.regionId) void list.refresh()
    returningFromCategoryManagement = false
    filters.regionId = regionId
  })

  return { channel, title, intro, board, filters, list, manageBoard }
}
