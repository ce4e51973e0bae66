// The three levels of an address: prefecture, city and town.

import { idOf, isRecord, recordOf, textOf } from '@/lib/fields'
import type { AreaSelection } from './addressRecord'

export interface AreaItem {
  id: string
  name: string
  zip: string
}

/** The server sends a list or an object keyed by id, on its own or under `data`. */
export function readAreas(payload: unknown): AreaItem[] {
  const list = isRecord(payload) && 'data' in payload ? payload.data : payload
  return (Array.isArray(list) ? list : Object.values(recordOf(list)))
    .filter(isRecord)
    .map((area) => ({ id: idOf(area.id), name: textOf(area.name), zip: textOf(area.zip) }))
}

export const areaSelectionOf = ([prefecture, city, town]: readonly AreaItem[]): AreaSelection => ({
  country: '日本',
  province: prefecture.name,
  city: city.name,
  district: town.name,
  formatted_address: prefecture.name + city.name + town.name,
  citycode: city.id,
  adcode: town.id || town.zip,
  location: '',
})
