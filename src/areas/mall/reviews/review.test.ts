/*
 * Checks how raw review rows are read and how loaded rows are then filtered, sorted and averaged.
 * The first tests feed single raw objects to the readers. The filter and average tests share
 * `rows`, read once through `readReview`, and compare ids or formatted text.
 */
import { expect, test } from 'vitest'
import { readProductReview, readReview, readUserReview } from './review'
import { filteredReviews, filterOfTag, NO_REVIEW_FILTER, type ReviewFilter, reviewAverageScore } from './reviewFilter'

test.each([
  ['a.jpg,,b.jpg', ['a.jpg', 'b.jpg']],
  ['["a.jpg","b.jpg"]', ['a.jpg', 'b.jpg']],
  [['a.jpg', null], ['a.jpg']],
  ['', []],
  [{}, []],
])('the images %j', (value, images) => {
  expect(readReview({ images: value }).rawImages).toEqual(images)
})

// For goods `suk` is blanked, so `difference` gives "M", and the price falls back to the row's own
// 1200.00. A group deal takes the trimmed `suk`, and its price only from `order_goods`, which has
// none here.
test('goods and group deals take specification and price from different fields', () => {
  const row = {
    suk: ' L ',
    price: '1200.00',
    member: { nickname: 'an' },
    order_goods: { goods_id: 7, difference: 'M' },
  }
  expect(readUserReview(row, 'goods')).toMatchObject({ specText: 'M', goodsPrice: '1,200', goodsId: '7', name: 'an' })
  expect(readUserReview(row, 'groups')).toMatchObject({ specText: 'L', goodsPrice: '', goodsId: '7' })
})

const rows = [
  { id: 1, score: 4, createtime: 30, images: 'a.jpg' },
  { id: 2, score: '4.5', createtime: 10 },
  { id: 3, score: 'good', createtime: 20 },
  { id: 4, score: 4, createtime: 40 },
].map(readReview)

// By default 4.5 leads, the two 4s follow with the newer first, and the unreadable score comes
// last. A filter of 5 finds row 2, because 4.5 rounds up.
test.each<[Partial<ReviewFilter>, string]>([
  [{}, '2413'],
  [{ sort: 'latest' }, '4132'],
  [{ score: 5 }, '2'],
  [{ score: 4, withPictures: true }, '1'],
  [{ score: 1 }, ''],
])('the filter %j', (filter, ids) => {
  expect(filteredReviews(rows, { ...NO_REVIEW_FILTER, ...filter }).map(({ id }) => id)).toEqual([...ids])
})

test('the average counts a missing score as 0', () => {
  // 4 + 4.5 + 0 + 4 = 12.5, divided by 4 rows is 3.125, shown as 3.1.
  expect([reviewAverageScore(rows), reviewAverageScore([])]).toEqual(['3.1', '0.0'])
})

test.each<[string | undefined, Partial<ReviewFilter>]>([
  ['figure', { withPictures: true }],
  ['good', { score: 5 }],
  ['pertinent', { score: 3 }],
  ['poor', { score: 1 }],
  ['constructor', {}],
  [undefined, {}],
])('the tag %s', (tag, filter) => {
  expect(filterOfTag(tag)).toEqual({ ...NO_REVIEW_FILTER, ...filter })
})

test("a review leads to its own product, a group deal's to the deal of the page", () => {
  expect(readProductReview({ goods_id: 7 }, 'goods', '9').goodsId).toBe('7')
  expect(readProductReview({}, 'goods', '9').goodsId).toBe('9')
  expect(readProductReview({ goods_id: 7 }, 'groups', '9').goodsId).toBe('9')
})
