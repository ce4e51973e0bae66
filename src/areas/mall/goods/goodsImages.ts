import { fullSize } from '@/app/pictureUrls'
import { firstText, recordOf } from '@/lib/fields'
import { safeJsonParse } from '@/lib/safeJson'

export function extractImageUrl(value: unknown): string {
  if (typeof value === 'string') return value.trim()
  const { url, image, img, src, path, media } = recordOf(value)
  return firstText(url, image, img, src, path, media)
}

/** From a list, the JSON text of one, or a text with commas. */
export function normalizeImageList(value: unknown): string[] {
  const parsed = safeJsonParse(value)
  const list = Array.isArray(parsed) ? parsed : typeof value === 'string' ? value.split(',') : []
  return list.map(extractImageUrl).filter(Boolean)
}

/** The address of a picture in its full size. */
export const toProductPreviewImage = (url: string): string =>
  fullSize(url.trim()).replace(/\?x-oss-process=image(?:\/[^#]*)?(?=#|$)/i, '')
