/*
 * Tests how texts are filled in and how they load when files arrive late or the language changes
 * meanwhile. The catalog is shared by the whole module, so each test registers areas under its own
 * names, and `currentLang` is set back before each. `slowArea` lets a test decide when each file
 * arrives.
 */
import { beforeEach, expect, it, onTestFinished } from 'vitest'
import { useCommonStore } from '@/stores/common'
import { $t, currentLang, interpolateI18nText, loadTexts, registerTexts } from './catalog'
import { type Lang, SUPPORTED_LANGS } from './languages'

const inAll = (texts: Record<string, string>) =>
  Object.fromEntries(SUPPORTED_LANGS.map((lang) => [lang, texts])) as Record<Lang, Record<string, string>>

type Text = { default: Record<string, string> }

/** An area whose files come when the test lets them. */
function slowArea(name: string) {
  const arrive = new Map<string, () => void>()
  const file = (lang: Lang) => () =>
    new Promise<Text>((done) => arrive.set(lang, () => done({ default: { [`${name}.hello`]: `${lang} {who}` } })))
  const files = Object.fromEntries(SUPPORTED_LANGS.map((lang) => [lang, file(lang)])) as Record<
    Lang,
    () => Promise<Text>
  >
  // Registering plain texts, even none, marks the area as loaded in each language. Otherwise a
  // later `loadTexts` would wait for files that no test lets arrive.
  registerTexts(name, files)
  // Nobody else is to wait for it.
  onTestFinished(() => registerTexts(name, inAll({})))
  // Does nothing until the loader for that language has been called, as only then is there a
  // promise to resolve.
  return (lang: Lang) => arrive.get(lang)?.()
}

beforeEach(() => {
  currentLang.value = 'ja-JP'
})

it('fills placeholders in two passes and answers the key where there is no text', async () => {
  registerTexts('one', inAll({ 'one.a.b': '{n}/{all}' }))
  expect($t('one.a.b', { n: 0, all: null })).toBe('0/{all}')
  // The first pass turns `{n}/{all}` into `{all}/{all}`, and the second fills both with 5.
  expect(interpolateI18nText($t('one.a.b', { n: '{all}' }), { all: 5 })).toBe('5/5')
  // Only a parameter's own names count, so the inherited `toString` is no value, and braces with
  // spaces inside are no placeholder.
  expect(interpolateI18nText('{toString} { n }', {})).toBe('{toString} { n }')
  expect(interpolateI18nText('{name} · 3/7', { name: 'زياد' })).toBe('\u2068زياد\u2069 · 3/7')
  expect([$t('one.a'), $t('constructor'), $t('')]).toEqual(['one.a', 'constructor', ''])
})

it('speaks a language once all its texts are there, and the one that was asked for last', async () => {
  const arrive = slowArea('slow')
  const { setLang } = useCommonStore()
  const korean = setLang('ko')
  const late = slowArea('late')
  const english = setLang('en')
  expect(currentLang.value).toBe('ja-JP')
  arrive('en-US')
  late('en-US')
  await english
  arrive('ko-KR')
  // The area that came meanwhile is asked for as well.
  await Promise.resolve()
  // `loadTexts` has to look again and call the loader of `late` first; before that,
  // `late('ko-KR')` would be lost and `korean` would never settle.
  await new Promise((done) => setTimeout(done))
  late('ko-KR')
  await korean
  expect([$t('late.hello', { who: 'A' }), localStorage.getItem('kobanest:lang')]).toEqual(['en-US A', '"en-US"'])
})

it('waits for texts in the language that the user has chosen meanwhile', async () => {
  const arrive = slowArea('page')
  const page = loadTexts()
  currentLang.value = 'vi-VN'
  arrive('ja-JP')
  // Without a `lang`, the second look reads `currentLang` anew and so asks for vi-VN, although the
  // call began with ja-JP.
  await new Promise((done) => setTimeout(done))
  arrive('vi-VN')
  await page
  expect($t('page.hello')).toBe('vi-VN {who}')
})
