// Where pictures lie that the server names by path, and how their host is asked for a smaller one.

import { config } from '@/config'
import { isAbsoluteUrl } from '@/lib/query'

/** The query for a picture within these bounds; a bound of 0 and what belongs to it are left out. */
function resizeQuery(width: number, height: number): string {
  const sizes: Record<string, number> = { width, height }
  return import.meta.env.VITE_PICTURE_RESIZE.replace(/[,&]?[^,&]*\{(width|height)\}/g, (part: string, name: string) =>
    sizes[name] ? part.replace(`{${name}}`, String(sizes[name])) : '',
  )
}

/** The address that shows a picture, in about the given size where its host can resize. 0 is no bound. */
export function oss(url: unknown, width = 0, height = 0): string {
  const address = String(url ?? '').trim()
  // The app brings its own pictures along, in whatever folder it lies.
  if (!address || /^(\.?\/)?static\//.test(address)) return address.replace(/^\.?\//, '')
  const full = isAbsoluteUrl(address) ? address : `${config.cdnurl}/${address.replace(/^\/+/, '')}`
  const query = width || height ? resizeQuery(width, height) : ''
  const resized = full.includes(`${query.split('=')[0]}=`)
  if (!query || resized || !full.startsWith(`${config.cdnurl}/`)) return full
  return `${full}${full.includes('?') ? '&' : '?'}${query}`
}

/** What `oss` has made smaller, in its full size. */
export function fullSize(url: string): string {
  const [name] = import.meta.env.VITE_PICTURE_RESIZE.split('=')
  return name && url.startsWith(`${config.cdnurl}/`) ? url.replace(new RegExp(`[?&]${name}=.*`), '') : url
}
