import { beforeEach, expect, test } from 'vitest'
import { shallowRef, watchEffect } from 'vue'
import { readBoardPost } from '@/areas/forum/posts/forumPost'
import { currentLang } from '@/i18n/catalog'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import { hydratePostTranslations, type RecordTranslations, useTranslations } from './useTranslations'

const held = (ids: string[]) => ({
  code: 1,
  data: { translations: Object.fromEntries(ids.map((id) => [id, { title: `Title ${id}`, content: 'Text' }])) },
})

beforeEach(() => {
  currentLang.value = 'en-US'
})

test('held translations come in batches and reach every copy of a post', async () => {
  const calls = fakeNetwork(({ body }) => held(body.ids as string[]))
  const posts = Array.from({ length: 120 }, (_, i) => readBoardPost({ id: i + 1, title: '題', content: '本文' }))
  const copy = readBoardPost({ id: 7, title: '題', content: '本文' })
  await hydratePostTranslations([...posts, copy, readBoardPost({ id: 0 }), readBoardPost({ id: 'draft' })])
  expect(calls.map(({ body }) => (body.ids as string[]).length)).toEqual([50, 50, 20])
  expect(copy).toMatchObject({ showTranslated: true, translatedText: 'Title 7', translatedExcerpt: 'Text' })
})

test('an answer for another language or an edited text is dropped', async () => {
  const [post, edited] = [1, 2].map((id) => readBoardPost({ id, title: '題' }))
  fakeNetwork(({ body }) => {
    if (edited) edited.title = '新しい題'
    // Wrapped once more.
    return { code: 1, data: held(body.ids as string[]) }
  })
  await hydratePostTranslations([post, edited])
  expect([post.translatedText, edited.translatedText]).toEqual(['Title 1', ''])
  fakeNetwork(({ body }) => {
    currentLang.value = 'ja-JP'
    return held(body.ids as string[])
  })
  currentLang.value = 'vi-VN'
  await hydratePostTranslations([post])
  expect(post).toMatchObject({ showTranslated: false, translatedText: '' })
})

test('who hid a translation keeps reading the author, and a post without a title shows its text', async () => {
  fakeNetwork(({ body }) => ({
    code: 1,
    data: { translations: { [String((body.ids as string[])[0])]: { text: 'x'.repeat(120) } } },
  }))
  const post = readBoardPost({ id: 3, content: '' })
  post.cachedTranslationHidden = true
  await hydratePostTranslations([post])
  expect(post.cachedTranslationHidden).toBe(false)
  post.cachedTranslationHidden = true
  post.showTranslated = false
  await hydratePostTranslations([post])
  expect(post).toMatchObject({ showTranslated: false, translatedText: `${'x'.repeat(110)}…` })
})

test('a translation shows in a list that was loaded anew while it was on its way', async () => {
  const load = () => [readBoardPost({ id: 9, title: '題', content: '本文' })]
  const rows = shallowRef(load())
  let translations!: RecordTranslations
  fakeNetwork(({ path }) => {
    if (!path.endsWith('/translation')) return held([])
    rows.value = load()
    return { code: 1, data: { title: 'Title', content: 'Text' } }
  })
  await mountInPage({
    setup() {
      translations = useTranslations(() => rows.value)
      return () => null
    },
  })
  await translations.toggle(rows.value[0])
  expect(rows.value[0]).toMatchObject({ showTranslated: true, translatedText: 'Title' })
})

test('while one row is translated, no other is drawn anew', async () => {
  const rows = [1, 2].map((id) => readBoardPost({ id, title: '題' }))
  const busy: boolean[][] = [[], []]
  let translations!: RecordTranslations
  fakeNetwork(() => held([]))
  await mountInPage({
    setup() {
      translations = useTranslations(() => rows)
      rows.forEach((row, i) => {
        watchEffect(() => busy[i].push(translations.stateOf(row).busy), { flush: 'sync' })
      })
      return () => null
    },
  })
  await translations.toggle(rows[0])
  expect(busy).toEqual([[false, true, false], [false]])
})
