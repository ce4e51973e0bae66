// Notices of towns and their associations: what the server sends of one, and when a pinned one has had its time.

import { firstText, flagOf, listOf, numberOf, recordOf, textOf } from '@/lib/fields'
import { decodeEntities } from '@/lib/plainText'
import { japanTimeText } from '@/lib/time'

/** A place as the server asks for it; without a city all of the prefecture, without that all of the region. */
export interface LocalRssSelection {
  region_id: string
  pref_id: string
  city: string
}

export interface LocalRssPlace {
  label: string
  selection: LocalRssSelection
}

export interface LocalRssItem {
  id: string
  title: string
  pinned: boolean
  /** Unix seconds; 0 when unknown. */
  pinUntil: number
  /** "2026-10-08" by the Japanese calendar; empty when unknown. */
  date: string
  category: string
  source: string
  url: string
}

/** The categories as the server names them, with the keys of their texts. */
export const rssCategories = { くらし: 'living', イベント: 'events', お知らせ: 'notices' } as const
export type RssCategory = keyof typeof rssCategories

export function selectionOf(value: unknown): LocalRssSelection | undefined {
  const { region_id, pref_id, city } = recordOf(value)
  const region = textOf(region_id)
  return region ? { region_id: region, pref_id: textOf(pref_id), city: textOf(city) } : undefined
}

export function localRssItem(value: unknown): LocalRssItem {
  const item = recordOf(value)
  const published = numberOf(item.publish_time)
  return {
    id: textOf(item.id),
    title: decodeEntities(textOf(item.title)),
    pinned: flagOf(item.pinned),
    pinUntil: numberOf(item.pin_until),
    date: published > 0 && published < 1e11 ? japanTimeText(published * 1000).slice(0, 10) : '',
    category: textOf(item.category),
    source: firstText(item.source_label, item.source_name),
    url: textOf(item.source_url),
  }
}

/** Towns that the server offers beside the chosen place. */
export function placesOf(cities: unknown, region_id: string): LocalRssPlace[] {
  return listOf(cities).flatMap((value) => {
    const { city, pref_id, label } = recordOf(value)
    const name = textOf(city)
    return name
      ? [{ label: firstText(label, name), selection: { region_id, pref_id: textOf(pref_id), city: name } }]
      : []
  })
}

const LONGEST_TIMER = 2 ** 31 - 1

/**
 * Milliseconds until the first pinned notice has to make room. One that should have already has a second; those in
 * `awaited` have had it.
 */
export function nextPinEnd(
  items: readonly LocalRssItem[],
  serverTime: number,
  awaited: Set<string> = new Set(),
): number | undefined {
  const ends = items.filter(({ pinned, pinUntil }) => pinned && pinUntil > 0 && serverTime > 0)
  const ahead = ends
    .filter(({ id, pinUntil }) => pinUntil > serverTime || !awaited.has(`${id} ${pinUntil}`))
    .map(({ pinUntil }) => (pinUntil - serverTime) * 1000)
  for (const { id, pinUntil } of ends) if (pinUntil <= serverTime) awaited.add(`${id} ${pinUntil}`)
  return ahead.length ? Math.min(Math.max(Math.min(...ahead) + 500, 1000), LONGEST_TIMER) : undefined
}
