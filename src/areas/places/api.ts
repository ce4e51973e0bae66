// The tree of places: regions, prefectures in them, and municipalities or smaller areas in those.

import { get, inOwnLanguage } from '@/app/http/request'
import { type Result, withData } from '@/app/http/results'
import { rowsOf } from '@/app/http/withPage'
import { idOf, listOf, recordOf, textOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import type { Region } from '@/stores/region'
import { type Area, type City, readArea, readCity } from './area'
import type { WireArea } from './wire'

/** The areas inside another one. */
export async function fetchAreas(parentId: string): Promise<Result<Area[]>> {
  const result = await get('/bbs/common/area', { pid: parentId }, inOwnLanguage())
  return withData(result, (data) => rowsOf(data).filter(Boolean).map(readArea))
}

/** What the regions lie in. */
export const ROOT = '0'

export const fetchRegions = () => fetchAreas(ROOT)

/** The regions that the forum knows; their names are in one language only. */
export async function fetchForumRegions(): Promise<Result<Region[]>> {
  return withData(await get('/bbs/common/areaByCoord'), (data) =>
    listOf(recordOf(data).regions)
      .map((region) => wireOf<WireArea>(region))
      .map(({ id, name }) => ({ id: idOf(id), name: textOf(name) })),
  )
}

export async function fetchCities(prefectureId: string): Promise<Result<City[]>> {
  const result = await get('/bbs/common/cities', { pref_id: prefectureId }, inOwnLanguage())
  return withData(result, (data) =>
    rowsOf(data)
      .map(readCity)
      .filter(({ id }) => id),
  )
}
