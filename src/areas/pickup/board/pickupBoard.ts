// The slots of the pickup board. Times are seconds, amounts yen.

import { readPickupPoint } from '@/areas/pickup/pickupRecords'
import { windowInJapan } from '@/areas/pickup/pickupTimes'
import { getScheduledPickupPointPresetText } from '@/areas/pickup/pointTexts'
import texts from '@/areas/pickup/texts/pickupBoard'
import type { Lang } from '@/i18n/languages'
import { useText } from '@/i18n/useText'
import { isRecord, listOf, numberOf, recordOf, textOf, wholeOf } from '@/lib/fields'

const t = useText(texts)

export type PickupBoardItem = ReturnType<typeof readItem>

/** What a board showed last, for the next one of the same region. */
export interface PickupBoardSnapshot {
  regionId: string
  items: PickupBoardItem[]
}

export const pickupBoardRegion = (id: unknown): string => String(wholeOf(id))

/** The list may lie in up to four envelopes. */
export function pickupBoardResponseItems(reply: unknown, depth = 4): unknown[] {
  if (!depth || !isRecord(reply) || numberOf(reply.code ?? 1) !== 1) return []
  return Array.isArray(reply.items) ? reply.items : pickupBoardResponseItems(reply.data, depth - 1)
}

function readItem(item: unknown) {
  const row = recordOf(item)
  return {
    id: wholeOf(row.id),
    shopId: wholeOf(row.shop_id),
    shopName: textOf(row.shop_name),
    point: readPickupPoint({
      id: row.point_id,
      name: row.point_name,
      name_i18n: row.point_name_i18n,
      address: row.point_address,
      address_i18n: row.point_address_i18n,
    }),
    arrivalStart: numberOf(row.arrival_start),
    arrivalEnd: numberOf(row.arrival_end),
    state: textOf(row.state),
    paidBuyers: wholeOf(row.paid_buyers),
    progress: {
      paid: Math.max(0, numberOf(row.paid_amount)),
      target: Math.max(1, numberOf(row.min_paid_amount)),
      formed: row.state === 'formed',
    },
  }
}

function isListed(item: PickupBoardItem): boolean {
  const { start, end } = windowInJapan(item)
  const goesAhead = ['open', 'locked', 'formed'].includes(item.state)
  return !!(
    item.id &&
    item.shopId &&
    item.paidBuyers &&
    goesAhead &&
    start &&
    end &&
    item.arrivalEnd >= item.arrivalStart
  )
}

export const withoutEnded = (items: readonly PickupBoardItem[], now = Date.now() / 1000): PickupBoardItem[] =>
  items.filter(({ arrivalEnd }) => arrivalEnd > now)

/** The slots that are still to come and have a paid buyer, each once, the earliest first. */
export const readPickupBoardItems = (list: unknown, now?: number): PickupBoardItem[] =>
  withoutEnded(listOf(list).map(readItem).filter(isListed), now)
    .filter((item, _, all) => item === all.find(({ id }) => id === item.id))
    .sort((a, b) => a.arrivalStart - b.arrivalStart || a.id - b.id)

/** Until just after the first of them has ended. */
export function pickupBoardExpiryDelay(items: readonly PickupBoardItem[], now = Date.now()): number {
  const firstEnd = Math.min(...items.map(({ arrivalEnd }) => arrivalEnd)) * 1000
  return Math.max(1, firstEnd - now + 20)
}

export const pickupBoardPointText = ({ point }: PickupBoardItem, field: 'name' | 'address', lang: Lang): string =>
  getScheduledPickupPointPresetText(point, field, lang) || point[field]

function dateText(date = ''): string {
  const [year, month, day] = date.split('/')
  return t('date', { year, month, day })
}

/** In Japan time, whatever the phone's zone. */
export function pickupBoardTimes(item: PickupBoardItem) {
  const { start, hours } = windowInJapan(item, dateText)
  return { date: dateText(start?.date), timeRange: hours }
}
