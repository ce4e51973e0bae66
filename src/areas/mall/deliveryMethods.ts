// The ways in which an order reaches the buyer. Records carry their codes as a list or as a text such as "1,3".

import { normalizeSupportedLang, type Translations, translationIn } from '@/i18n/languages'
import { firstOf } from '@/lib/fields'
import { type Aliases, wireOf } from '@/lib/wire'

export const DELIVERY_METHODS = { EXPRESS: 1, MERCHANT: 2, PICKUP: 3, SCHEDULED_PICKUP: 4 } as const
export type DeliveryMethod = (typeof DELIVERY_METHODS)[keyof typeof DELIVERY_METHODS]

const ALL: readonly DeliveryMethod[] = Object.values(DELIVERY_METHODS)

/** Not in the catalog, which holds the current language alone. */
const LABELS: Record<DeliveryMethod, Translations> = {
  1: ['快递', 'Express', '宅配便', 'Chuyển phát', '宅配', '택배', 'कुरियर'],
  2: ['商家配送', 'Merchant delivery', '店舗配送', 'Cửa hàng giao hàng', '商家配送', '상점 배송', 'पसलबाट डेलिभरी'],
  3: ['到店自提', 'Store pickup', '店頭受取', 'Nhận tại cửa hàng', '到店自取', '매장 수령', 'पसलमै लिने'],
  4: [
    '预约地点取货',
    'Scheduled pickup',
    '予約場所で受取',
    'Nhận tại điểm hẹn',
    '預約地點取貨',
    '예약 장소 수령',
    'तोकिएको ठाउँमा पिकअप',
  ],
}

/** Ascending and without repeats. */
export function parseDeliveryMethods(value: unknown): DeliveryMethod[] {
  const parts = Array.isArray(value) ? value : String(value ?? '').split(',')
  const codes = parts.map((part) => Number.parseInt(String(part), 10))
  return ALL.filter((code) => codes.includes(code))
}

export interface WireDeliveryMethods extends Aliases<'delivery_method_list'> {
  /** "1,3" */
  delivery_methods: string
}

/** The methods of a product, a cart line or an order line, under either name. */
export function readDeliveryMethods(row: unknown): DeliveryMethod[] {
  const { delivery_methods, delivery_method_list } = wireOf<WireDeliveryMethods>(row)
  return parseDeliveryMethods(firstOf(delivery_methods, delivery_method_list))
}

export function deliveryMethodLabel(code: unknown, lang = 'zh-CN'): string {
  const method = ALL.find((one) => one === Number(code))
  return method ? translationIn(normalizeSupportedLang(lang), LABELS[method]) : ''
}

export const deliveryMethodLabels = (value: unknown, lang = 'zh-CN'): string[] =>
  parseDeliveryMethods(value).map((code) => deliveryMethodLabel(code, lang))
