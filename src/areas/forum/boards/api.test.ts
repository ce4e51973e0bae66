import { expect, test } from 'vitest'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { fetchHomePreview } from './api'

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
