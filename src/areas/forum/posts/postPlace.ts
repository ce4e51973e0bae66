import { firstText, recordOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import type { WirePlace } from './wire'

/** Where a post belongs, in the server's words; `resolveForumPostLocation` makes one line of it. */
export interface PostPlace {
  tag: string
  city: string
  area: string
}

export function readPostPlace(item: unknown): PostPlace {
  const row = wireOf<WirePlace>(item)
  const scope = row.scope_type === 'regional' ? [row.scope_label, row.scopeLabel] : []
  return {
    tag: firstText(row.location_name, row.locationName, row.tag),
    city: firstText(row.city_name, row.cityName, row.municipality_name, row.municipalityName, recordOf(row.city).name),
    area: firstText(row.area_name, row.areaName, recordOf(row.area).name, ...scope),
  }
}
