// The places of the home page's area picker, and the area that a choice makes.

import { firstText, recordOf, textOf } from '@/lib/fields'
import type { HomeArea, Region } from '@/stores/region'

/** A prefecture, or an area or city inside one. */
export interface AreaOption {
  id: string
  name: string
  /** A city has no id of its own: it goes by its name as the server knows it. */
  canonical_name?: string
  _isCity?: true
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
