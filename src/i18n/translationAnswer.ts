// Readers for the data of a translation response. The server names the same thing in many ways.

import { firstField, isRecord, textOf } from '@/lib/fields'

const ONE_TEXT = [
  'translatedText',
  'translated_text',
  'translation',
  'text',
  'translatedContent',
  'translated_content',
  'contentTranslation',
  'content_translation',
]

const POST_TITLE = [
  'translatedTitle',
  'translated_title',
  'titleTranslation',
  'title_translation',
  'postTitleTranslation',
  'post_title_translation',
  'title',
]

const POST_CONTENT = [
  'translatedText',
  'translated_text',
  'translatedContent',
  'translated_content',
  'contentTranslation',
  'content_translation',
  'postContentTranslation',
  'post_content_translation',
  'translation',
  'text',
  'content',
  'body',
  'description',
  'desc',
  'summary',
]

/** One text for each that was requested, by position; untranslated ones are empty. */
export function extractTranslationsInOrder(data: unknown): string[] {
  const list = isRecord(data) ? [data.translations, data.texts].find(Array.isArray) : data
  return Array.isArray(list) ? list.map(textOf) : [isRecord(data) ? firstField(data, ONE_TEXT) : textOf(data)]
}

/** All texts that were translated. */
export const extractTranslatedTextList = (data: unknown): string[] => extractTranslationsInOrder(data).filter(Boolean)

/** The first of these fields that holds a text, else the first text that the data have anywhere. */
export const extractSingleTranslatedText = (data: unknown, fieldNames: readonly string[] = []): string =>
  firstField(data, fieldNames) || (extractTranslatedTextList(data)[0] ?? '')

/** `text` is for places that have room for one only. */
export function extractPostTranslatedData(data: unknown): { title: string; content: string; text: string } {
  const list = extractTranslatedTextList(data)
  const title = firstField(data, POST_TITLE) || (list.length > 1 ? list[0] : '')
  const content = firstField(data, POST_CONTENT) || (list[1] ?? list[0] ?? '')
  return { title, content, text: title || content }
}
