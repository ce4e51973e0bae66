import { beforeEach, expect, test } from 'vitest'
import {
  cacheAreaSelection,
  cacheRegion,
  chooseRegion,
  clearCachedAreaSelection,
  consumePendingRegionSync,
  currentArea,
  currentRegion,
  forgetAreaChoice,
  isFirstLaunch,
} from './region'

const tokyo = { regionId: '19557', parentId: '108', id: '108', name: '新宿区', city: '新宿区' }
const none = { regionId: '', parentId: '', id: '', name: '', city: '' }

beforeEach(() => {
  cacheRegion({ id: '19557', name: '東京都コアエリア' })
  cacheAreaSelection(tokyo)
})

test('a choice on the map takes the place of region and area, and the home page hears of it once', () => {
  expect(isFirstLaunch()).toBe(true)
  chooseRegion({ id: '19555', name: '北日本エリア' })
  expect(currentRegion()).toEqual({ id: '19555', name: '北日本エリア' })
  expect(currentArea()).toEqual(none)
  expect(isFirstLaunch()).toBe(false)
  expect(consumePendingRegionSync()).toEqual({ id: '19555', name: '北日本エリア' })
  expect(consumePendingRegionSync()).toBeUndefined()
})

test('a region that the server gave no id changes the name only', () => {
  chooseRegion({ id: '', name: '南西エリア' })
  expect(currentRegion()).toEqual({ id: '19557', name: '南西エリア' })
  expect(currentArea()).toEqual({ ...tokyo, name: '', city: '' })
  expect(consumePendingRegionSync()).toBeUndefined()
})

test('area and name stay behind when another region is chosen', () => {
  cacheRegion({ id: '19555', name: '北日本エリア' })
  expect(currentArea()).toEqual(none)
  cacheRegion({ id: '19557' })
  expect(currentArea()).toEqual(tokyo)
  // Nobody has said its name yet.
  expect(currentRegion()).toEqual({ id: '19557', name: '' })
})

test('what is no region id counts as none', () => {
  for (const id of ['0', '-3', '12a', ' ']) {
    localStorage.setItem('regionId', id)
    expect(currentRegion().id).toBe('')
  }
  localStorage.setItem('regionId', ' 12 ')
  expect(currentRegion().id).toBe('12')
})

test('a sign-out ends the choice of an area, but not that of the region', () => {
  forgetAreaChoice()
  expect(currentRegion()).toEqual({ id: '19557', name: '' })
  expect(currentArea()).toEqual({ ...none, regionId: '19557', city: '新宿区' })
  clearCachedAreaSelection()
  expect(currentArea()).toEqual(none)
})
