// What the share panel hands out about a page: its link, the addresses of its codes, a request to a social network.

import { type Fields, firstText, textOf } from '@/lib/fields'
import type { LinkQuery } from '@/lib/pageLink'
import { buildQuery } from '@/lib/query'

export interface SharedPage {
  /** Its route without the leading slash: "pages/category". */
  page: string
  /** Its query, and the sharer as `u`. */
  scene: LinkQuery
  title: string
  text: string
  image: string
  /** Empty for a poster without a price. */
  price: string | number
  marketPrice: string | number
}

/** Scenes have short keys, as a mini program's code holds few letters. One of them is spelled out. */
function addressOf({ page, scene }: SharedPage, short: string, long: string): string {
  const entries = Object.entries(scene).map(([key, value]) => [key === short ? long : key, value])
  return `${page}?${buildQuery(Object.fromEntries(entries))}`
}

export const sharedPageLink = (shared: SharedPage, domain: string): string =>
  domain + addressOf(shared, 'gr', 'groups_id')

/** Paths under the API of the codes that the settings ask for, from right to left. `width` is in pixels. */
export function posterCodePaths(shared: SharedPage, settings: Fields, width: number): string[] {
  const { page, scene } = shared
  const plain = `/kobanest/common/qrcode?${buildQuery({ width, page: addressOf(shared, 'i', 'id') })}`
  const data = JSON.stringify({ page, scene, width, env: settings.poster_env })
  const miniProgram = `/kobanest/common/mpQrcode?${buildQuery({ data })}`
  const choice = String(settings.poster_qrcode)
  return choice === '0' ? [plain, miniProgram] : [choice === '2' ? plain : miniProgram]
}

export const SHARE_TYPE = { PAGE: 0, TEXT: 1, PICTURE: 2, MINI_PROGRAM: 5 } as const

/** The key of the text that says why a share of this type can't be sent. */
export function missingForShare({ title, image }: SharedPage, type: number): 'emptyContent' | 'emptyImage' | undefined {
  if (!title && (type === SHARE_TYPE.PAGE || type === SHARE_TYPE.TEXT)) return 'emptyContent'
  if (!image && (type === SHARE_TYPE.PAGE || type === SHARE_TYPE.PICTURE)) return 'emptyImage'
}

export function buildShareRequest(
  { title, text, image, page }: SharedPage,
  { provider, timeline, type }: { provider: string; timeline?: boolean; type: number },
  { link, settings, thumbnail }: { link: string; settings: Fields; thumbnail: (url: string) => string },
): Fields {
  const summary = firstText(text, settings.poster_details)
  const imageUrl = thumbnail(firstText(image, settings.logo))
  const byType: Record<number, Fields> = {
    [SHARE_TYPE.PAGE]: { summary, imageUrl, title, href: link },
    [SHARE_TYPE.TEXT]: provider === 'qq' ? { summary, title, href: link } : { summary },
    [SHARE_TYPE.PICTURE]: { imageUrl },
    [SHARE_TYPE.MINI_PROGRAM]: {
      imageUrl,
      title,
      miniProgram: { id: textOf(settings.mp_weixin_id), path: page, webUrl: link, type: 0 },
    },
  }
  return { provider, scene: timeline ? 'timeline' : 'session', type, ...byType[type] }
}
