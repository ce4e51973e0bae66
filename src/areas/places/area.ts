// The records of places, and the area that a choice in the home page's picker makes.

import { firstText, idOf, isRecord, listOf, recordOf, textOf } from '@/lib/fields'
import { type Unread, wireOf } from '@/lib/wire'
import type { HomeArea, Region } from '@/stores/region'
import type { WireArea, WireCity } from './wire'

/** A prefecture, or an area or city inside one. */
export interface AreaOption {
  id: string
  name: string
  /** A city has no id of its own: it goes by its name as the server knows it. */
  canonical_name?: string
  _isCity?: true
}

/** A region, a prefecture or an area inside one. */
export interface Area extends AreaOption {
  /** Empty for the regions themselves. */
  parentId: string
  /** The names of the areas in it. */
  inside: string[]
}

export interface City extends AreaOption {
  canonical_name: string
  /** Empty for a city that is no area of the forum. */
  areaId: string
}

export function readArea(row: unknown): Area {
  const { id, name, title, label, pid, childlist }: Unread<WireArea> = isRecord(row) ? row : { id: row, name: row }
  return {
    id: idOf(id),
    name: firstText(name, title, label),
    parentId: idOf(pid),
    inside: listOf(childlist).map((area) => textOf(wireOf<WireArea>(area).name)),
  }
}

export function readCity(row: unknown): City {
  const { area_id, id, city, name, canonical_name }: Unread<WireCity> = isRecord(row) ? row : { city: row }
  return {
    id: firstText(city, canonical_name, name),
    name: firstText(name, canonical_name, city),
    canonical_name: firstText(canonical_name, city, name),
    areaId: idOf(area_id, id),
    _isCity: true,
  }
}

export interface ConfirmedLocation {
  parent: AreaOption | null
  child: AreaOption | null
}

export const WHOLE_REGION: ConfirmedLocation = { parent: null, child: null }

function readAreaOption(value: unknown): AreaOption | null {
  const { id, name, canonical_name, _isCity } = recordOf(value)
  if (!textOf(id)) return null
  const option = { id: textOf(id), name: textOf(name) }
  return _isCity === true ? { ...option, canonical_name: firstText(canonical_name, name), _isCity } : option
}

export function readConfirmedLocation(value: unknown): ConfirmedLocation {
  const { parent, child } = recordOf(value)
  return { parent: readAreaOption(parent), child: readAreaOption(child) }
}

export function areaOfPlace({ parent, child }: ConfirmedLocation, region: Region): HomeArea {
  const above = parent ?? region
  const chosen = child ?? above
  const common = { regionId: region.id, parentId: above.id, name: chosen.name }
  return child?._isCity
    ? { ...common, id: above.id, city: child.canonical_name || child.name }
    : { ...common, id: chosen.id, city: '' }
}

/** Cities first, then the areas that are no city under another number. */
export function placesInside(cities: readonly AreaOption[], areas: readonly AreaOption[]): AreaOption[] {
  const names = new Set(cities.flatMap(({ name, canonical_name }) => [name, canonical_name]))
  return [...cities, ...areas.filter(({ name }) => !names.has(name))]
}
