import { beforeEach, expect, test } from 'vitest'
import { readPostPlace } from '@/areas/forum/posts/postPlace'
import { normalizeForumRegionName, withRegionNames } from '@/areas/places/names'
import { currentLang } from '@/i18n/catalog'
import {
  normalizeForumBoardIntro,
  normalizeForumBoardName,
  normalizeForumPostLocation,
  resolveForumPostLocation,
} from './forumNames'
import { resolveForumListAreaId, resolveForumPublishAreaId, resolveForumRouteScope } from './forumScope'

beforeEach(() => {
  currentLang.value = 'ja-JP'
})

test('known boards and regions show in the language of the reader, others as they came', () => {
  currentLang.value = 'en-US'
  expect([' 互助 ', 'jobs', '学校语言', null].map(normalizeForumBoardName)).toEqual([
    'Help',
    'jobs',
    'School & Language',
    '',
  ])
  expect(normalizeForumBoardIntro('学校语言', ' learn ')).toBe('learn')
  expect(withRegionNames('南西エリア、近畿・中部エリア 大阪市、瀬戸内マルシェ')).toBe(
    'Southwest、Kinki / Chubu 大阪市、瀬戸内マルシェ',
  )
  currentLang.value = 'ja-JP'
  expect(['北关东·信越区', '北关东・信越区', '北関東 ・ 信越'].map(normalizeForumRegionName)).toEqual([
    '北関東・信越エリア',
    '北関東・信越エリア',
    '北関東 ・ 信越',
  ])
})

test('the place of a post is put together from what the server knows', () => {
  currentLang.value = 'en-US'
  expect(normalizeForumPostLocation('北日本大区・札幌', '札幌市')).toBe('North Japan・札幌市')
  expect(normalizeForumPostLocation('Sapporo', '札幌市')).toBe('札幌市')
  const places: [object, string][] = [
    [{ tag: '東京都コア', area_name: '新宿区', city: { name: '西新宿' } }, 'Tokyo Metro Core・新宿区 · 西新宿'],
    [{ tag: '東京都コア新宿', city_name: '新宿' }, '東京都コア新宿'],
    [{ tag: 'A · B · C', city_name: '新宿' }, 'A · B · C'],
    [{ tag: '北関東・信越エリア', area_name: '長野県' }, '長野県'],
    [{ scope_label: '大阪' }, ''],
    [{ tag: '北日本エリア' }, 'North Japan'],
    [{ tag: '北日本エリア', area_name: '北日本エリア' }, 'North Japan'],
    [{ tag: '北関東・信越エリア · 長野市', city_name: '長野市' }, 'North Kanto / Shinetsu · 長野市'],
    [{ scope_label: '大阪', scope_type: 'regional' }, '大阪'],
    [{ area_name: '渋谷区', cityName: '渋谷区' }, '渋谷区'],
  ]
  for (const [post, place] of places) expect(resolveForumPostLocation(readPostPlace(post))).toBe(place)
})

test('the area of a list follows the chip, then the route', () => {
  expect(resolveForumListAreaId({ routeScope: 'ZENKOKU', regionId: 5, areaId: 9 })).toBe('')
  expect(resolveForumListAreaId({ routeScope: 'ZENKOKU', chipKey: 'region', regionId: 5, areaId: 9 })).toBe('5')
  expect(resolveForumListAreaId({ routeScope: 'board', regionId: 5, areaId: 9 })).toBe('9')
  expect(resolveForumRouteScope(' Regional ', 'featured')).toBe('regional')
  expect(resolveForumPublishAreaId('', ' 12 ', '7')).toBe('12')
})
