import { expect, test } from 'vitest'
import { buildRegionMap, regionList, selectedRegionKey } from './regions'

const areas = (names: string[], parentId = '') =>
  names.map((name, i) => ({ id: String(i + 1), name, parentId, inside: [] }))

test('areas find their region by name, in any spelling and order', () => {
  const names = ['南西大区', '濑户内大区', '北関東・信越 エリア', '东京都会核心区', '南东海·神奈川区']
  const table = buildRegionMap([...areas(names), { id: '9', name: '近畿', parentId: '1', inside: [] }])
  expect(Object.fromEntries(Object.entries(table).map(([key, region]) => [key, region.id]))).toEqual({
    southWest: '1',
    setouchi: '2',
    northKantoShinetsu: '3',
    tokyoMetroCore: '4',
    southTokaiKanagawa: '5',
  })
})

test('names in other languages count by their place; a ninth area is left out', () => {
  const table = buildRegionMap(
    areas(['North', 'North Kanto', 'Tokyo', 'Tokai', 'Kinki', 'Inland Sea', 'Kyushu', '', '9']),
  )
  expect(Object.values(table).map(({ id }) => id)).toEqual(['1', '2', '3', '4', '5', '6', '7', '8'])
  expect(table.southWest?.name).toBe('南西エリア')
})

test('a list without top-level areas is taken as it is, and the later of two wins', () => {
  const table = buildRegionMap(areas(['北日本', '北日本エリア'], '7'))
  expect(table).toEqual({ northJapan: { id: '2', name: '北日本エリア', inside: [] } })
})

test.each([
  [{ id: '2', name: '' }, 'northKantoShinetsu'],
  [{ id: '77', name: '北日本エリア' }, 'northJapan'],
  [{ id: '', name: 'どこか' }, undefined],
  [{ id: '', name: '' }, undefined],
])('%o is marked as %s', (region, key) => {
  expect(selectedRegionKey(buildRegionMap(areas(regionList.map(({ name }) => name))), region)).toBe(key)
})
