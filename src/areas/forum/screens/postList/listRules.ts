// What the list of a board's posts asks for, by the address it was opened with and the chip that is chosen.

import { appendForumPublishReturnContext } from '@/app/links/publishReturn'
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { resolveForumListAreaId } from '@/areas/forum/boards/forumScope'
import { textOf } from '@/lib/fields'
import { safeDecodeURIComponent } from '@/lib/query'
import { postSearchLink } from '@/links/forum'
import { composeLink } from '@/links/publish'

/** The fixed tab beside the boards: the posts of all of them. */
export const REGION_TALK = 'kobanest:region-talk'

export const chips = [
  { key: 'all', text: 'all', asks: {} },
  { key: 'latest', text: 'latest', asks: { order: 'time_desc' } },
  { key: 'hottest', text: 'hottest', asks: { order: 'hot_desc' } },
  { key: 'fresh', text: 'newInteractions', asks: { order: 'comment_desc' } },
  { key: 'curated', text: 'curated', asks: { is_featured: '1' } },
  { key: 'national', text: 'national', asks: {} },
  { key: 'region', text: 'region', asks: {} },
  { key: 'activity', text: 'activity', asks: { only_special_type: '1' } },
] as const

const chipAt = (key: (typeof chips)[number]['key']) => chips.findIndex((chip) => chip.key === key)

interface ListRoute {
  /** Only the posts about this product; empty for the posts of a board. */
  goodsId: string
  goodsTitle: string
  categoryId: string
  areaId: string
  /** Takes the place of the user's own region. */
  regionId: string
  userId: string
  /** "zenkoku", "regional" or empty */
  scope: string
}

export function readListRoute(query: Record<string, string | undefined>): ListRoute {
  const goodsId = textOf(query.goods_id)
  return {
    goodsId: /^\d+$/.test(goodsId) && Number(goodsId) > 0 ? goodsId : '',
    // The address was decoded once; product pages encode the title twice.
    goodsTitle: safeDecodeURIComponent(query.goods_title).trim(),
    categoryId: textOf(query.category_id),
    areaId: textOf(query.area_id || query.region_id),
    regionId: textOf(query.region_id),
    userId: textOf(query.user_id),
    scope: textOf(query.scope).toLowerCase(),
  }
}

/** What the reader looks at: a board's id or the fixed tab, a chip by its place, and the scope that chips have left. */
export interface ListChoice {
  boardId: string
  chip: number
  scope: string
}

const hasScope = ({ scope }: ListRoute) => scope === 'zenkoku' || scope === 'regional'

/** Empty where only the list of boards can tell, and that has not come yet. */
export function firstBoardId(route: ListRoute, boards?: readonly ForumBoard[]): string {
  const { categoryId, userId, areaId } = route
  if (hasScope(route)) return REGION_TALK
  const wanted = categoryId !== REGION_TALK ? categoryId : ''
  if (wanted && (!boards || boards.some(({ id }) => String(id) === wanted))) return wanted
  if (!userId && !areaId) return REGION_TALK
  return boards ? String(boards[0]?.id ?? REGION_TALK) : ''
}

export function firstChip({ scope, areaId }: ListRoute): number {
  if (scope === 'regional') return chipAt('region')
  return chipAt(areaId && scope !== 'zenkoku' ? 'all' : 'national')
}

/** Empty for the whole country. `ownRegion` is where the user lives. */
export const listAreaId = (route: ListRoute, { scope, chip }: ListChoice, ownRegion: string): string =>
  resolveForumListAreaId({
    routeScope: scope,
    chipKey: chips[chip].key,
    regionId: route.regionId || ownRegion,
    areaId: route.areaId,
  })

/** The server's word for the board: it knows no fixed tab. */
const categoryIdOf = ({ boardId }: ListChoice): string => (boardId === REGION_TALK ? '' : boardId)

type ListQuery = Record<string, string | number> & { page: number; limit: number }

export function listQuery(route: ListRoute, choice: ListChoice, areaId: string, page: number): ListQuery {
  if (route.goodsId) return { page, limit: 10, goods_id: route.goodsId, order: 'time_desc' }
  return {
    page,
    limit: 10,
    prioritize_pinned: '1',
    tag: '',
    area_id: areaId,
    only_special_type: '',
    is_top: '',
    is_banner: '',
    is_featured: '',
    category_id: categoryIdOf(choice),
    user_id: route.userId,
    ...chips[choice.chip].asks,
  }
}

/** The composer, set to the board and scope of this list. */
export const publishPath = (choice: ListChoice, boardName: string) =>
  appendForumPublishReturnContext(
    composeLink({ category_id: categoryIdOf(choice), category_name: categoryIdOf(choice) && boardName }),
    { scope: choice.scope },
  )

export const searchPath = (choice: ListChoice, areaId: string) =>
  postSearchLink({ category_id: categoryIdOf(choice), area_id: areaId })
