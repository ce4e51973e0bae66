// Lists of adverts that fill a page with picture cards: the activities and the tools.

import { oss } from '@/app/pictureUrls'
import { type Fields, firstOf, firstText, listOf, recordOf, textOf } from '@/lib/fields'

export interface AdvertCard {
  key: string
  title: string
  picture: string
  /** For the opener, which reads more fields than the list. */
  item: Fields
}

export const cardLinkOf = (item: Fields): string => firstText(item.url, item.path, item.link)
export const cardTitleOf = (item: Fields): string => firstText(item.title, item.name, item.label)
export const cardPictureOf = (item: Fields): string => firstText(item.media, item.image, item.img, item.pic)

const weighOf = (item: Fields) => Number(textOf(item.weigh))
const sized = (picture: string) => (/\.svg(\?|$)/i.test(picture) ? oss(picture) : oss(picture, 690))

/** A list lies up to two envelopes deep. Undefined from a server that knows no such list; an empty one is meant. */
export function findAdvertList(data: unknown, name: string): Fields[] | undefined {
  const outer = recordOf(data)
  const middle = recordOf(outer.data)
  const holders = [recordOf(middle.data), middle, outer].filter((holder) => name in holder)
  return holders.length ? listOf(firstOf(...holders.map((holder) => holder[name]))).map(recordOf) : undefined
}

/** Those with a picture and a key, the heaviest first, and of each key the first. */
export const toAdvertCards = (items: readonly Fields[], keyOf: (item: Fields) => string): AdvertCard[] =>
  items
    .filter(cardPictureOf)
    .sort((a, b) => weighOf(b) - weighOf(a) || textOf(b.id).localeCompare(textOf(a.id)))
    .map((item) => ({ key: keyOf(item), title: cardTitleOf(item), picture: sized(cardPictureOf(item)), item }))
    .filter(({ key }, i, all) => key && all.findIndex((other) => other.key === key) === i)
