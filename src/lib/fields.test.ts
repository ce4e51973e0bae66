import { expect, test } from 'vitest'
import { flagOf, idOf, isSet, normalizeCounter, numberOf, timeOf, unwrapPayload, wireId } from './fields'

test('an id is a text, and goes back as it came', () => {
  expect([idOf(7), idOf(' a1 '), idOf(0, '0', {}, 9), idOf(null, true)]).toEqual(['7', 'a1', '9', ''])
  expect(['7', '007', '12345678901234567890'].map(wireId)).toEqual([7, '007', '12345678901234567890'])
})

test('a flag', () => {
  const values = [true, 1, '1', 'yes', 2, '0', 'false', false, 0, '', null, undefined]
  expect(values.filter((value) => flagOf(value))).toEqual([true, 1, '1'])
  expect(values.filter(isSet)).toEqual([true, 1, '1', 'yes', 2])
})

test('a number', () => {
  const unprintable = JSON.parse('{"toString":1}')
  expect([' 2.5', true, null, 'soon', Infinity, {}, unprintable, [unprintable]].map(numberOf)).toEqual([
    2.5,
    1,
    ...Array(6).fill(0),
  ])
  expect(normalizeCounter(unprintable, '', '3')).toBe(3)
})

test.each([
  [1_700_000_000, 1_700_000_000_000],
  ['1700000000', 1_700_000_000_000],
  [1_700_000_000_123, 1_700_000_000_123],
  ['2023-11-14T22:13:20Z', 1_700_000_000_000],
  ['2023-11-15 07:13:20', 1_700_000_000_000],
  ['0', 0],
  ['soon', 0],
  [1e20, 0],
  [{}, 0],
])('the time %j', (value, time) => {
  expect(timeOf(value)).toBe(time)
})

test.each([
  [{ code: 1, data: { a: 1 } }, { a: 1 }],
  ['{"code":"1","data":[1]}', [1]],
  ['{"a":1}', { a: 1 }],
  [{ data: [1] }, { data: [1] }],
  [{ code: 'cars' }, { code: 'cars' }],
  ['<html>', null],
])('the payload of %j', (data, payload) => {
  expect(unwrapPayload(data)).toEqual(payload)
})
