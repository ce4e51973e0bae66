import { currentLang } from '@/i18n/catalog'
import { type Lang, normalizeSupportedLang } from '@/i18n/languages'
import { type Id, idOf, isSet, textOf } from '@/lib/fields'
import { priceNumber } from '@/lib/prices'
import { wireOf } from '@/lib/wire'

export interface WireCoupon {
  id: number
  name: string
  type: 'reduction' | 'discount' | 'shipping' | 'vip'
  /** How a member's ("vip") coupon works. */
  usertype: 'reduction' | 'discount' | ''
  limit: string
  price: string
  discount: number
  enddate: string
  /** Of an offered coupon: the user has received it. */
  state: boolean
}

export interface CouponRecord {
  id: Id
  name: string
  /** What it does, for a member's coupon too. */
  effect: 'reduction' | 'discount' | 'shipping' | 'other'
  /** The least amount that it applies to. */
  limit: number
  /** Yen off. */
  price: number
  /** The share that is paid, as the server writes it: 85 and 8.5 are both 15 % off. */
  discount: string
  /** Its last day, as the server writes it. */
  enddate: string
  received: boolean
}

export function readCoupon(item: unknown): CouponRecord {
  const row = wireOf<WireCoupon>(item)
  const type = row.type === 'vip' && row.usertype !== 'shipping' ? row.usertype : row.type
  return {
    id: idOf(row.id),
    name: textOf(row.name),
    effect: type === 'reduction' || type === 'discount' || type === 'shipping' ? type : 'other',
    limit: priceNumber(row.limit),
    price: priceNumber(row.price),
    discount: row.discount === 0 ? '0' : textOf(row.discount),
    enddate: textOf(row.enddate),
    received: isSet(row.state),
  }
}

const DISCOUNT_LABELS: Record<Lang, string> = {
  'zh-CN': '{tenths}折',
  'en-US': '{off}% off',
  'ja-JP': '{off}%オフ',
  'vi-VN': 'Giảm {off}%',
  'zh-TW': '{tenths}折',
  'ko-KR': '{off}% 할인',
  'ne-NP': '{off}% छुट',
}

/** Chinese names the tenths that are paid, all others what is taken off: "8.5折", "15% off". */
export function formatCouponDiscount(value: unknown, lang: string = currentLang.value): string {
  const number = (value ?? '') === '' ? Number.NaN : Number(value)
  const tenths = number > 10 ? number / 10 : number
  if (!(tenths >= 0 && tenths <= 10)) return '—'
  return DISCOUNT_LABELS[normalizeSupportedLang(lang)]
    .replace('{tenths}', String(Number(tenths.toFixed(4))))
    .replace('{off}', String(Number((100 - 10 * tenths).toFixed(2))))
}
