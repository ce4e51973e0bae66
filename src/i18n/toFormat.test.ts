import { expect, test } from 'vitest'
import { currentLang } from './catalog'
import type { Lang } from './languages'
import { toFormat } from './toFormat'

test.each<[Lang, unknown, 'hundred' | undefined, string]>([
  ['ja-JP', 999, undefined, '999'],
  ['ja-JP', 12_300, undefined, '1.2万'],
  ['en-US', '12300', undefined, '12.3K'],
  ['ne-NP', 12_000, undefined, '12\u00a0हजार'],
  ['zh-CN', 99, 'hundred', '99'],
  ['zh-CN', 1299, 'hundred', '1200+'],
  ['ja-JP', 'many', undefined, '0'],
])('%s writes %s (%s) as %s', (lang, count, unit, text) => {
  currentLang.value = lang
  expect(toFormat(count, unit)).toBe(text)
})
