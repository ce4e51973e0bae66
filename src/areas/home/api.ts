import { get, type Result } from '@/app/request'
import { firstText, isRecord, listOf, recordOf } from '@/areas/forum/fields'
import { getStoredOrSystemLangHeader } from '@/i18n/languages'

/** A region, a prefecture or an area inside one. */
export interface Area {
  id: string
  name: string
  /** Empty for the regions themselves. */
  parentId: string
}

const idText = (value: unknown) => String(value ?? '').trim()

/** The areas inside another one; 0 for the eight regions. */
export async function fetchAreas(parentId: string | number): Promise<Result<Area[]>> {
  const headers = { 'X-Lang': getStoredOrSystemLangHeader() }
  const answer = await get('/bbs/common/area', { pid: parentId }, { headers })
  if (!answer.ok) return answer
  const { list, rows } = recordOf(answer.data)
  const found = [answer.data, list, rows].find(Array.isArray)
  const data = listOf(found)
    .filter(isRecord)
    .map(({ id, name, title, label, pid }) => ({
      id: idText(id),
      name: firstText(name, title, label),
      parentId: idText(pid).replace(/^0$/, ''),
    }))
  return { ...answer, data }
}
