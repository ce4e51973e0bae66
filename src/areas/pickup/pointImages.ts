import { config } from '@/config'
import { type Fields, listOf, textOf } from '@/lib/fields'
import { safeJsonParse } from '@/lib/safeJson'

const READY = /^(data:image\/|blob:|file:|content:|wxfile:|ttfile:|https?:\/\/)/i
const ON_THE_PHONE = /^((_doc|_www|_downloads)(\/|$)|\/storage\/)/

/** Empty for a scheme that names no picture. */
function normalizeScheduledPickupImageUrl(value: unknown, base: string = config.cdnurl): string {
  const url = textOf(value)
  if (!url || READY.test(url) || ON_THE_PHONE.test(url)) return url
  if (url.startsWith('//')) return `https:${url}`
  if (/^[a-z][a-z\d+.-]*:/i.test(url)) return ''
  const root = base.trim().replace(/\/+$/, '')
  return root ? `${root}/${url.replace(/^\/+/, '')}` : url
}

/** The server sends a list, the JSON text of one, or addresses between commas and line breaks. */
export function scheduledPickupPointImages({ images }: Fields, base: string = config.cdnurl): string[] {
  const entries = typeof images === 'string' ? safeJsonParse(images.trim(), images.split(/[\r\n,]+/)) : images
  return [...new Set(listOf(entries).map((url) => normalizeScheduledPickupImageUrl(url, base)))].filter(Boolean)
}
