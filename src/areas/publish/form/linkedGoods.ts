import { firstText, idOf, isRecord, numberOf, rawTextOf } from '@/lib/fields'
import { formatPrice } from '@/lib/prices'
import { safeParseMaybeEncodedJson } from '@/lib/safeJson'

/** A product that a post is about. */
export interface LinkedGoods {
  id: string
  /** "groups" for a group deal, else "goods". */
  type: string
  title: string
  image: string
  price: string
  sales: number
  /** The product's page in the app. */
  path: string
}

export function readLinkedGoods(value: unknown): LinkedGoods | null {
  if (!isRecord(value)) return null
  return {
    id: idOf(value.goods_id, value.id, value.product_id),
    type: firstText(value.type, value.goods_type, 'goods'),
    title: firstText(value.title, value.name, value.nickname),
    image: firstText(value.image, value.first_image),
    price: formatPrice(rawTextOf(value.price)),
    sales: numberOf(value.sales),
    path: firstText(value.app_path, value.path),
  }
}

export const parseGoodsInfoParam = (text?: string) => readLinkedGoods(safeParseMaybeEncodedJson(text))

/** As drafts store it: every field under all of its names. */
export const linkedGoodsInfoOf = (goods: LinkedGoods) => ({
  ...goods,
  goods_id: goods.id,
  product_id: goods.id,
  goods_type: goods.type,
  name: goods.title,
  nickname: goods.title,
  first_image: goods.image,
  app_path: goods.path,
})
