import { readRowImage } from '@/areas/mall/goods/goodsRow'
import { cleanProductDisplayText } from '@/areas/mall/productTexts'
import { firstText, idOf, isRecord, listOf, recordOf, textOf } from '@/lib/fields'

/** What the advert opener gets of a banner. */
export type MallBanner = Record<'id' | 'title' | 'image' | 'url' | 'link' | 'path' | 'href', string>

export const readMallBanners = (adverts: unknown): MallBanner[] =>
  listOf(adverts)
    .map(recordOf)
    .filter(({ module, type }) => module === 'page' && type === 'banner')
    .map((row) => ({
      id: idOf(row.id),
      title: cleanProductDisplayText(firstText(row.title, row.name)),
      image: readRowImage(row),
      url: textOf(row.url),
      link: firstText(row.link, row.url, row.path, row.href),
      path: firstText(row.path, row.link, row.url, row.href),
      href: textOf(row.href),
    }))
    .filter(({ image }) => image)

const USUAL_KEYS = ['data', 'list', 'rows', 'records', 'items', 'result', 'payload']

/** The rows of a response, however deep they lie: the nearest list under one of these keys or the usual ones. */
export function pickArray(value: unknown, preferred: readonly string[]): unknown[] {
  if (Array.isArray(value)) return value
  const queue = new Set([recordOf(value)])
  for (const holder of queue)
    for (const key of [...preferred, ...USUAL_KEYS]) {
      const member = holder[key]
      if (Array.isArray(member)) return member
      if (isRecord(member)) queue.add(member)
    }
  return []
}
