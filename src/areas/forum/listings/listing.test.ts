import { describe, expect, it } from 'vitest'
import { readBoardPost, readCachedPost } from '@/areas/forum/posts/forumPost'
import { getDefaultDiscoverPriceMode, supportsDiscoverPriceMode } from '@/areas/publish/listing/priceModes'
import { resolveDiscoverSubmitOutcome } from '@/areas/publish/submitOutcome'
import { buildDiscoverPostDisplay } from './listingDisplay'
import { getListingStatusCopyKeys, isListingCompleted, resolveListingChannelCode } from './listingStatus'

const on = (code: string, fields: object = {}) => readBoardPost({ category: { code }, ...fields })

describe('the display of a listing', () => {
  it.each([
    ['second', { intent_code: 'free', amount_min: 500, amount_max: 800 }, '¥0'],
    ['cars', { intent: 'wanted', amount_min: '' }, 'Open to offers'],
    ['housing', { intent_code: 'wanted' }, ''],
    ['housing', { intent_code: 'offer', amount_min: 80000, amount_max: '80000' }, '¥80,000/month'],
    ['housing', { intent_code: 'buy', amount_max: 9e6 }, '¥9,000,000'],
    ['jobs', { intent_code: 'hiring', amount_min: 1200, amount_max: 1500, amount_unit: 'HOUR' }, '¥1,200–1,500/hour'],
    ['second', { intent_code: 'sell', amount_min: 15000, amount_max: 12000 }, '¥15,000–12,000'],
    ['second', { intent_code: 'sell', amount_min: 0, amount_max: 0 }, '¥0'],
    ['second', { intent_code: 'sell', amount_min: '12,000' }, ''],
    ['tasukeai', { sub_category_code: 'lost', amount_min: 5 }, ''],
  ])('on %s, %o costs "%s"', (code, fields, amount) =>
    expect(buildDiscoverPostDisplay(on(code, fields))?.amountLabel).toBe(amount),
  )

  it('gives cars the words of second-hand goods, and their own colour', () =>
    expect(buildDiscoverPostDisplay(on('cars', { intent_code: 'sell', subcategory_code: 'car' }))).toMatchObject({
      color: '#2563eb',
      intentLabel: 'For sale',
      subcategoryLabel: 'Used cars',
    }))

  it.each([on('visa', { amount_min: 1 }), on('tasukeai', { intent_code: 'pending', sub_category_code: 'all' })])(
    'is none when there is nothing to say',
    (post) => expect(buildDiscoverPostDisplay(post)).toBeNull(),
  )

  it('comes back from the cache as it was', () => {
    const post = on('cars', { sub_category_code: 'car', amount_min: 0, vehicle_mileage: 0, biz_status: 'reserved' })
    expect(readCachedPost(JSON.parse(JSON.stringify(post))).listing).toEqual(post.listing)
    expect(readCachedPost({ listing: 'cars' }).listing).toBeNull()
  })
})

describe('the state of a listing', () => {
  it.each([
    ['second', 'wanted', false, 'listingSold', 'listingMarkSold'],
    ['cars', 'sell', true, 'listingSold', 'listingRelist'],
    ['cars', 'wanted', false, 'listingPropertyCompleted', 'listingMarkPropertyCompleted'],
    ['housing', 'buy', true, 'listingPropertyCompleted', 'listingReopenProperty'],
    ['housing', '', true, 'listingRented', 'listingReopenRental'],
  ])('%s, %s, done: %s', (code, intent, done, label, action) =>
    expect(getListingStatusCopyKeys(code, done, intent)).toEqual({ label, action, confirm: `${action}Confirm` }),
  )

  it('is none for a job', () =>
    expect(getListingStatusCopyKeys(resolveListingChannelCode(on('jobs')), true)).toBeUndefined())

  it('is done only when completed', () =>
    expect(
      [' Completed ', 'reserved', undefined].map((biz_status) => isListingCompleted(on('second', { biz_status }))),
    ).toEqual([true, false, false]))
})

it.each([
  ['cars', 'sell', true, 'fixed'],
  ['second', 'wanted', false, 'fixed'],
  ['housing', 'wanted', true, 'fixed'],
  ['housing', '', false, 'fixed'],
  ['jobs', 'hiring', false, 'range'],
  ['', 'sell', false, 'range'],
])('price modes of "%s", "%s"', (code, intent, choice, mode) =>
  expect([supportsDiscoverPriceMode(code, intent), getDefaultDiscoverPriceMode(code)]).toEqual([choice, mode]),
)

it.each([
  [{ data: { post_id: 42, pending_audit: 0 } }, '42', false],
  [{ data: { post_id: 0 } }, '0', true],
  [{ data: null, post_id: 7, pending_audit: 'true' }, '7', false],
  [{ data: { post_id: null, pending_audit: '1' }, post_id: 7 }, '', true],
])('a submit to a reviewed board that answers %j', (body, postId, pendingAudit) =>
  expect(resolveDiscoverSubmitOutcome(body, true)).toEqual({ postId, pendingAudit }),
)
