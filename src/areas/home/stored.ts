// What the home page keeps beside the region, which has a module of its own. Entries that nobody shows any more are
// dropped when the page opens.

import { type ConfirmedLocation, readConfirmedLocation } from '@/areas/places/area'
import { numberOf, recordOf, textOf } from '@/lib/fields'
import { DAY, isYounger } from '@/lib/time'
import { dropStored, stored } from '@/platform/storage'
import { readWeatherRecord, type WeatherRecord } from './weather'

/** The place that the user has confirmed in a region; both empty for the whole region. */
export const storedPlace = (regionId: string) =>
  stored<ConfirmedLocation | null>(`kobanest:place:${regionId}`, null, { read: readConfirmedLocation })

interface WeatherCacheEntry {
  /** Milliseconds */
  time: number
  weather: WeatherRecord
}

const WEATHER = 'kobanest:weather:v2:'

function readWeather(value: unknown): WeatherCacheEntry {
  const { time, weather } = recordOf(value)
  return { time: numberOf(time), weather: readWeatherRecord(weather) }
}

export const storedWeather = (...key: string[]) =>
  stored<WeatherCacheEntry | null>(WEATHER + JSON.stringify(key), null, { read: readWeather })

export const dropOldWeather = (now = Date.now()): void =>
  dropStored(WEATHER, (key) => isYounger(Number(stored<WeatherCacheEntry | null>(key, null).read()?.time), DAY, now))

export interface BannerHeroTranslation {
  title: string
  excerpt: string
}

const HERO = 'kobanest:home:banner-hero-translation:'

/** A changed post is translated anew. */
const heroKey = ({ id, updatetime }: { id: unknown; updatetime: unknown }) => `${HERO}${id}:${updatetime ?? ''}:`

function readHeroTexts(value: unknown): BannerHeroTranslation {
  const { title, excerpt } = recordOf(value)
  return { title: textOf(title), excerpt: textOf(excerpt) }
}

export const storedHeroTexts = (post: { id: unknown; updatetime: unknown }, lang: string) =>
  stored<BannerHeroTranslation>(heroKey(post) + lang, { title: '', excerpt: '' }, { read: readHeroTexts })

export function dropHeroTextsExcept(posts: readonly { id: unknown; updatetime: unknown }[]): void {
  const kept = posts.map(heroKey)
  dropStored(HERO, (key) => kept.some((one) => key.startsWith(one)))
}

const shownAnnouncements = stored<Record<string, number> | null>('kobanest:announcement_shown_ids', null)

/** True once a day for each announcement. */
export function announcementIsDue(id: unknown, now = Date.now()): boolean {
  const recent = Object.entries(shownAnnouncements.read() ?? {}).filter(([, time]) => isYounger(Number(time), DAY, now))
  const due = !recent.some(([known]) => known === String(id))
  shownAnnouncements.write(Object.fromEntries(due ? [...recent, [String(id), now]] : recent))
  return due
}
