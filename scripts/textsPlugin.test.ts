import { expect, test } from 'vitest'
import type { TextEntry } from '../src/i18n/defineTexts'
import { buildCatalog, bundleTexts } from './textsPlugin'

const four = (text: string) => ({ 'zh-CN': text, 'en-US': text, 'ja-JP': text, 'vi-VN': text })
const seven = (text: string, more: Partial<TextEntry> = {}): TextEntry => ({
  ...four(text),
  'zh-TW': `${text} tw`,
  'ko-KR': `${text} ko`,
  'ne-NP': `${text} ne`,
  ...more,
})

const file = (area: string, section: string, entries: Record<string, TextEntry>) => ({
  [`/src/${area}/texts/${section}.ts`]: { section, entries },
})
const catalogOf = (files: Parameters<typeof buildCatalog>[0]['files'], more = {}) =>
  buildCatalog({ files, chineseToJapanese: [], japaneseToChinese: [], fromChinese: {}, ...more })

test('texts of an area may leave out what the same Chinese text has elsewhere', () => {
  const { files, sections, phrases } = catalogOf(
    {
      ...file('app', 'common', { cancel: seven('取消') }),
      ...file('areas/mall', 'cart', {
        cancel: four('取消'),
        own: seven('取消', { 'ko-KR': '닫기' }),
        pay: four('付款'),
        ending: seven(''),
      }),
      ...file('areas/mall', 'empty', {}),
    },
    { fromChinese: { 付款: ['付款', '결제', 'भुक्तानी'] } },
  )
  expect(files.get('/src/areas/mall/texts/cart.ts')?.['ko-KR']).toEqual({
    'cart.cancel': '取消 ko',
    'cart.own': '닫기',
    'cart.pay': '결제',
    'cart.ending': ' ko',
  })
  expect(files.get('/src/app/texts/common.ts')?.['en-US']).toEqual({ 'common.cancel': '取消' })
  expect(sections.get('/src/areas/mall/texts/cart.ts')).toBe('cart')
  expect(phrases['ne-NP'].extended).toEqual({ 付款: 'भुक्तानी' })
})

test("the first screen's bundle stays as it is when its areas get more texts", () => {
  const first = { ...file('app', 'common', { ok: seven('好') }), ...file('areas/mall', 'card', { buy: seven('买') }) }
  const bundles = (more: object) => bundleTexts(catalogOf({ ...first, ...more }), new Set(Object.keys(first)))
  const [before] = bundles({})
  const [after, mall] = bundles(file('areas/mall', 'cart', { pay: seven('付') }))
  expect(after).toEqual(before)
  expect(after.texts['en-US']).toEqual({ 'common.ok': '好', 'card.buy': '买' })
  expect(mall.texts['en-US']).toEqual({ 'cart.pay': '付' })
  // Browsers cache a bundle for good, by its name.
  expect(bundles(file('areas/mall', 'cart', { pay: seven('付', { 'ko-KR': '결제' }) }))[1].name).not.toBe(mall.name)
})

test.each([
  ['a text without a translation', { ...file('app', 'a', { x: four('新') }) }, /a\.x has no text in zh-TW/],
  [
    'a hint lent to a complaint',
    {
      ...file('app', 'a', {
        x: seven('码', { 'en-US': '6 digits', 'ja-JP': '6桁', 'vi-VN': '6 số' }),
        y: { ...four('码'), 'en-US': 'Enter the code' },
      }),
    },
    /a\.y shares nothing but its Chinese with a\.x/,
  ],
  [
    'a lost placeholder',
    { ...file('app', 'a', { x: seven('{n}', { 'en-US': 'n' }) }) },
    /a\.x has other placeholders in en-US/,
  ],
  [
    'a plural of an unknown value',
    { ...file('app', 'a', { x: seven('{n}', { 'en-US': '{n} {count|day|days}' }) }) },
    /a\.x has a broken plural in en-US/,
  ],
  [
    'a section in two areas',
    { ...file('areas/b', 'a', { x: seven('x') }), ...file('areas/c', 'a', { y: seven('y') }) },
    /section a has texts in the areas b and c/,
  ],
  [
    'a key given twice',
    { ...file('app', 'a', { x: seven('x') }), '/src/app/texts/z.ts': { section: 'a', entries: { x: seven('x') } } },
    /a\.x stands in \/src\/app\/texts\/a\.ts and in \/src\/app\/texts\/z\.ts/,
  ],
])('%s stops the build', (_, files, message) => {
  expect(() => catalogOf(files)).toThrow(message)
})

test('phrases lead from Chinese to Japanese and back, the first Chinese one first, unless one is given', () => {
  const { phrases } = catalogOf(file('app', 'a', { x: seven('甲'), y: seven('乙'), z: seven('丙'), e: seven('打') }), {
    chineseToJapanese: [
      ['甲', 'あ'],
      ['乙', 'あ'],
      ['丙', 'い'],
      ['打', ''],
    ],
    japaneseToChinese: [['い', '甲']],
  })
  expect(phrases['ja-JP'].visible).toEqual({ 甲: 'あ', 乙: 'あ', 丙: 'い' })
  expect(phrases['zh-CN'].visible).toEqual({ あ: '甲', い: '甲' })
  expect(phrases['en-US']).toEqual({ visible: {}, extended: {} })
})
