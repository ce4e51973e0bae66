import { expect, test } from 'vitest'
import { innerData } from '@/lib/fields'
import { extractPostTranslatedData, extractSingleTranslatedText, extractTranslatedTextList } from './translationAnswer'

test.each([
  [
    ['a ', '', 'b'],
    ['a', 'b'],
  ],
  [{ texts: ['a'] }, ['a']],
  [{ translation: '', text: 'a', content_translation: 'b' }, ['a']],
  ['a', ['a']],
  [{ data: { translations: ['a'] } }, ['a']],
  [null, []],
])('texts of %j', (data, texts) => {
  expect(extractTranslatedTextList(innerData(data))).toEqual(texts)
})

test('one text: the wanted fields first', () => {
  expect(extractSingleTranslatedText({ title: 'a', text: 'b' }, ['name', 'title'])).toBe('a')
  expect(extractSingleTranslatedText({ text: 'b' }, ['name'])).toBe('b')
  expect(extractSingleTranslatedText({}, ['name'])).toBe('')
})

test.each([
  [
    { translated_title: 'a', translatedText: 'b' },
    { title: 'a', content: 'b', text: 'a' },
  ],
  [{ translations: ['a', 'b'] }, { title: 'a', content: 'b', text: 'a' }],
  [{ translations: ['b'] }, { title: '', content: 'b', text: 'b' }],
  [
    { texts: ['x', 'y'], title: 'a', summary: 'b' },
    { title: 'a', content: 'b', text: 'a' },
  ],
  [{}, { title: '', content: '', text: '' }],
])('a post of %j', (data, post) => {
  expect(extractPostTranslatedData(data)).toEqual(post)
})
