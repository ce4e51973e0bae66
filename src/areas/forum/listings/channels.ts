// Five boards of the forum are classified channels. No post names its channel: it is known by the post's board.

import { firstText, recordOf } from '@/lib/fields'

export type ChannelCode = 'second' | 'cars' | 'housing' | 'jobs' | 'tasukeai'
export type AmountUnit = 'total' | 'month' | 'hour' | 'year'

export interface DiscoverChannel {
  code: ChannelCode
  categoryCode?: string
  /** The channel whose texts of intents and sub-categories this one uses. */
  copyCode?: ChannelCode
  /** Every listing has it, so nobody is asked. */
  fixedSubcategory?: string
  titleKey: string
  icon: string
  color: string
  softColor: string
  /** Codes and names that boards of this channel have had, in lower case. */
  categoryAliases: readonly string[]
  /** The filters of its list. Those of mutual aid are states. */
  intents: readonly string[]
  publishIntents: readonly string[]
  /** Empty where listings carry no amount. */
  amountUnits: readonly AmountUnit[]
  amountUnitsByIntent?: Readonly<Record<string, readonly AmountUnit[]>>
  subcategories: readonly string[]
}

/** A board is looked up in this order. */
const CHANNELS: readonly DiscoverChannel[] = [
  {
    code: 'second',
    titleKey: 'discover.channels.second.title',
    icon: 'static/images/discover/secondhand.svg',
    color: '#23855a',
    softColor: '#eaf7f1',
    categoryAliases: ['second', '無料中古', '中古マーケット', '免费二手', '二手市场'],
    intents: ['all', 'sell', 'free', 'wanted'],
    publishIntents: ['sell', 'free', 'wanted'],
    amountUnits: ['total'],
    subcategories: ['all', 'home', 'digital', 'study', 'family', 'sports', 'bicycle', 'moving', 'other'],
  },
  {
    code: 'cars',
    categoryCode: 'cars',
    copyCode: 'second',
    fixedSubcategory: 'car',
    titleKey: 'discover.subcategories.second.car',
    icon: 'static/images/discover/cars.svg',
    color: '#2563eb',
    softColor: '#eff6ff',
    categoryAliases: ['cars'],
    intents: ['all', 'sell', 'free', 'wanted'],
    publishIntents: ['sell', 'free', 'wanted'],
    amountUnits: ['total'],
    subcategories: ['car'],
  },
  {
    code: 'housing',
    titleKey: 'discover.channels.housing.title',
    icon: 'static/images/discover/housing.svg',
    color: '#5965c7',
    softColor: '#eef0ff',
    categoryAliases: [
      'housing',
      '房产租售',
      '房屋租赁',
      '不動産賃貸・売買',
      '賃貸住宅',
      'property rentals & sales',
      'rental housing',
      'thuê & mua bán nhà đất',
      'nhà cho thuê',
      '租房搬家',
      '住まい・引越し',
    ],
    intents: ['all', 'offer', 'wanted', 'sell', 'buy'],
    publishIntents: ['offer', 'wanted', 'sell', 'buy'],
    amountUnits: ['month', 'total'],
    amountUnitsByIntent: { offer: ['month'], wanted: ['month'], sell: ['total'], buy: ['total'] },
    subcategories: ['all', 'whole', 'share', 'roommate', 'shortStay', 'other'],
  },
  {
    code: 'jobs',
    titleKey: 'discover.channels.jobs.title',
    icon: 'static/images/discover/jobs.svg',
    color: '#b76a16',
    softColor: '#fff5e8',
    categoryAliases: ['jobs', '工作招聘', '求人・仕事'],
    intents: ['all', 'hiring', 'seeking'],
    publishIntents: ['hiring', 'seeking'],
    amountUnits: ['hour', 'month', 'year'],
    subcategories: ['all', 'partTime', 'fullTime', 'contract', 'internship', 'other'],
  },
  {
    code: 'tasukeai',
    titleKey: 'discover.channels.tasukeai.title',
    icon: 'static/images/discover/mutual.svg',
    color: '#1f6feb',
    softColor: '#eaf2ff',
    categoryAliases: ['tasukeai', '助け合い', '求助互助', '互助'],
    intents: ['all', 'pending', 'resolved'],
    publishIntents: [],
    amountUnits: [],
    subcategories: ['all', 'paperwork', 'translation', 'hospital', 'moving', 'family', 'school', 'lost', 'other'],
  },
]

/** Second-hand goods for a code that nobody knows. */
export const getChannelByCode = (code?: string): DiscoverChannel =>
  CHANNELS.find((channel) => channel.code === code) ?? CHANNELS[0]

/** By the board's code, else by any of its names. */
export function findChannelForCategory(
  board: { code?: string; name?: string; title?: string } | null | undefined,
): DiscoverChannel | undefined {
  const [code, ...names] = [board?.code, board?.name, board?.title].map((word) => (word ?? '').trim().toLowerCase())
  const words = [code, ...names].filter(Boolean)
  return (
    CHANNELS.find((channel) => channel.code === code) ??
    CHANNELS.find(({ categoryAliases }) => words.some((word) => categoryAliases.includes(word)))
  )
}

/** Of a post as the server sent it. */
export function resolveDiscoverPostChannel(post: unknown): DiscoverChannel | undefined {
  const { category, category_code, category_name } = recordOf(post)
  const { code, name, title } = recordOf(category)
  return findChannelForCategory({
    code: firstText(code, category_code),
    name: firstText(name, category_name),
    title: firstText(title),
  })
}

export const amountUnitsFor = (channel: DiscoverChannel, intent: string): readonly AmountUnit[] =>
  (channel.publishIntents.includes(intent) && channel.amountUnitsByIntent?.[intent]) || channel.amountUnits

/** Second-hand goods and cars. */
export const tradesGoods = (code: string): boolean => code === 'second' || code === 'cars'

/** Of housing: all other intents are about renting. */
export const isPropertySale = (intent: string): boolean => intent === 'sell' || intent === 'buy'
