/*
 * Checks the page's languages, its months and its reading of answers, without a server.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { fetchRanking } from './api'
import { countdownText, formatNumber, language, monthLabel, pageLangOf } from './language'
import { currentJapanMonth, normalizeCampaignMonth } from './months'

afterEach(() => void vi.unstubAllGlobals())

// 90,061 seconds are 86,400 + 3,600 + 60 + 1, and the last second is dropped. Korean has no
// translation here and falls back to Japanese.
test.each([
  ['zh-tw', '2026年8月', '1天 1小时 1分', '100,000'],
  ['ko', '2026年8月', '1日 1時間 1分', '100,000'],
  ['en-GB', 'August 2026', '1d 1h 1m', '100,000'],
  ['vi', 'Tháng 8 / 2026', '1ngày 1giờ 1phút', '100.000'],
])('a page opened with %s', (hint, ...written) => {
  language.code = pageLangOf(hint)
  expect([monthLabel('2026-08'), countdownText(90_061), formatNumber(100_000)]).toEqual(written)
})

test('months turn in Japan, and none lies before the campaign', () => {
  // 15:00 UTC is midnight in Japan, nine hours ahead, so October has begun there.
  expect(currentJapanMonth(Date.parse('2026-09-30T15:00:00Z'))).toBe('2026-10')
  expect(['2026-07', '2026-9', '2027-01'].map(normalizeCampaignMonth)).toEqual(['2026-08', '2026-08', '2027-01'])
})

// An answer without a month shows the month asked for, and one without a code counts as a success.
// A body that isn't JSON makes json() throw, which must end as no ranking.
test.each([
  ['{"code":"1"}', '2026-09'],
  ['{"data":{"campaign":{"month":"2026-10"}}}', '2026-10'],
  ['{"code":0}', undefined],
  ['<html>', undefined],
])('the answer %s shows the month %s', async (body, month) => {
  vi.stubGlobal('fetch', async () => ({ ok: true, status: 200, json: async () => JSON.parse(body) }))
  expect((await fetchRanking('2026-09'))?.month).toBe(month)
})
