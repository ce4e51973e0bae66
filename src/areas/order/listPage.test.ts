import { expect, test } from 'vitest'
import { fakeNetwork } from '../../../tests/fakeNetwork'
import { loadMixedOrderPage } from './api'
import { readListPage } from './listPage'

const paged = { data: [1, 2], total: 25, current_page: 1, last_page: 3 }

test.each([
  [paged, [1, 2], true],
  [JSON.stringify(paged), [1, 2], true],
  [{ result: { list: { rows: [1], pageCount: 1 } } }, [1], false],
  [[1], [1], false],
  ['text', [], false],
])('finds its rows in %j', (data, rows, more) => {
  expect(readListPage(data, 1)).toMatchObject({ rows, more })
})

test.each([
  [{ code: 1, data: { data: { data: [{ id: 8 }], current_page: 1, last_page: 3 } } }, true],
  [{ code: 1, list: [{ id: 8 }], page: 2, page_count: 2 }, false],
  [{ code: 0, status: 1, data: [{ id: 8 }] }, false],
])('finds the orders in %j, and more: %s', async (body, more) => {
  fakeNetwork(() => body)
  expect(await loadMixedOrderPage(1)).toMatchObject({ ok: true, data: { rows: [{ id: '8' }], more } })
})
