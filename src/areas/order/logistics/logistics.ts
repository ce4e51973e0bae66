// What the carrier reports about an order.

import { post } from '@/app/http/request'
import { withData, withFailureText } from '@/app/http/results'
import { orderPath } from '@/areas/order/orderStates'
import texts from '@/areas/order/texts/orderLogistics'
import type { WireTrackingEvent } from '@/areas/order/wire'
import { useText } from '@/i18n/useText'
import { firstText, type Id, listOf, recordOf, textOf } from '@/lib/fields'
import { type Aliases, wireOf } from '@/lib/wire'
import type { OrderType } from '@/links/order'

const t = useText(texts)

function readEvent(row: unknown) {
  const event = wireOf<WireTrackingEvent & Aliases<'description'>>(row)
  const desc = firstText(event.context, event.description)
  const original = firstText(event.raw_status, event.description)
  return {
    status: textOf(event.status),
    time: textOf(event.time),
    location: textOf(event.location),
    desc,
    /** The carrier's own wording, where it differs. */
    sourceDetail: original === desc ? '' : original,
  }
}

function readLogistics(data: unknown) {
  const { kuaidi, express_no, express } = recordOf(data)
  return {
    company: textOf(recordOf(kuaidi).name),
    expressNo: textOf(express_no),
    /** The latest first. */
    events: listOf(express).map(readEvent),
  }
}

/** The shipment may stand in the envelope itself. */
export async function fetchLogistics(type: OrderType, id: Id) {
  const result = await post(orderPath(type, 'getLogistics'), { id }, { quiet: true })
  return withData(withFailureText(result, t('logisticsLoadFailed')), (data, body) =>
    readLogistics(Array.isArray(body.express) ? body : data),
  )
}

const STATUS_KEYS = new Map<string, Parameters<typeof t>[0]>([
  ['', 'statusUnknown'],
  ['pending', 'statusPending'],
  ['info_received', 'statusPending'],
  ['in_transit', 'statusInTransit'],
  ['out_for_delivery', 'statusOutForDelivery'],
  ['delivered', 'statusDelivered'],
  ['failed', 'statusFailed'],
  ['exception', 'statusFailed'],
])

export function logisticsStatusLabel(status: string): string {
  const key = STATUS_KEYS.get(status.trim().toLowerCase())
  return key ? t(key) : status
}

const OWN_DELIVERY = /^(販売者配[送達]|[卖賣商]家配送|(seller|merchant)(delivery|shipping))$/i

export function normalizeLogisticsCompanyName(name: string): string {
  if (OWN_DELIVERY.test(name.replace(/[\s_-]/g, ''))) return t('merchantDelivery')
  return name || t('logisticsCompany')
}

/** Seven digits or more are a phone or tracking number, and stand out. */
export const parseDescParts = (text: string) =>
  text
    .split(/(\d{7,})/)
    .map((part, i) => ({ kind: i % 2 ? 'link' : 'normal', text: part }))
    .filter((part) => part.text)
