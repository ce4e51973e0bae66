import { expect, test } from 'vitest'
import { readHomeBannerItem } from './banner'
import { readHomeGroupBuyItem } from './goods'
import { postMediaUrl, readFirstMediaUrl } from './pictures'

test.each([
  ['the post it names', { id: 1, post_id: 7, news_id: 8, link: '/a' }, false, { post: '7' }],
  ['no post 0', { post_id: '0', postId: 0, link: '/a' }, false, { advert: { post_id: '0', postId: 0, link: '/a' } }],
  ['else its news', { id: 1, news_id: 8, link: '/a' }, false, { news: '8' }],
  ['else its link', { id: 1, link: '/a' }, false, { advert: { id: 1, link: '/a' } }],
  ['a home row of its own is a post', { id: 1 }, false, { post: '1' }],
  ["an administrator's number is no post", { id: 1 }, true, undefined],
  ['another number is no post', { banner_id: 1 }, false, undefined],
])('a banner opens %s', (_, row, byAdmin, target) => {
  expect(readHomeBannerItem(row, byAdmin).target).toEqual(target)
})

test('a picture is found under any of its names', () => {
  expect(readFirstMediaUrl([{}, { type: 2, url: 'a.mp4', cover_url: 'a.jpg' }])).toBe('a.jpg')
  expect(postMediaUrl({ media: [], images: ['b.png'], image: 'c.png' })).toBe('b.png')
  expect(postMediaUrl({ media: [], thumbnail: 'c.png' })).toBe('c.png')
  expect(postMediaUrl({ content: '<p>Hi</p><img alt="x" src="/d.png?w=1&amp;h=2" onerror="x">' })).toBe(
    '/d.png?w=1&h=2',
  )
  expect(postMediaUrl({ content: 'no picture' })).toBe('')
})

test('a product reads as plain words and prices', () => {
  const row = { goods_id: 5, goods_type: 'groups', name: 'Rice <b>5</b>&NBSP;kg', min_price: '2980.00', sale_num: '7' }
  expect(readHomeGroupBuyItem(row)).toEqual({
    id: '5',
    goodsType: 'groups',
    image: '',
    title: 'Rice 5 kg',
    price: '2,980',
    sales: 7,
  })
  expect(readHomeGroupBuyItem({ id: 5 })).toBeUndefined()
  expect(readHomeGroupBuyItem({ goods_type: 'goods' })).toBeUndefined()
})
