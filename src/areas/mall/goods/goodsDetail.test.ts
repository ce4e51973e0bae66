/*
 * Pins down how a product's record, a list row and a review score are read from the loose shapes
 * they may arrive in. Each table row holds just the fields in question and is matched in part, so
 * the rest of the result goes unchecked.
 */
import { expect, test } from 'vitest'
import { readGoodsDetail } from './goodsDetail'
import { formatGoodsScore, getReviewStars } from './goodsReview'
import { readGoodsCard } from './goodsRow'

/**
 * The former price is 120 throughout, so the first product has a `marketPrice` of 120 though it
 * sells for 100. Each `difference` is the SKU's option at that position.
 */
const sku = (id: number, price: unknown, ...difference: string[]) => ({ id, price, market_price: 120, difference })

// "100.00" and 100 are one price, so no range appears. Without SKUs the product's own price serves
// as the former one too: 50, not 90. Broken JSON in `region_limit` reads as no limit, and an empty
// option makes no group but keeps its place, which leaves "S" at position 2.
test.each([
  [{ sku: [sku(1, '100.00'), sku(2, 100)] }, { intervalPrice: '100', marketPrice: 120 }],
  [{ sku: [sku(1, 100), sku(2, '80')] }, { intervalPrice: '80-100' }],
  [
    { price: '50.00', market_price: 90 },
    { intervalPrice: '50', marketPrice: 50, fallbackSku: { id: '', stock: 9999 } },
  ],
  [{ images: 'a.png, b.png', image: 'a.png' }, { images: ['a.png', 'b.png'] }],
  [{ images: '[{"url":"a.png"},{}]', image: { src: 'c.png' } }, { images: ['a.png', 'c.png'] }],
  [{ region_limit: '{"limited":1,"summary":"山口県"}' }, { regionLimit: { limited: true, summary: '山口県' } }],
  [
    { region_limit: '{', follow: '0' },
    { regionLimit: { limited: false }, follow: false },
  ],
  [{ comment: 5, comment_list: { total: 0 } }, { reviewCount: 0 }],
  [{ price: '80.00-100.00' }, { price: 80, intervalPrice: '80-100', marketPrice: 80 }],
  [
    { comment: '12.8', translation_original: {} },
    { reviewCount: 12, original: undefined },
  ],
  [{ shop: { id: 4, city: '/長崎県/長崎市' } }, { shop: { id: '4', place: ['長崎県', '長崎市'], fans: 0 } }],
  [
    { spu: [{ name: '色', item: [{ name: '57qi' }, { name: '红 ' }, { name: '' }] }, { name: 'x' }] },
    { specGroups: [{ options: ['红'] }, { options: [] }] },
  ],
  [
    { sku: [sku(1, 1, '57qi', '', 'S'), sku(2, 1, '红', '', 'M')] },
    {
      specGroups: [
        { position: 0, options: ['红'] },
        { position: 2, options: ['S', 'M'] },
      ],
    },
  ],
  // "A&B" looks like a plain "QSZC" until "♂" settles that this product's options are encoded.
  [{ sku: [sku(1, 1, 'QSZC'), sku(2, 1, '4pmC')] }, { specGroups: [{ options: ['A&B', '♂'] }] }],
  [{ spu: [{ item: [{ name: 'QSZC' }, { name: 'Milk' }] }] }, { specGroups: [{ options: ['QSZC', 'Milk'] }] }],
])('a product with %j', (row, read) => expect(readGoodsDetail(row)).toMatchObject(read))

// Prices of zero are passed over: "0.00" and 0 give way to 600, and a former price of "0" to 700.
// A former price equal to the price is left empty.
test.each([
  [
    { goods_name: '原文：茶', images: [{ img: 'a.png' }] },
    { title: '茶', image: 'a.png', price: '0' },
  ],
  [
    { min_price: '1980.00', line_price: '2,400', orders: 3 },
    { price: '1,980', originalPrice: '2,400', sales: 3 },
  ],
  [{ price: 500, market_price: 500 }, { originalPrice: '' }],
  [
    { price: '0.00', min_price: 0, sell_price: '600', original_price: '0', line_price: '700' },
    { price: '600', originalPrice: '700' },
  ],
  [
    { shop_id: 2, shop_name: '<b>木の実</b>&nbsp;', shop_logo: 's.png' },
    { shop: { id: '2', name: '木の実', avatar: 's.png' } },
  ],
])('a row with %j', (row, card) => expect(readGoodsCard({ id: 1, ...row })).toMatchObject(card))

// The same fields give 0 for an ordinary product, where a total of 0 stands.
test('a group deal without a total of reviews has their count beside them', () => {
  expect(readGoodsDetail({ comment: 12, comment_list: { total: 0 } }, 'groups').reviewCount).toBe(12)
})

test('scores', () => {
  // Stars are cut, not rounded, and stop at 5. Undefined and "x" give the full five, but an empty
  // text and null give none.
  expect([4.7, undefined, 'x', '', null, 9].map(getReviewStars)).toEqual([4, 5, 5, 0, 0, 5])
  // The printed score differs: it is rounded to one decimal, 2.25 to "2.3", and an unreadable one
  // is "0.0".
  expect([4.56, '5', 2.25, 0, 'x'].map((score) => formatGoodsScore(score))).toEqual(['4.6', '5.0', '2.3', '0.0', '0.0'])
})
