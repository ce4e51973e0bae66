import { type MallShopCard, readShopCard } from '@/areas/mall/goods/goodsRow'
import { flagOf, type Id, idOf, isRecord, recordOf, textOf } from '@/lib/fields'

const KINDS = ['personal', 'company', 'flagship'] as const

export interface FollowedShop {
  /** Of the row, not of the shop. */
  id: Id
  /** The owner as the list gave it, for the follow request. */
  userNo: string | number
  followed: boolean
  shop: MallShopCard
  kind?: 'direct' | (typeof KINDS)[number]
  city: string
}

export function readFollowedShop(row: unknown): FollowedShop | undefined {
  if (!isRecord(row)) return undefined
  const { isself, state, city } = recordOf(row.shop)
  const shop = readShopCard(row.shop)
  return {
    id: idOf(row.id, shop.id),
    userNo: typeof row.user_no === 'number' ? row.user_no : textOf(row.user_no),
    followed: row.isFollow !== 0,
    shop,
    kind: flagOf(isself) ? 'direct' : KINDS.find((_, i) => state === i || state === String(i)),
    city: textOf(city),
  }
}
