import { describe, expect, it, test } from 'vitest'
import { readBoard } from '@/areas/forum/boards/forumBoard'
import {
  chips,
  firstBoardId,
  firstChip,
  type ListChoice,
  listAreaId,
  listQuery,
  publishPath,
  REGION_TALK,
  readListRoute,
  searchPath,
} from './listRules'

const boards = [readBoard({ id: 4, name: '同郷会' }), readBoard({ id: 10, name: '在留資格' })]

/** What a list asks for when it is opened with this address, by a user who lives in region 9. */
function opened(query: Record<string, string>, chip?: (typeof chips)[number]['key']) {
  const route = readListRoute(query)
  const choice: ListChoice = { boardId: firstBoardId(route, boards), chip: firstChip(route), scope: route.scope }
  if (chip) choice.chip = chips.findIndex(({ key }) => key === chip)
  const areaId = listAreaId(route, choice, '9')
  return { choice, asks: listQuery(route, choice, areaId, 1), chip: chips[choice.chip].key, areaId }
}

describe('the address decides on board, chip and area', () => {
  it.each([
    [{}, REGION_TALK, 'national', { category_id: '', area_id: '' }],
    [{ scope: 'ZENKOKU', area_id: '3' }, REGION_TALK, 'national', { area_id: '' }],
    [{ scope: 'regional', region_id: '5' }, REGION_TALK, 'region', { area_id: '5' }],
    [{ scope: 'regional' }, REGION_TALK, 'region', { area_id: '9' }],
    [{ category_id: '10' }, '10', 'national', { category_id: '10', area_id: '' }],
    [{ category_id: '10', area_id: '3' }, '10', 'all', { category_id: '10', area_id: '3' }],
    [{ category_id: '77' }, REGION_TALK, 'national', { category_id: '' }],
    [{ user_id: '8' }, '4', 'national', { category_id: '4', user_id: '8' }],
  ])('%o', (query, board, chip, asked) => {
    const list = opened(query)
    expect([list.choice.boardId, list.chip]).toEqual([board, chip])
    expect(list.asks).toMatchObject(asked)
  })
})

test('a product has a list of its own; a broken number has not', () => {
  const { asks } = opened({ goods_id: '12', category_id: '10' })
  expect(asks).toEqual({ page: 1, limit: 10, goods_id: '12', order: 'time_desc' })
  for (const goods_id of ['0', '12a', '']) expect(opened({ goods_id }).asks).toHaveProperty('prioritize_pinned', '1')
  expect(readListRoute({ goods_title: ' 50%25 off' }).goodsTitle).toBe('50% off')
})

test('chips set order and filters', () => {
  const keys = ['latest', 'hottest', 'fresh', 'curated', 'activity'] as const
  const asked = keys.map((chip) => {
    const { order, is_featured, only_special_type } = opened({}, chip).asks
    return order ?? `${is_featured}|${only_special_type}`
  })
  expect(asked).toEqual(['time_desc', 'hot_desc', 'comment_desc', '1|', '|1'])
})

test('composer and search open for the same board and area', () => {
  const board = opened({ category_id: '10', area_id: '3' })
  expect(publishPath(board.choice, 'Visas & papers')).toBe(
    '/pages/forum/v2/release?category_id=10&category_name=Visas%20%26%20papers',
  )
  expect(searchPath(board.choice, board.areaId)).toBe('/pages/forum/v2/search?category_id=10&area_id=3')
  const country = opened({ scope: 'zenkoku' })
  expect(publishPath(country.choice, 'x')).toBe('/pages/forum/v2/release?return_scope=zenkoku')
  expect(searchPath(country.choice, country.areaId)).toBe('/pages/forum/v2/search')
  expect(publishPath(opened({}).choice, '')).toBe('/pages/forum/v2/release')
})
