import { expect, onTestFinished, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { cacheRegion, currentArea } from '@/stores/region'
import { fakeNetwork } from '../../../../../tests/fakeNetwork'
import { type HomePlaceState, useHomePlace } from './useHomePlace'

test("a place is kept in the reader's language, a city with its prefecture", async () => {
  const calls = fakeNetwork(({ path, body }) =>
    path === '/bbs/common/weather'
      ? { code: 1, data: { temp: 3, area_name: '北日本大区', city_name: body.city ?? '' } }
      : { code: 1, data: [] },
  )
  const weather = () => calls.filter(({ path }) => path === '/bbs/common/weather').map(({ body }) => body)
  cacheRegion({ id: '19555', name: '北日本エリア', lang: 'en-US' })
  const scope = effectScope()
  onTestFinished(() => scope.stop())
  const place = scope.run(useHomePlace) as HomePlaceState
  place.restore()
  const region = { regionId: '19555', parentId: '19555', id: '19555', name: 'North Japan', city: '' }
  expect(currentArea()).toEqual(region)
  await vi.waitFor(() => expect(place.weather.value.state).toBe('fresh'))
  expect(currentArea()).toEqual(region)

  const city = { id: '札幌市', name: 'Sapporo', canonical_name: '札幌市', _isCity: true } as const
  place.applyAreaSelection({ parent: { id: '7', name: 'Hokkaido' }, child: city })
  expect(currentArea()).toEqual({ regionId: '19555', parentId: '7', id: '7', name: 'Sapporo', city: '札幌市' })
  await vi.waitFor(() => expect(place.weather.value.state).toBe('fresh'))
  expect(weather()).toEqual([
    { area_id: '19555', region_id: '19555' },
    { pref_id: '7', city: '札幌市', region_id: '19555' },
  ])
})
