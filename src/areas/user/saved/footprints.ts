import { cleanProductDisplayText } from '@/areas/mall/productTexts'
import { type Id, idOf, recordOf, textOf, timeOf } from '@/lib/fields'
import { formatYenAmount } from '@/lib/prices'

/** One visit to a product or a group deal. */
export interface FootprintRow {
  goodsId: Id
  /** For screen readers; may be empty. */
  title: string
  image: string
  /** "1,980"; empty without a price. */
  price: string
  /** Milliseconds; 0 for none. */
  time: number
}

export interface FootprintDay {
  /** Empty for visits without a time. */
  label: string
  visits: FootprintRow[]
}

export function readFootprint(row: unknown): FootprintRow | undefined {
  const { goods_id, goods, createtime } = recordOf(row)
  const { title, image, price } = recordOf(goods)
  if (!idOf(goods_id)) return undefined
  return {
    goodsId: idOf(goods_id),
    title: cleanProductDisplayText(title),
    image: textOf(image),
    price: formatYenAmount(price, ''),
    time: timeOf(createtime),
  }
}

/** By the phone's own calendar, and written in its own way. Days stand in the order in which they are first met. */
export function groupByDay(visits: readonly FootprintRow[]): FootprintDay[] {
  const days = new Map<string, FootprintDay>()
  for (const visit of visits) {
    const label = visit.time ? new Date(visit.time).toLocaleDateString().replaceAll('/', '-') : ''
    const day = days.get(label) ?? { label, visits: [] }
    day.visits.push(visit)
    days.set(label, day)
  }
  return [...days.values()]
}
