import { expect, test } from 'vitest'
import { readTypedNumber, withPlainDigits } from './typedNumber'

test.each([
  ['1500.00', 1500],
  ['1500,00', 1500],
  ['１，５００', 1500],
  ['1.500', 1500],
  ['1.500,5', 1500.5],
  ['¥ 1,234.6', 1234.6],
  ['१,२३,४५६', 123_456],
  ['0.125', 0.125],
  ['2。5', 2.5],
  ['6.0.0', Number.NaN],
  ['1,5000', 15_000],
  ['1.5000', 15_000],
  ['1,234,56', 123_456],
  ['1,500円', 1500],
  ['1,500〜2,000', Number.NaN],
  ['3.5万円', Number.NaN],
  ['500kđ', Number.NaN],
  ['3 triệu', Number.NaN],
  ['80,000km', 80_000],
])('"%s" means %d', (typed, number) => {
  expect(readTypedNumber(typed)).toBe(number)
})

test('a fraction has no groups', () => {
  expect(readTypedNumber('1,125', true)).toBe(1.125)
})

test('digits of all scripts are read', () => {
  expect(withPlainDigits('０90-१२३ ٤٥٦ ၇၈၉')).toBe('090-123 456 789')
})
