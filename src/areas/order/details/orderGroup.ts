import type { OrderGoodsLine, OrderRecord } from '@/areas/order/orderRecord'
import { groupTeamLink } from '@/links/groups'
import { openPage } from '@/platform/pages'

/** The line that has started or joined a group. None for an order that was bought alone. */
export const groupShareGoods = ({ goods }: OrderRecord): OrderGoodsLine | undefined =>
  goods.find((line) => line.groupNo && !line.alone)

export function openGroupOfOrder(order: OrderRecord): void {
  const line = groupShareGoods(order)
  if (line) openPage(groupTeamLink(line.groupNo))
}
