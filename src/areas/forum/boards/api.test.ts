import { expect, test } from 'vitest'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { fetchAllBoards, fetchBoards, fetchHomePreview } from './api'

const data = { categories: [{ id: 1, name: '互助' }], zenkoku: { total_count: 5 } }

test.each([
  [{ code: 1, data }, 5],
  [{ code: 1, data: { code: 1, data } }, 5],
  [{ code: 200, status: 1, data }, 5],
  [{ code: 0, status: 1, msg: 'No', data: null }, undefined],
  [{ code: 0, status: 0, msg: 'No', data }, undefined],
])('the overview from %j', async (response, posts) => {
  fakeNetwork(() => response)
  const result = await fetchHomePreview()
  expect(result.ok && result.data.zenkoku).toBe(posts ?? false)
})

test('a board has its own id or none, and only named ones are offered', async () => {
  fakeNetwork(() => ({ code: 1, data: [{ name: '互助' }, { category_id: 2, code: 'cars' }, { id: 3, title: 'Food' }] }))
  const ids = async (fetch: typeof fetchBoards) => {
    const result = await fetch()
    return result.ok && result.data.map(({ id }) => id)
  }
  expect([await ids(fetchAllBoards), await ids(fetchBoards)]).toEqual([['2', '3'], ['3']])
})
