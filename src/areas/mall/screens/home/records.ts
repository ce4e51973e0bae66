import { readRowImage } from '@/areas/mall/goods/goodsRow'
import { cleanProductDisplayText } from '@/areas/mall/productTexts'
import { firstText, idOf, listOf, recordOf, textOf } from '@/lib/fields'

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
