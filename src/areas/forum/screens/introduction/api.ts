// All of these are quiet: the page has its own words for each failure.

import { post } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { currentLang } from '@/i18n/catalog'
import { translationLangCode } from '@/i18n/languages'
import { extractSingleTranslatedText } from '@/i18n/translationAnswer'
import { type Id, innerData, unwrapPayload, wireId } from '@/lib/fields'

const INTRO_FIELDS = [
  ...['translatedIntro', 'translated_intro', 'translatedText', 'translated_text', 'translatedContent'],
  ...['translated_content', 'translation', 'text', 'content', 'intro', 'body', 'description', 'desc'],
]

/** Empty where the translator has nothing. */
export async function translateIntro(boardId: Id) {
  const fields = { type: 'category', id: wireId(boardId), lang: translationLangCode(currentLang.value) }
  return withData(await post('/bbs/common/translation', fields, { quiet: true }), (data) =>
    extractSingleTranslatedText(innerData(unwrapPayload(data) ?? data), INTRO_FIELDS),
  )
}

export const saveIntro = (boardId: Id, intro: string, asAdmin: boolean) =>
  post(
    asAdmin ? '/bbs/admin/editCategoryIntro' : '/bbs/Moderator/editCategoryIntro',
    { category_id: wireId(boardId), intro },
    { quiet: true },
  )
