// The poster of a shared page. It is laid out in the pixels of a 375 px phone, whatever the screen, and drawn larger.

import { oss } from '@/app/pictureUrls'
import { shouldShowOriginalPrice } from '@/areas/mall/goods/goodsPrices'
import { config } from '@/config'
import { type Fields, firstText, numberOf, textOf } from '@/lib/fields'
import { formatPrice } from '@/lib/prices'
import { posterCodePaths, type SharedPage } from './sharedPage'
import { titleLines } from './titleLines'

const SCALE = 3
const MARGIN = 12.5
const CODE = 75
const LINE = 20

async function loadPicture(url: string): Promise<HTMLImageElement> {
  const picture = new Image()
  // A canvas with a picture that was loaded otherwise can't be exported.
  picture.crossOrigin = 'anonymous'
  picture.src = url
  await picture.decode()
  return picture
}

/** The poster as a data URL. Fails when a picture can't be loaded. `nickname` is empty for a guest. */
export async function drawPoster(shared: SharedPage, settings: Fields, nickname: string): Promise<string> {
  const [picture, ...codes] = await Promise.all([
    loadPicture(oss(firstText(shared.image, settings.poster_image), 400, 0)),
    ...posterCodePaths(shared, settings, CODE * SCALE).map((path) => loadPicture(config.appurl + path)),
  ])
  const hasPrice = shared.price !== ''
  const width = (numberOf(settings.poster_width) || 600) / 2
  const inner = width - 2 * MARGIN
  const pictureHeight = Math.floor((inner / picture.naturalWidth) * picture.naturalHeight)
  const height = pictureHeight + CODE + (hasPrice ? 114 : 80)

  const canvas = Object.assign(document.createElement('canvas'), { width: width * SCALE, height: height * SCALE })
  const pen = canvas.getContext('2d')
  if (!pen) throw new Error('No canvas')
  const { fontFamily } = getComputedStyle(document.body)
  const strong = textOf(settings.poster_title_color) || '#151b26'
  const faint = textOf(settings.poster_original_color) || '#636d7e'
  const style = (size: number, color: string) =>
    Object.assign(pen, { font: `${size}px ${fontFamily}`, fillStyle: color })
  const measure = (text: string) => pen.measureText(text).width

  pen.scale(SCALE, SCALE)
  pen.fillStyle = textOf(settings.poster_background) || '#ffffff'
  pen.fillRect(0, 0, width, height)
  pen.drawImage(picture, MARGIN, MARGIN, inner, pictureHeight)

  style(16, strong)
  const titleTop = pictureHeight + 2 * MARGIN + 15
  const lines = titleLines(firstText(shared.title, settings.poster_title), (line) => measure(line) <= inner)
  for (const [i, line] of lines.entries()) pen.fillText(line, MARGIN, titleTop + i * LINE)

  const baseline = titleTop + (hasPrice ? 30 + LINE : (lines.length - 1) * LINE)
  if (hasPrice) {
    const price = `￥${formatPrice(shared.price, '')}`
    style(19, textOf(settings.poster_price_color) || strong)
    pen.fillText(price, MARGIN, baseline)
    if (shouldShowOriginalPrice(shared.price, shared.marketPrice)) {
      const [before, left] = [`￥${formatPrice(shared.marketPrice, '')}`, MARGIN + measure(price) + 5]
      style(12, faint)
      pen.fillText(before, left, baseline)
      pen.fillRect(left, baseline - 5, measure(before), 1)
    }
  }

  const codesTop = baseline + 10
  for (const [i, code] of codes.entries())
    pen.drawImage(code, MARGIN + inner - CODE - i * (CODE + MARGIN), codesTop, CODE, CODE)

  const room = inner - codes.length * (CODE + MARGIN)
  style(15, strong)
  pen.fillText(nickname ? `@${nickname}` : textOf(settings.poster_user), MARGIN, codesTop + CODE / 2, room)
  style(12, faint)
  pen.fillText(textOf(settings.poster_viewDetails), MARGIN, codesTop + CODE / 2 + LINE, room)
  return canvas.toDataURL('image/png')
}
