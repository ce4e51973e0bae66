// Which entries the activity list shows, and in what order.

import type { AdvertItem } from '@/app/links/advertLink'
import { oss } from '@/app/pictureUrls'
import { config } from '@/config'
import { type Fields, firstText, isRecord, listOf, numberOf, recordOf, textOf } from '@/lib/fields'

export interface Activity {
  key: string
  /** Our own two campaigns are named in the user's language. */
  campaign?: 'luckyDraw' | 'ambassador'
  title: string
  image: string
  /** For the opener, which reads more fields than the list. */
  advert: AdvertItem
}

const LUCKY_DRAW_PAGE = '/static/pages/activity/daily-lucky-wheel.html'
const AMBASSADOR_PAGE = '/static/pages/activity/monthly-ambassador.html'
const WHEEL_WORDS = /大转盘|每日幸运转盘|(lucky|lottery)[-_ ]?wheel/i

export const builtInActivities = [
  {
    id: 'monthly-ambassador-legacy',
    module: 'activity_list',
    media: '/static/images/activity/monthly-ambassador-banner.svg',
    weigh: 9999,
    title: '月度推广大使',
    url: `${config.mainOrigin}${AMBASSADOR_PAGE}?token=`,
  },
]

const linkOf = (entry: Fields) => firstText(entry.url, entry.path, entry.link)
const titleOf = (entry: Fields) => firstText(entry.title, entry.name, entry.label)
const imageOf = (entry: Fields) => firstText(entry.media, entry.image, entry.img)

function campaignOf(entry: Fields): Activity['campaign'] {
  if (linkOf(entry).includes(LUCKY_DRAW_PAGE)) return 'luckyDraw'
  return linkOf(entry).includes(AMBASSADOR_PAGE) ? 'ambassador' : undefined
}

/** What is left of the wheel that the lucky draw has replaced. */
const isWheelLookAlike = (entry: Fields) =>
  campaignOf(entry) !== 'luckyDraw' && WHEEL_WORDS.test([titleOf(entry), linkOf(entry), imageOf(entry)].join(' '))

function activityImage(entry: Fields): string {
  const image = imageOf(entry)
  if (image.startsWith('/static/')) return image
  return /\.svg(\?|$)/i.test(image) ? oss(image) : oss(image, 690)
}

function readActivity(entry: Fields): Activity {
  const campaign = campaignOf(entry)
  const key = campaign === 'luckyDraw' ? 'daily-lucky-slot' : firstText(entry.id, entry.url, entry.media)
  return { key, campaign, title: titleOf(entry), image: activityImage(entry), advert: entry }
}

/** The list lies up to two envelopes deep. A server that knows no such list gets the built-in entry. */
export function pickActivityList(data: unknown): unknown {
  const outer = recordOf(data)
  const middle = recordOf(outer.data)
  const holders = [recordOf(middle.data), middle, outer].filter((depth) => 'activityAdverts' in depth)
  return holders.length ? holders.map((depth) => depth.activityAdverts).find(Boolean) : builtInActivities
}

export function mergeActivities(list: unknown): Activity[] {
  return listOf(list)
    .filter(isRecord)
    .filter((entry) => imageOf(entry) && !isWheelLookAlike(entry))
    .sort((a, b) => numberOf(b.weigh) - numberOf(a.weigh) || textOf(b.id).localeCompare(textOf(a.id)))
    .map(readActivity)
    .filter(({ key }, i, all) => key && all.findIndex((other) => other.key === key) === i)
}
