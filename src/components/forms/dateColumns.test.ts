import { expect, test } from 'vitest'
import { formatDateParts, offeredNumbers, parsePickerDate, upcomingTimeRange } from './dateColumns'
import { resolveColumns } from './pickerColumns'

test.each(['2025-02-30', '2025-13', '2025-04-01 24:00', '1.4.2025', ''])('"%s" is no date', (text) => {
  expect(parsePickerDate(text)).toBeUndefined()
})

test.each([
  ['2024-04-01 09:30', [2024, 4, 1, 9, 30]],
  ['2024-02-29', [2024, 2, 31]],
  ['2023-02-28', [2023, 2, 31]],
  ['2020-03-15 00:00', [1999, 1, 1, 0, 0]],
  ['2025-06-10 12:30', [2025, 12, 31, 23, 59]],
  ['2025-05', [2025, 5]],
])('the columns come to rest on %s when turned to %j', (date, wanted) => {
  const columns = (parts: readonly number[]) =>
    wanted.map((_, unit) => ({
      label: '',
      options: offeredNumbers(unit, parts, [2020, 3, 15], [2025, 6, 10, 12, 30]).map((value) => ({ value, label: '' })),
    }))
  const { values } = resolveColumns(columns, wanted)
  expect(formatDateParts(values)).toBe(date)
  expect(parsePickerDate(date)).toEqual(values)
})

test.each([
  ['', '2025-04-01 15:37', '2025-01'],
  ['2025-02-30 10:00', '2025-04-01 15:37', '2025-01'],
  ['2019-03-05 10:00', '2019-03-05 10:00', '2019-01'],
])('the wheels for "%s" start at %s', (text, value, min) => {
  expect(upcomingTimeRange(text, Date.UTC(2025, 3, 1, 5, 37))).toEqual({ value, min, max: '2035-12' })
})
