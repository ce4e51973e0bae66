import { type Ref, shallowReactive } from 'vue'
import type { Result } from '@/app/http/results'
import { fetchAreas, fetchCities, ROOT } from '@/areas/places/api'
import type { Id } from '@/lib/fields'
import { type ComposePlace, matchPlace, type PlaceLists } from './composePlace'

/** Lists by the id of what they lie in. One that failed is requested again next time. */
function cachedLists<Row>(fetchRows: (id: Id) => Promise<Result<Row[]>>) {
  const lists = shallowReactive(new Map<Id, Row[]>())
  async function load(id: Id): Promise<void> {
    if (!id || lists.has(id)) return
    const result = await fetchRows(id)
    if (result.ok) lists.set(id, result.data)
  }
  return { of: (id: Id) => lists.get(id), load }
}

/** With two, a place ends at its prefecture. */
export type PlaceLevels = 2 | 3

/** The regions, prefectures and municipalities that a compose page has loaded. */
export function usePlaceLists(levels: PlaceLevels = 3) {
  const areas = cachedLists(fetchAreas)
  const cities = cachedLists(fetchCities)

  const of = ({ regionId, prefectureId }: ComposePlace): PlaceLists => ({
    regions: areas.of(ROOT),
    prefectures: areas.of(regionId),
    cities: cities.of(prefectureId),
  })
  const load = ({ regionId, prefectureId }: ComposePlace) =>
    Promise.all([areas.load(ROOT), areas.load(regionId), levels > 2 && cities.load(prefectureId)])

  /** Loads the lists of a place, and brings its names up to date. */
  async function match(place: Ref<ComposePlace>): Promise<void> {
    await load(place.value)
    place.value = matchPlace(place.value, of(place.value))
  }

  return { levels, of, load, match }
}

export type PlaceListCache = ReturnType<typeof usePlaceLists>
