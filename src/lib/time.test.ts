import { expect, test } from 'vitest'
import { dateTimeText, isYounger, japanMinuteText, japanTimeText, shortDateTimeText } from './time'

const morning = new Date(2025, 2, 1, 9, 5).getTime()

test.each([
  ['2025-03-01 09:05', dateTimeText, morning],
  ['2025/3/1 9:05', shortDateTimeText, morning],
  ['2025/3/1 0:00', shortDateTimeText, new Date(2025, 2, 1).getTime()],
  ['', shortDateTimeText, 0],
  ['2026-01-01 00:30:00', japanTimeText, Date.UTC(2025, 11, 31, 15, 30)],
  ['2026-01-01 00:30', japanMinuteText, Date.UTC(2025, 11, 31, 15, 30)],
])('a time reads "%s"', (text, write, time) => {
  expect(write(time)).toBe(text)
})

test.each([0, -1, Number.NaN, 9e15])('%d is no time', (time) => {
  expect(dateTimeText(time)).toBe('')
})

test.each([
  [true, 0],
  [true, 999],
  [false, 1000],
  [false, -1],
])('it is %s that something %d ms old is younger than a second', (younger, age) => {
  expect(isYounger(morning, 1000, morning + age)).toBe(younger)
})
