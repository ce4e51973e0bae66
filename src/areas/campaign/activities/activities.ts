// Which entries the activity list shows.

import {
  type AdvertCard,
  cardLinkOf,
  cardPictureOf,
  cardTitleOf,
  findAdvertList,
  toAdvertCards,
} from '@/areas/ads/advertCards'
import { config } from '@/config'
import { type Fields, firstText } from '@/lib/fields'

const LUCKY_DRAW_PAGE = '/static/pages/activity/daily-lucky-wheel.html'
const AMBASSADOR_PAGE = '/static/pages/activity/monthly-ambassador.html'
const WHEEL_WORDS = /大转盘|每日幸运转盘|(lucky|lottery)[-_ ]?wheel/i

const ambassadorEntry = {
  id: 'monthly-ambassador-legacy',
  module: 'activity_list',
  media: '/static/images/activity/monthly-ambassador-banner.svg',
  weigh: 9999,
  title: '月度推广大使',
  url: `${config.mainH5Origin}${AMBASSADOR_PAGE}?token=`,
}

/** Which of our own two campaigns an entry leads to, if any. */
export function campaignOf(entry: Fields): 'luckyDraw' | 'ambassador' | undefined {
  if (cardLinkOf(entry).includes(LUCKY_DRAW_PAGE)) return 'luckyDraw'
  return cardLinkOf(entry).includes(AMBASSADOR_PAGE) ? 'ambassador' : undefined
}

/** What is left of the wheel that the lucky draw has replaced. */
const isWheelLookAlike = (entry: Fields) =>
  campaignOf(entry) !== 'luckyDraw' &&
  WHEEL_WORDS.test([cardTitleOf(entry), cardLinkOf(entry), cardPictureOf(entry)].join(' '))

/** A `pic` alone doesn't count as a banner here. */
export const mergeActivities = (entries: readonly Fields[]): AdvertCard[] =>
  toAdvertCards(
    entries.filter((entry) => firstText(entry.media, entry.image, entry.img) && !isWheelLookAlike(entry)),
    (entry) => (campaignOf(entry) === 'luckyDraw' ? 'daily-lucky-slot' : firstText(entry.id, entry.url, entry.media)),
  )

/** Without a list from the server there is the built-in entry. */
export const readActivities = (data?: unknown): AdvertCard[] =>
  mergeActivities(findAdvertList(data, 'activityAdverts') ?? [ambassadorEntry])
