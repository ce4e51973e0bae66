// The place of a post: a region, perhaps a prefecture, perhaps a municipality. Without one the post is nationwide.

import { resolveForumPublishAreaId } from '@/areas/forum/boards/forumScope'
import type { Area, City } from '@/areas/places/area'
import { normalizeForumRegionName } from '@/areas/places/names'
import type { WireArea } from '@/areas/places/wire'
import type { WireEditedPlace } from '@/areas/publish/form/wire'
import { type Fields, firstText, flagOf, type Id, idOf, numberOf, textOf } from '@/lib/fields'
import { type Unread, wireOf } from '@/lib/wire'
import type { HomeArea, Region } from '@/stores/region'

export interface ComposePlace {
  regionId: Id
  regionName: string
  prefectureId: Id
  prefectureName: string
  cityAreaId: Id
  /** The municipality's name as the server knows it, in every language. */
  cityName: string
  cityDisplayName: string
  /** The user chose it, so the home page's place doesn't replace it. */
  explicit: boolean
}

/** The rows of each level that belong to a place; undefined for a list that has not arrived. */
export interface PlaceLists {
  regions?: readonly Area[]
  prefectures?: readonly Area[]
  cities?: readonly City[]
}

export const NO_PLACE: ComposePlace = {
  regionId: '',
  regionName: '',
  prefectureId: '',
  prefectureName: '',
  cityAreaId: '',
  cityName: '',
  cityDisplayName: '',
  explicit: false,
}

export const areaIdOf = (place: ComposePlace): Id => place.prefectureId || place.regionId
export const hasPlace = (place: ComposePlace): boolean => !!(areaIdOf(place) || place.regionName)

export const withCity = (place: ComposePlace, city?: City): ComposePlace => ({
  ...place,
  cityAreaId: city?.areaId ?? '',
  cityName: city?.canonical_name ?? '',
  cityDisplayName: city?.name ?? '',
})

export const withPrefecture = (place: ComposePlace, prefecture?: Area): ComposePlace =>
  withCity({ ...place, prefectureId: prefecture?.id ?? '', prefectureName: prefecture?.name ?? '' })

export const withRegion = (place: ComposePlace, region?: Area): ComposePlace =>
  withPrefecture({ ...place, regionId: region?.id ?? '', regionName: region?.name ?? '' })

/** Empty without a place. */
export const selectedLocationName = ({ regionName, prefectureName, cityDisplayName }: ComposePlace): string =>
  [normalizeForumRegionName(regionName), normalizeForumRegionName(prefectureName), cityDisplayName]
    .filter(Boolean)
    .join(' · ')

/** Where the user is on the home page. An area without an id is only that of its weather, and nobody's choice. */
export function defaultPlace(region: Region, area: HomeArea): ComposePlace {
  const regionName = region.name || (area.id && area.name)
  const whole = { ...NO_PLACE, regionId: region.id, regionName }
  const prefectureId = resolveForumPublishAreaId(area.parentId, area.id)
  if (!hasPlace(whole) || !prefectureId || prefectureId === region.id) return whole
  const name = area.name === regionName ? '' : area.name
  return area.city
    ? { ...whole, prefectureId, cityName: area.city, cityDisplayName: name || area.city }
    : { ...whole, prefectureId, prefectureName: name }
}

function findRows(place: ComposePlace, { regions = [], prefectures = [], cities = [] }: PlaceLists) {
  return {
    region: regions.find(({ id }) => id === place.regionId) ?? regions.find(({ name }) => name === place.regionName),
    prefecture: prefectures.find(({ id }) => id === place.prefectureId),
    city: cities.find(({ canonical_name }) => canonical_name === place.cityName),
  }
}

/** Takes the names from the lists. A municipality is dropped only by a list that has arrived without it. */
export function matchPlace(place: ComposePlace, lists: PlaceLists): ComposePlace {
  const { region, prefecture, city } = findRows(place, lists)
  const named = {
    ...place,
    ...(region && { regionId: region.id, regionName: region.name }),
    ...(prefecture && { prefectureName: prefecture.name }),
  }
  return lists.cities ? withCity(named, city) : named
}

export function placeOfPost(post: Unread<WireEditedPlace>): ComposePlace {
  const area = wireOf<WireArea>(post.area)
  const [id, name] = [idOf(post.area_id, area.id), textOf(area.name)]
  if (!id) return { ...NO_PLACE, explicit: true }
  return {
    ...NO_PLACE,
    ...(numberOf(area.pid) > 0
      ? { regionId: idOf(area.pid), prefectureId: id, prefectureName: name }
      : { regionId: id, regionName: name }),
    cityAreaId: idOf(post.city_area_id),
    cityName: textOf(post.city_name),
    cityDisplayName: textOf(post.city_name),
    explicit: true,
  }
}

export function placeOfDraft(draft: Fields): ComposePlace {
  const explicit = flagOf(draft.locationSelectionExplicit)
  if (!flagOf(draft.hasSelectedLocation)) return { ...NO_PLACE, explicit }
  const cityName = firstText(draft.selectedLocationCityName, draft.draftLocationCityName)
  return {
    regionId: idOf(draft.selectedLocationParentId),
    regionName: textOf(draft.draftLocationParentName),
    prefectureId: idOf(draft.selectedLocationChildId),
    prefectureName: textOf(draft.draftLocationChildName),
    cityAreaId: idOf(draft.selectedLocationCityAreaId),
    cityName,
    cityDisplayName: firstText(draft.draftLocationCityDisplayName, draft.selectedLocationCityDisplayName, cityName),
    explicit,
  }
}

/** With the positions in the lists, which the first-generation compose page reads; -1 where a list isn't loaded. */
export function placeForDraft(place: ComposePlace, lists: PlaceLists) {
  const { region, prefecture, city } = findRows(place, lists)
  const position = <Row>(rows: readonly Row[] | undefined, row?: Row) => (rows && row ? rows.indexOf(row) : -1)
  return {
    selectedLocationParentIndex: position(lists.regions, region),
    selectedLocationChildIndex: position(lists.prefectures, prefecture),
    selectedLocationMunicipalityIndex: position(lists.cities, city),
    selectedLocationParentId: place.regionId,
    selectedLocationChildId: place.prefectureId,
    selectedLocationCityAreaId: place.cityAreaId,
    selectedLocationCityName: place.cityName,
    selectedLocationCityDisplayName: place.cityDisplayName,
    hasSelectedLocation: hasPlace(place),
    locationSelectionExplicit: place.explicit,
    draftLocationParentName: place.regionName,
    draftLocationChildName: place.prefectureName,
    draftLocationCityName: place.cityName,
    draftLocationCityDisplayName: place.cityDisplayName,
  }
}
