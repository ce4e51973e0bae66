/*
 * Checks what becomes of typed amounts, units and vehicle fields when the intent, the price mode
 * or the channel changes. The functions under test change the form in place, so the tests look at
 * the same object before and after, partly through `amountsOf` and `listingPayload`, which tell
 * what counts at that moment.
 */
import { expect, test } from 'vitest'
import { getChannelByCode } from '@/areas/forum/listings/channels'
import {
  amountsOf,
  listingPayload,
  normalizeDiscoverFieldsForBoard,
  readListingFields,
  selectDiscoverIntent,
  selectPriceMode,
} from './listingFields'

/**
 * With one amount both ends are equal and the mode is 'fixed'; two different ones make a 'range'.
 * `more` serves both as further terms and as the vehicle record. The channel is set last because
 * `readListingFields` leaves it empty.
 */
const listing = (channelCode: string, intent: string, amountMin = '', amountMax = amountMin, more = {}) => ({
  ...readListingFields({ intent, subcategory: '', amountMin, amountMax, amountUnit: '', ...more }, more),
  channelCode,
})

// The zeros of a gift are dropped on reading, so a sale starts with null. A range open at the
// bottom sells at its only amount, 500; one from 5 to 7 sells at 5, and its monthly unit gives way
// to 'total'.
test.each([
  [listing('second', 'sell', '1200'), 'free', { amount_min: 0, amount_max: 0 }],
  [listing('second', 'free', '0'), 'sell', { amount_min: null, amount_max: null }],
  [listing('cars', 'wanted', '', '500'), 'sell', { amount_min: 500, amount_max: 500 }],
  [listing('housing', 'offer', '5', '7', { amountUnit: 'month' }), 'sell', { amount_max: 5, amount_unit: 'total' }],
])('another intent changes what the amounts mean (%#)', (form, intent, expected) => {
  const channel = getChannelByCode(form.channelCode)
  selectDiscoverIntent(form, channel, intent)
  expect(listingPayload(form, channel)).toMatchObject(expected)
})

test.each([
  listing('second', 'wanted', '1000', '3000'),
  listing('housing', 'wanted', '5', '7', { amountUnit: 'month' }),
  listing('cars', 'sell', '900', '900', { vehicle_year: 2010, vehicle_mileage: 9, vehicle_repair_history: 'yes' }),
])('an intent that is only looked at changes nothing (%#)', (form) => {
  // The copy has to be taken before the loop, which changes `form` itself.
  const [channel, before] = [getChannelByCode(form.channelCode), structuredClone(form)]
  for (const intent of channel.publishIntents) {
    selectDiscoverIntent(form, channel, intent)
    selectDiscoverIntent(form, channel, before.intent)
    // The intent is part of the comparison only so that a failure names it.
    expect([intent, form]).toEqual([intent, before])
  }
})

test('another channel starts without amounts, and with the wished choices that it offers', () => {
  const form = listing('cars', 'sell', '900', '900', { vehicle_year: 2010 })
  // 'all' is never on offer as a subcategory, so the wish is passed over and the channel's first
  // one is taken.
  normalizeDiscoverFieldsForBoard(form, getChannelByCode('jobs'), { intent: 'seeking', subcategory: 'all' })
  const expected = listing('jobs', 'seeking', '', '', { subcategory: 'partTime', amountUnit: 'hour' })
  // The helper derives 'fixed' from two empty amounts, whereas a new channel brings its own
  // default mode.
  expect(form).toEqual({ ...expected, amountMode: 'range' })
})

test('a fixed price becomes the start of a range, whose end outlasts a look at one price', () => {
  const form = listing('second', 'sell', '5000')
  selectPriceMode(form, 'range')
  // Equal ends would make no range, so the upper one is cleared.
  expect(amountsOf(form)).toEqual(['5000', ''])
  form.amountMax = '7000'
  selectPriceMode(form, 'fixed')
  // The 7000 is still in `amountMax`; a fixed price merely ignores it, which is why it returns
  // below.
  expect(amountsOf(form)).toEqual(['5000', '5000'])
  selectPriceMode(form, 'range')
  expect(amountsOf(form)).toEqual(['5000', '7000'])
})

test('one price in place of a range stays one after a look at a sale', () => {
  const form = listing('housing', 'offer', '5000', '7000')
  selectPriceMode(form, 'fixed')
  // Going to 'sell' writes 5000 into both ends, as one price was already chosen. On the way back
  // the ends are equal, so the mode doesn't return to 'range'.
  for (const intent of ['sell', 'offer']) selectDiscoverIntent(form, getChannelByCode('housing'), intent)
  expect(amountsOf(form)).toEqual(['5000', '5000'])
})
