// Finds the picture of a post, banner or product. The server has many names for it.

import { firstText, isRecord, listOf, numberOf, recordOf, textOf } from '@/lib/fields'

export function readMediaUrl(item: unknown): string {
  if (!isRecord(item)) return typeof item === 'string' ? item.trim() : ''
  const { type, cover_url, url, full_url, fullUrl, src, path, image, img, pic, cover } = item
  return firstText(numberOf(type) === 2 ? cover_url : url, full_url, fullUrl, src, path, image, img, pic, cover)
}

export const readFirstMediaUrl = (list: unknown): string => listOf(list).map(readMediaUrl).find(Boolean) ?? ''

/** In a text with markup; an element made from it would load what it names. */
const firstPictureIn = (html: unknown) =>
  (/<img\b[^<>]*?\ssrc=["']?([^"'\s>]+)/i.exec(textOf(html))?.[1] ?? '').replaceAll('&amp;', '&')

export function postMediaUrl(item: unknown): string {
  const row = recordOf(item)
  const lists = [row.media, row.images, row.imgs, row.image_list, row.files]
  const single = [row.image, row.img, row.pic, row.cover, row.cover_image, row.coverImage, row.thumbnail]
  return (
    lists.map(readFirstMediaUrl).find(Boolean) ||
    firstText(...single, row.banner_image, row.bannerImage) ||
    firstPictureIn(row.content || row.description)
  )
}
