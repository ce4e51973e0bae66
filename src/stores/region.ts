// Where the user lives: one of the eight regions of Japan, and an area inside it. Every page that reads or changes this
// choice does so here, as the server, the map, the home page and the composers must agree on it.

import { textOf } from '@/lib/fields'
import { stored } from '@/platform/storage'

export interface Region {
  /** Empty while no region is chosen. */
  id: string
  name: string
}

/** An area of the home page: a whole region, a prefecture, or an area or city inside one. */
export interface HomeArea {
  regionId: string
  /** The prefecture, or the region itself where all of it is meant. */
  parentId: string
  /** A city has no id of its own and carries that of its prefecture. */
  id: string
  name: string
  /** Its name as the server knows it, for a city only. */
  city: string
}

const text = (key: string) => stored(key, '')

const regionId = text('regionId')
const regionName = text('kobanest:index_region')
const regionNameLang = text('kobanest:index_region_lang')
const pending = stored<Partial<Region> | null>('kobanest:pending_region_sync', null)
const firstLaunchDone = stored('kobanest:first_launch_map_done', 0)
const area = {
  regionId: text('kobanest:index_area_region_id'),
  parentId: text('kobanest:index_parent_area_id'),
  id: text('kobanest:index_area_id'),
  name: text('kobanest:index_area_name'),
  city: text('kobanest:index_city'),
}

/** Only a positive whole number names a region; anything else, from an old link or store, is none. */
export function regionIdOf(value: unknown): string {
  const id = textOf(value)
  return /^\d+$/.test(id) && Number(id) > 0 ? id : ''
}

export const currentRegionId = (): string => regionIdOf(regionId.read())
export const currentRegion = (): Region => ({ id: currentRegionId(), name: regionName.read().trim() })
/** The language that the region's name was fetched in; empty when nobody has noted it. */
export const regionNameLanguage = (): string => regionNameLang.read()

/** An empty id or name leaves what is stored for this region. `lang` is the name's own language, where that is known. */
export function cacheRegion({ id = '', name = '', lang = '' }: Partial<Region> & { lang?: string }): void {
  if (id && id !== currentRegionId()) regionName.remove()
  if (id) regionId.write(id)
  if (!name) return
  regionName.write(name)
  regionNameLang.write(lang)
}

/**
 * A choice on the map. The area inside the old region goes, and the home page finds a note, so that it loads the new
 * region even when it has been open all the time.
 */
export function chooseRegion({ id, name }: Region): void {
  endFirstLaunch()
  cacheRegion({ id, name })
  if (id) for (const value of [area.parentId, area.id, area.regionId]) value.remove()
  area.name.remove()
  area.city.remove()
  pending.write({ id, name })
}

/** The choice that the home page has not heard of yet. It is told once. */
export function consumePendingRegionSync(): Region | undefined {
  const found = pending.read()
  pending.remove()
  const id = regionIdOf(found?.id)
  return id ? { id, name: textOf(found?.name) } : undefined
}

export const NO_AREA: HomeArea = { regionId: '', parentId: '', id: '', name: '', city: '' }

/** An area that was chosen in another region counts no more. */
export function currentArea(): HomeArea {
  const region = currentRegionId()
  const regionId = area.regionId.read()
  if (region && region !== regionId) return NO_AREA
  return {
    regionId,
    parentId: area.parentId.read(),
    id: area.id.read(),
    name: area.name.read(),
    city: area.city.read(),
  }
}

/** Stores the given members; an empty one is removed. */
export function cacheAreaSelection(members: Partial<HomeArea>): void {
  for (const [name, value] of Object.entries(members) as [keyof HomeArea, string][])
    if (value) area[name].write(value)
    else area[name].remove()
}

export const clearCachedAreaSelection = (): void => cacheAreaSelection(NO_AREA)

/** At a sign-out. The region and the place confirmed in it belong to the phone: the home page goes on with them. */
export function forgetAreaChoice(): void {
  for (const value of [pending, regionName, area.parentId, area.id, area.name]) value.remove()
}

export const isFirstLaunch = (): boolean => !firstLaunchDone.read()
export const endFirstLaunch = (): void => void firstLaunchDone.write(1)
