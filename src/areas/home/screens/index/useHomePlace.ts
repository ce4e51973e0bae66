// The region and area that the home page speaks of, and their weather. The choice itself lives in stores/region.ts;
// here is what the page shows of it.

import { computed, shallowRef, watch } from 'vue'
import { fetchWeather, weatherPlace } from '@/areas/home/api'
import { storedPlace, storedWeather } from '@/areas/home/stored'
import { readWeatherRecord, WEATHER_FRESH_FOR, type WeatherRecord } from '@/areas/home/weather'
import { fetchRegions } from '@/areas/places/api'
import { areaOfPlace, type ConfirmedLocation, WHOLE_REGION } from '@/areas/places/area'
import { normalizeForumRegionName, normalizeLocaleAreaName } from '@/areas/places/names'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { currentLang } from '@/i18n/catalog'
import { isYounger } from '@/lib/time'
import { afterDrawing } from '@/platform/device'
import {
  cacheAreaSelection,
  cacheRegion,
  clearCachedAreaSelection,
  currentArea,
  currentRegion,
  type HomeArea,
  NO_AREA,
  type Region,
  regionNameLanguage,
} from '@/stores/region'

interface ShownWeather {
  record: WeatherRecord
  /** When it was true, in milliseconds; 0 when nothing is known. */
  time: number
  /** "old": kept from an earlier visit, until the answer is there. */
  state: 'waiting' | 'old' | 'fresh' | 'missing'
}

export function useHomePlace() {
  const region = shallowRef<Region>(currentRegion())
  const area = shallowRef(NO_AREA)
  /** What the user has confirmed in the region's picker, now or on an earlier visit. */
  const place = shallowRef<ConfirmedLocation | null>(null)
  const weather = shallowRef<ShownWeather>({ record: readWeatherRecord({}), time: 0, state: 'waiting' })
  const latest = useLatestRequest()

  const displayRegionName = computed(() => normalizeForumRegionName(region.value.name))
  const displayAreaName = computed(() => normalizeLocaleAreaName(area.value.name))

  /** The place in words, as the weather knows it. */
  const scopeLabel = computed(() => {
    const { city_name, area_name } = weather.value.record
    const { parent, child } = place.value ?? WHOLE_REGION
    if (child) return city_name || area_name || child.name
    if (parent) return area_name || parent.name
    return displayRegionName.value || displayAreaName.value
  })

  /** An area from before places were confirmed: the card asks whether it still holds. */
  const legacyLocation = computed(() => !!area.value.id && !place.value)

  const selection = computed(() => {
    const { parent, child } = place.value ?? WHOLE_REGION
    return {
      region_id: region.value.id,
      pref_id: parent?.id ?? '',
      city: child ? child.canonical_name || child.name : '',
    }
  })

  function show(next: HomeArea): void {
    area.value = next
    void loadWeather()
  }

  /** Takes the user's region from the phone, with the area that belongs to it. */
  function restore(): void {
    region.value = currentRegion()
    const { id } = region.value
    const kept = currentArea()
    place.value = id ? storedPlace(id).read() : null
    if (kept.id) return show(kept)
    clearCachedAreaSelection()
    if (id) applyAreaSelection(place.value ?? WHOLE_REGION)
    else show(NO_AREA)
  }

  function applyAreaSelection(next: ConfirmedLocation): void {
    place.value = next
    storedPlace(region.value.id).write(next)
    const named = areaOfPlace(next, region.value)
    const chosen = { ...named, name: normalizeLocaleAreaName(named.name) }
    cacheAreaSelection(chosen)
    show(chosen)
  }

  async function loadWeather(): Promise<void> {
    const isStale = latest.start()
    const asked = area.value
    const regionId = region.value.id
    const kept = storedWeather(regionId, ...weatherPlace(asked), currentLang.value)
    const old = kept.read()
    const record = readWeatherRecord(old?.weather)
    weather.value = { record, time: old?.time ?? 0, state: old ? 'old' : 'waiting' }
    await afterDrawing()
    if (isStale()) return
    const result = await fetchWeather(asked, regionId)
    if (isStale()) return
    if (result.ok) acceptWeather(asked, result.data, kept)
    if (weather.value.state === 'waiting') weather.value = { ...weather.value, state: 'missing' }
  }

  function acceptWeather(asked: HomeArea, record: WeatherRecord, kept: ReturnType<typeof storedWeather>): void {
    if (record.temp) {
      weather.value = { record, time: Date.now(), state: 'fresh' }
      kept.write({ time: Date.now(), weather: record })
    }
    const { city_name, area_name } = record
    const name = normalizeLocaleAreaName(asked.city ? city_name || area_name : area_name || city_name)
    if (!name) return
    area.value = { ...asked, name }
    cacheAreaSelection({ name })
  }

  /** The server's first answer names a place and its weather, for those who have chosen none. */
  function suggest(name: string, record: WeatherRecord): void {
    if (area.value.id) return
    area.value = { ...NO_AREA, name: name || '東京' }
    if (record.temp) weather.value = { record, time: Date.now(), state: 'fresh' }
  }

  /** Asks for the region's name in the user's language, unless that is the one that is kept. */
  async function refreshRegionLabel(): Promise<void> {
    const { id, name } = region.value
    const lang = currentLang.value
    if (!id || (name && regionNameLanguage() === lang)) return
    const result = await fetchRegions()
    const found = result.ok && result.data.find((one) => one.id === id)
    if (!found || currentLang.value !== lang || region.value.id !== id) return
    region.value = { id, name: normalizeForumRegionName(found.name) }
    cacheRegion({ name: region.value.name, lang })
  }

  const refreshOldWeather = () => {
    if (!isYounger(weather.value.time, WEATHER_FRESH_FOR)) void loadWeather()
  }

  watch(currentLang, () => {
    void refreshRegionLabel()
    void loadWeather()
  })

  return {
    region,
    displayRegionName,
    area,
    displayAreaName,
    place,
    legacyLocation,
    scopeLabel,
    selection,
    weather,
    restore,
    applyAreaSelection,
    suggest,
    loadWeather,
    refreshRegionLabel,
    refreshOldWeather,
  }
}

export type HomePlaceState = ReturnType<typeof useHomePlace>
