import { expect, test } from 'vitest'
import { extractPageData } from '@/lib/listSearch'
import { excerptOf } from './audit/waitingPost'
import { formatDateTimeText } from './dateTimeText'
import { readManagementImages } from './pictures'
import { isActive } from './restrictions/restriction'
import { readStats } from './workbench/api'

test.each([
  [[1], [1], undefined],
  [{ data: [1], total: 50 }, [1], 50],
  [{ total: '50', data: { list: [1] } }, [1], 50],
  [{ code: 1, data: '{"rows":[1],"count":7}' }, [1], 7],
  [{ data: '[1]' }, [1], undefined],
  [{ list: [2], posts: [1] }, [1], undefined],
  [{ data: { list: [2] }, items: [1] }, [1], undefined],
  ['<html>', [], undefined],
])('finds the list and its total in %j', (payload, list, total) => {
  expect(extractPageData(payload, ['posts'])).toEqual({ list, total })
})

const morning = new Date(2025, 2, 1, 9, 5, 7).getTime()

test.each([
  [undefined, '--'],
  [morning, '2025-03-01 09:05:07'],
  [String(morning / 1000), '2025-03-01 09:05:07'],
  ['2025-03-01T09:05:07Z', '2025-03-01 09:05:07'],
  ['Tuesday', 'Tuesday'],
])('writes the time %j as %s', (value, text) => {
  expect(formatDateTimeText(value)).toBe(text)
})

test.each([
  ['["a.png"," ","a.png"]', ['a.png']],
  ['a.png,b.png', ['a.png,b.png']],
  [{ src: ' a.png ' }, ['a.png']],
  [
    [{ url: 'a.png' }, { path: 'b.png' }, null, 5],
    ['a.png', 'b.png'],
  ],
  [undefined, []],
])('reads the pictures in %j', (value, images) => {
  expect(readManagementImages(value)).toEqual(images)
})

test('an excerpt ends after 140 units, and never in half an emoji', () => {
  const text = 'a'.repeat(139)
  const excerpts = ['b', 'bc', '😀'].map((end) => excerptOf({ content: text + end }))
  expect(excerpts).toEqual([`${text}b`, `${text}b...`, `${text}...`])
})

test('a restriction holds until its end, if it has one', () => {
  expect([0, Date.now() + 1000, morning].map((until) => isActive({ until }))).toEqual([true, true, false])
})

test('the counters are found under their other names', () => {
  const stats = readStats({ stats: { pendingPosts: '4', report_pending: 2, restricts: 'many' } })
  expect(stats).toEqual({ pendingAudit: 4, pendingReports: 2, activeRestricts: 0 })
})
