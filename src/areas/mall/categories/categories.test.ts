/*
 * Checks the readers of the category pages against the shapes that they must accept: leaf
 * contents, preview rows and the category tree. Only the preview test goes through a request,
 * which the fake network answers and records.
 */
import { expect, test } from 'vitest'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { fetchPreviewProducts } from './api'
import { collectCategoryNames, readCategoryTree } from './category'
import { readCategoryLeafContent } from './leafContent'

/**
 * One row with an id of its own, one known by `goods_id` alone, and one with neither, which must
 * give no card.
 */
const rows = [{ id: 1 }, { goods_id: 2 }, { title: 'No id' }]

test.each<[unknown, number, number]>([
  [{ goods: rows, groups: rows }, 1, 1],
  [{ goods: { data: rows, current_page: 2, last_page: 5 }, groups: { rows } }, 2, 5],
  [{ data: { goods: { list: rows, currentPage: '3', lastPage: 1 }, groups: { data: rows } } }, 3, 3],
])('the leaf %j', (data, currentPage, lastPage) => {
  // An array has to match in length too, so two entries here also show that the third row was
  // dropped.
  expect(readCategoryLeafContent(data)).toMatchObject({
    goods: [
      { id: '1', opens: true },
      { id: '2', opens: false },
    ],
    groups: [{ kind: 'groups' }, { kind: 'groups' }],
    goodsPage: { currentPage, lastPage },
  })
})

test('a leaf of another shape is empty', () => {
  expect(readCategoryLeafContent('none')).toMatchObject({ goods: [], groups: [], goodsPage: { lastPage: 1 } })
})

test("later rows don't take the place of a preview's row without an id", async () => {
  const list = [{ product_id: 4, cover: 'a.jpg' }, {}, { id: 5 }]
  const calls = fakeNetwork(() => ({ code: 1, data: { list } }))
  expect(await fetchPreviewProducts('groups', 2)).toMatchObject({ data: [{ id: '4', image: 'a.jpg' }] })
  expect(calls[0].body).toMatchObject({
    type: 'groups',
    sort: 'weigh',
    order: 'desc',
    page: '1',
    filter: '{}',
    op: '{}',
  })
})

test('names that the server has translated are not sent to the translator, but their children are', () => {
  const children = [
    { title: '米' },
    { name: '米' },
    { name: 'Tea', translation_status: 'manual', translation_lang: 'en' },
  ]
  const tree = readCategoryTree([
    { name: '食品', translation_status: 'Translated', translation_lang: 'ZH-cn', children },
  ])
  // Both "ZH-cn" and "zh-TW" are cut to "zh", so 食品 counts as translated. Tea stays because its
  // "en" differs, and 米 is named once though two children have it.
  expect(collectCategoryNames(tree, 'zh-TW')).toEqual(['米', 'Tea'])
})
