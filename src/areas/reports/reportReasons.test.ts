import { expect, test } from 'vitest'
import { readReasons } from './reportReasons'

test('code 5 is "other" where the page says so', () => {
  expect(
    readReasons(['Ads', 'Rude', 'Spam', 'Again', 'Else'], 5)
      .map(({ isOther }) => isOther)
      .indexOf(true),
  ).toBe(4)
})

test.each([
  ['labels by code', { 99: 'Other', 2: 'Rude' }, ['2 Rude', '99 Other *']],
  ['bare texts', ['Ads', '', 'Rude'], ['1 Ads', '3 Rude']],
  [
    'other names',
    [
      { id: '7', name: ' Flat ' },
      { value: 8, title: 'Job' },
    ],
    ['7 Flat', '8 Job'],
  ],
  [
    'codes that are none',
    [
      { code: 0, text: 'A' },
      { reason_code: -4, value_text: 'B' },
    ],
    ['1 A', '2 B'],
  ],
  [
    'flags',
    [
      { code: 99, label: 'A', is_other: '0' },
      { code: 5, label: 'B', isOther: 'yes' },
    ],
    ['99 A', '5 B *'],
  ],
  ['nothing usable', 'success', []],
])('reasons as %s', (_, data, expected) => {
  expect(readReasons(data).map(({ code, label, isOther }) => `${code} ${label}${isOther ? ' *' : ''}`)).toEqual(
    expected,
  )
})
