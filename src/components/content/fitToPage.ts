import { oss } from '@/app/pictureUrls'

const FIXED = /^[\d.]+[a-z]+$/

/**
 * What editors on a computer write, for a phone: their widths and unbroken lines reach beyond the page, where nobody can
 * read on. They also name pictures by path, and the phone's app has another address than these.
 */
export function fitToPage(element: HTMLElement): void {
  const { style } = element
  const isPicture = element.matches('img, video')
  const source = element.getAttribute('src')
  if (source) element.setAttribute('src', oss(source))
  // Many sites refuse a picture to another site's page.
  if (element.matches('img')) element.setAttribute('referrerpolicy', 'same-origin')

  const tableWidth = element.matches('table') && Number(element.getAttribute('width'))
  if (tableWidth) style.width ||= `${tableWidth}px`
  if (!style.length) return
  style.minWidth = ''
  if (style.maxWidth) style.maxWidth = style.maxWidth === 'none' ? '' : `min(${style.maxWidth}, 100%)`
  if (/^(nowrap|pre)$/.test(style.whiteSpace)) style.whiteSpace = style.whiteSpace === 'pre' ? 'pre-wrap' : ''
  if (!FIXED.test(style.width) || element.matches('td, th, col')) return
  style.width = `min(${style.width}, 100%)`
  style.tableLayout = ''
  // The text is longer now, and the picture lower.
  if (style.height && !isPicture) style.minHeight = style.height
  style.height = ''
}
