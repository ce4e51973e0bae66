// Two ways to bring others into a slot: a link to the shop that has the slot chosen, and a post in the forum.

import { buildShopShareUrl } from '@/areas/mall/shops/shopDomain'
import type texts from '@/areas/pickup/texts/pickup'
import type { Texts } from '@/i18n/defineTexts'
import { textOf } from '@/lib/fields'
import { type LinkId, type PageLink, pageLink } from '@/lib/pageLink'
import { formatYenAmount } from '@/lib/prices'
import type { SharePayload } from '@/lib/sharePayload'
import { appendPickupShareContext } from '@/links/pickupContext'
import { parseScheduledPickupHelpParam, positiveId, type ScheduledPickupHelpDraft } from '@/links/pickupHelp'
import { scheduledPickupFormation } from './formation'
import { arrivalOf, type ScheduledPickupReservation } from './pickupRecords'
import { inJapan, windowInJapan } from './pickupTimes'

interface PickupOrder {
  shop: { id: LinkId; name: string }
  scheduledPickup: ScheduledPickupReservation | null
}

export type PickupTextKey = typeof texts extends Texts<infer Key> ? Key : never
type Translate = (key: PickupTextKey, params?: Record<string, unknown>) => string

export function buildScheduledPickupShopSharePayload(
  order: Pick<PickupOrder, 'shop'>,
  options: { title?: string; text?: string; pickupPointId?: LinkId; pickupSlotId?: LinkId } = {},
): SharePayload {
  const shopId = positiveId(order.shop.id)
  const title = textOf(options.title) || 'KOBANEST'
  const context = { pickup_point_id: options.pickupPointId, pickup_slot_id: options.pickupSlotId }
  const url = shopId && appendPickupShareContext(buildShopShareUrl({ shopId }), context)
  return { title, text: textOf(options.text) || title, url }
}

const clean = (text: string, length = 160) =>
  [...text]
    .map((char) => (char < ' ' || char === '\x7f' ? ' ' : char))
    .join('')
    .trim()
    .slice(0, length)

/** Readers of the post see no notice of a delay, so it is part of the times. */
function delayedWindow(pickup: ScheduledPickupReservation) {
  const delay = Math.min(1440, Math.max(-240, pickup.slot.delayMinutes)) * 60
  const { arrivalStart, arrivalEnd } = arrivalOf(pickup)
  const delayed = (time: number) => (time > 0 ? time + delay : 0)
  const { start, hours } = windowInJapan({ arrivalStart: delayed(arrivalStart), arrivalEnd: delayed(arrivalEnd) })
  return start && { date: start.date, time: `${start.date} ${hours}` }
}

/** Null where the slot may not be shared now. */
export function buildScheduledPickupHelpDraft(
  order: PickupOrder,
  t: Translate,
  now?: number,
): ScheduledPickupHelpDraft | null {
  const pickup = order.scheduledPickup
  const { canShare, formed, remaining, paid, target, bookingCutoff } = scheduledPickupFormation(pickup, now)
  if (!pickup || !canShare) return null
  const { slot, snapshot } = pickup
  const { url } = buildScheduledPickupShopSharePayload(order, {
    pickupPointId: snapshot.pointId,
    pickupSlotId: slot.id,
  })
  const point = clean(snapshot.point.name) || t('pointFallback')
  const [shop, address] = [clean(order.shop.name), clean(snapshot.point.address, 300)]
  const [arrival, cutoff] = [delayedWindow(pickup), inJapan(bookingCutoff)]
  const facts = [
    shop && t('helpPostShop', { shop }),
    arrival && t('helpPostTime', { time: arrival.time }),
    t('helpPostPoint', { point }),
    address && t('helpPostAddress', { address }),
    t('helpPostProgress', { paid: formatYenAmount(paid), target: formatYenAmount(target) }),
    cutoff && t('helpPostCutoff', { time: `${cutoff.date} ${cutoff.time}` }),
  ].filter(Boolean)
  const intro = formed ? t('helpPostFormedIntro') : t('helpPostWaitingIntro', { amount: formatYenAmount(remaining) })
  return parseScheduledPickupHelpParam({
    shop_id: order.shop.id,
    pickup_point_id: snapshot.pointId,
    pickup_slot_id: slot.id,
    title: t(formed ? 'helpPostFormedTitle' : 'helpPostWaitingTitle', { point, date: arrival?.date ?? '' }),
    content: [intro, '', ...facts, '', t('helpPostJoinTip'), t('helpPostShopLink', { url })].join('\n'),
  })
}

export function buildScheduledPickupHelpRoute(order: PickupOrder, t: Translate, now?: number): PageLink | '' {
  const draft = buildScheduledPickupHelpDraft(order, t, now)
  return draft ? pageLink('/pages/forum/v2/release', { pickup_help: JSON.stringify(draft) }) : ''
}
