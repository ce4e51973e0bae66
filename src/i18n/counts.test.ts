/*
 * Checks counts on their own and inside texts, each in the language that `currentLang` holds at
 * that moment.
 */
import { expect, test } from 'vitest'
import { currentLang, interpolateI18nText } from './catalog'
import { formatCompactCount, formatCount } from './counts'

// Short forms are cut, not rounded: 1299 becomes 1.2k, and 15,600 becomes 15k or 1.5万.
test.each([
  ['en-US', 999, '999', '999'],
  ['en-US', 1299, '1,299', '1.2k'],
  ['en-US', 15_600, '15,600', '15k'],
  ['ja-JP', 9999, '9,999', '9.9k'],
  ['ja-JP', 15_600, '15,600', '1.5万'],
  ['zh-CN', 123_456, '123,456', '12万'],
  ['vi-VN', 1042, '1.042', '1k'],
  ['ne-NP', 12_339_352, '1,23,39,352', '12339k'],
] as const)('%s writes %i as %s, or short as %s', (lang, count, full, compact) => {
  currentLang.value = lang
  expect([formatCount(count), formatCompactCount(count)]).toEqual([full, compact])
})

// Only a value that reads exactly `1` takes the singular, so the ready-made `1k` is plural.
// Without a count both of its placeholders stay, while the year is still filled.
test.each([
  [0, '0 posts in 2026'],
  [1, '1 post in 2026'],
  [1042, '1,042 posts in 2026'],
  ['1k', '1k posts in 2026'],
  [undefined, '{count} {count|post|posts} in 2026'],
])('a text with the count %s reads "%s"', (count, text) => {
  currentLang.value = 'en-US'
  expect(interpolateI18nText('{count} {count|post|posts} in {year}', { count, year: 2026 })).toBe(text)
})

test('any number in a text is grouped, but a year', () => {
  currentLang.value = 'vi-VN'
  expect(interpolateI18nText('+{score} ({year})', { score: 1280, year: 2026 })).toBe('+1.280 (2026)')
})
