import { expect, test } from 'vitest'
import { getChannelByCode } from '@/areas/forum/listings/channels'
import {
  normalizeDiscoverFieldsForBoard,
  readListingFields,
  selectDiscoverIntent,
  selectPriceMode,
} from './listingFields'

const listing = (channelCode: string, intent: string, amountMin = '', amountMax = amountMin, more = {}) => ({
  ...readListingFields({ intent, subcategory: '', amountMin, amountMax, amountUnit: '', ...more }, more),
  channelCode,
})

test.each([
  [listing('second', 'sell', '1200'), 'free', { amountMin: '0', amountMax: '0' }],
  [listing('second', 'free', '0'), 'sell', { amountMin: '', amountMax: '', amountMode: 'fixed' }],
  [listing('cars', 'wanted', '', '500'), 'sell', { amountMin: '500', amountMax: '500', amountMode: 'fixed' }],
  [listing('housing', 'offer', '5', '7', { amountUnit: 'month' }), 'sell', { amountMax: '5', amountUnit: 'total' }],
  [
    listing('cars', 'sell', '', '', { vehicle_year: 2010, vehicle_mileage: 9, vehicle_repair_history: 'yes' }),
    'wanted',
    { vehicleFields: { vehicle_year: '2010', vehicle_mileage: '', vehicle_repair_history: 'unknown' } },
  ],
])('a change of the intent adjusts the other fields (%#)', (form, intent, expected) => {
  selectDiscoverIntent(form, getChannelByCode(form.channelCode), intent)
  expect(form).toMatchObject(expected)
})

test('another channel starts without amounts, and with the wished choices that it offers', () => {
  const form = listing('cars', 'sell', '900', '900', { vehicle_year: 2010 })
  normalizeDiscoverFieldsForBoard(form, getChannelByCode('jobs'), { intent: 'seeking', subcategory: 'all' })
  const expected = listing('jobs', 'seeking', '', '', { subcategory: 'partTime', amountUnit: 'hour' })
  expect(form).toEqual({ ...expected, amountMode: 'range' })
})

test('a fixed price becomes the start of a range, and back', () => {
  const form = listing('second', 'sell', '5000')
  selectPriceMode(form, 'range')
  expect(form).toMatchObject({ amountMin: '5000', amountMax: '' })
  selectPriceMode(form, 'fixed')
  expect(form).toMatchObject({ amountMin: '5000', amountMax: '5000' })
})
