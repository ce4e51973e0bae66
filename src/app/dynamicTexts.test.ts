import { beforeEach, expect, test } from 'vitest'
import { storedUser } from '@/stores/stored'
import { type FakeResponse, fakeNetwork } from '../../tests/fakeNetwork'
import { dynamicTextNeedsTranslation, getCachedDynamicTranslation, translateDynamicTexts } from './dynamicTexts'
import { shownToast } from './toast'

let answer: (texts: string[]) => FakeResponse | Promise<FakeResponse>
let calls: ReturnType<typeof fakeNetwork>
beforeEach(() => {
  answer = (texts) => ({ code: 1, data: { translations: texts.map((text) => `<${text}>`) } })
  calls = fakeNetwork(({ body }) => answer(body.texts as string[]))
})

test.each([
  ['東京', 'ja-JP', true],
  ['カフェ', 'ja-JP', false],
  ['東京', 'zh-CN', false],
  ['東京のカフェ', 'zh-CN', true],
  ['Tokyo', 'zh-CN', true],
  ['Tokyo', 'en-US', true],
  [' ', 'en-US', false],
])('%s in %s needs a translation: %s', (text, lang, needed) => {
  expect(dynamicTextNeedsTranslation(text, lang)).toBe(needed)
})

test('one call for all texts that need it, shared by whoever asks meanwhile, and none afterwards', async () => {
  const first = translateDynamicTexts([' 東京 ', '東京', 'カフェ', '', '大阪'], 'ja', { scene: 'board' })
  const second = translateDynamicTexts(['大阪', '京都'], 'ja-JP', { scene: 'board' })
  expect(await first).toEqual({ 東京: '<東京>', カフェ: 'カフェ', 大阪: '<大阪>' })
  expect(await second).toEqual({ 大阪: '<大阪>', 京都: '<京都>' })
  expect(calls.map(({ body }) => body)).toEqual([
    { texts: ['東京', '大阪'], lang: 'ja-JP', scene: 'board' },
    { texts: ['京都'], lang: 'ja-JP', scene: 'board' },
  ])
  expect(await translateDynamicTexts(['京都'], 'ja-JP', { scene: 'board' })).toEqual({ 京都: '<京都>' })
  expect(calls).toHaveLength(2)
  expect(getCachedDynamicTranslation('京都', 'ja-JP', 'tag')).toBe('')
  expect(localStorage.getItem('kobanest:dynamic-text-i18n:v2')).toContain('<京都>')
})

test.each([
  ['gaps stay where they are', { code: 1, data: { translations: ['1', '', '3'] } }, { a: '1', c: '3' }],
  ['a plain list', { code: '1', data: ['1', '2', '3'] }, { a: '1', b: '2', c: '3' }],
  ['a list that ends early', { code: 1, data: ['1', '2'] }, { a: '1', b: '2' }],
  ['a refusal', { code: 0, data: ['1', '2', '3'] }, {}],
  ['a translator that knows nobody', { status: 401, body: { code: 401, msg: 'No credentials' } }, {}],
  ['a page of a proxy', { status: 502, body: '<html>' }, {}],
  ['no connection', undefined, {}],
])('%s', async (name, reply, result) => {
  answer = () => reply
  storedUser.write({ id: 7, token: 't' })
  const ask = () => translateDynamicTexts(['a', 'b', 'c'], 'en-US', { scene: name })
  expect(await ask()).toEqual(result)
  await ask()
  expect(calls).toHaveLength(Object.keys(result).length === 3 ? 1 : 2)
  expect([storedUser.read()?.id, shownToast.value]).toEqual([7, undefined])
})

test('the oldest translations make room', async () => {
  await translateDynamicTexts(['first'], 'en-US')
  await translateDynamicTexts(
    Array.from({ length: 300 }, (_, i) => `text ${i}`),
    'en-US',
  )
  expect(getCachedDynamicTranslation('first', 'en-US')).toBe('')
  expect(getCachedDynamicTranslation('text 299', 'en-US')).toBe('<text 299>')
})
