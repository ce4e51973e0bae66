import { expect, test } from 'vitest'
import { formatPrice, formatYenAmount, priceNumber } from './prices'

test.each([
  ['', 7],
  ['  ', 0],
  ['12.5', 13],
  [-2.5, -2],
  ['free', 7],
  [null, 7],
])('the price %j is the number %s', (value, number) => {
  expect(priceNumber(value, 7)).toBe(number)
})

test.each([
  ['100-100', '100'],
  ['100-200.6', '100-201'],
  ['1-2-1', '1'],
  ['-3', '0-3'],
  [-3, '-3'],
  [1234.5, '1235'],
  ['', '0'],
  ['free', '0'],
])('the price %j reads %s', (value, text) => {
  expect(formatPrice(value)).toBe(text)
})

test.each([
  [9876, '9,876'],
  ['9,876', '9,876'],
  ['1,23', '?'],
  ['500 ～ 500', '500'],
  ['500-800', '500-800'],
  ['5000~8000', '5,000~8,000'],
  ['1,000 – 12,000.4', '1,000–12,000'],
  ['-100-200', '-100-200'],
  ['2,500円', '?'],
  ['100-\n200', '?'],
  [-0.4, '0'],
  [' ', '?'],
  [null, '?'],
  [[5], '?'],
])('the amount %j reads %s', (value, text) => {
  expect(formatYenAmount(value, '?')).toBe(text)
})
