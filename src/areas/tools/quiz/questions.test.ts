/*
 * Checks the question bank as data and the functions that compose quizzes from it. The first group
 * compares the real rules with the category table, then looks at their texts, figures, ids and
 * language fallback. The second group replaces the random source with fixed draws, so that the
 * shuffle and the mock exam give results that can be written down. Editing the bank can therefore
 * fail these tests without any change to the logic.
 */
import { describe, expect, it, vi } from 'vitest'
import { SUPPORTED_LANGS } from '@/i18n/languages'
import {
  buildGaimenMockExam,
  GAIMEN_CATEGORIES,
  GAIMEN_OFFICIAL_REQUIRED_RULE_IDS,
  GAIMEN_QUESTIONS,
  GAIMEN_RULES,
  getGaimenCategoryQuestions,
  getGaimenQuestionById,
  localizeGaimenValue,
  shuffleGaimenQuestions,
} from './questions'

/**
 * Three texts per rule, its explanation and two statements, each still a record of languages.
 */
const allTexts = GAIMEN_RULES.flatMap((rule) => [rule.explanation, ...rule.variants.map(({ statement }) => statement)])

describe('the bank', () => {
  // The expected list is built from the category table and compared by position, so a gap in the
  // ids, a swapped rule or a category out of order fails.
  it('numbers the rules of each category and keeps them in its chapter', () => {
    // The letter at index `i` belongs to the category at index `i`: `hazards` is at index 3, so
    // its ids start with `h` and run from `h01` to `h05`. A new category needs its letter at the
    // matching place.
    const expected = GAIMEN_CATEGORIES.flatMap(({ id, officialCount, chapter }, i) =>
      Array.from({ length: officialCount }, (_, n) => ({
        id: 'cbdhemao'[i] + String(n + 1).padStart(2, '0'),
        category: id,
        section: expect.stringMatching(`^第${chapter}章 第\\d节$`),
      })),
    )
    expect(expected).toHaveLength(50)
    // For arrays `toMatchObject` also compares the length, so a surplus rule fails even though
    // extra properties on a rule are ignored.
    expect(GAIMEN_RULES).toMatchObject(expected)
    for (const { id, bankCount } of GAIMEN_CATEGORIES) expect(getGaimenCategoryQuestions(id)).toHaveLength(bankCount)
  })

  it('asks each rule as a true and a false statement, the seven required ones too', () => {
    // Fixes the order as well as the answers: the true statement comes directly before the false
    // one of the same rule.
    expect(GAIMEN_QUESTIONS.map(({ id, answer }) => [id, answer])).toEqual(
      GAIMEN_RULES.flatMap(({ id }) => [
        [`${id}-t`, true],
        [`${id}-f`, false],
      ]),
    )
    // Seven matches also prove that no two topics share a rule id, since the filter would then
    // find fewer rules.
    const required = Object.values(GAIMEN_OFFICIAL_REQUIRED_RULE_IDS)
    expect(GAIMEN_RULES.filter(({ id }) => required.includes(id as never))).toHaveLength(7)
  })

  it('has no empty or repeated text', () => {
    // Languages are mixed into one list, so a sentence left untranslated in a second language
    // counts as a repeat. Trimming first makes a text of spaces count as empty.
    const texts = allTexts.flatMap((text) => SUPPORTED_LANGS.map((lang) => text[lang].trim()))
    // `indexOf` finds the first occurrence, so a repeated text is reported at its later places;
    // comparing with an empty list makes a failure print the offending sentences.
    expect(texts.filter((text, i) => !text || texts.indexOf(text) !== i)).toEqual([])
  })

  it('names the same figures in every language, and only those of the rules', () => {
    // `\p{Nd}` matches decimal digits of any script, so a Devanagari digit is found and then fails
    // against the ASCII one. Adjacent digits form one figure: "30" is not "3" and "0".
    const figures = (text: string) => text.match(/\p{Nd}+/gu) ?? []
    for (const text of allTexts) {
      const japanese = figures(text['ja-JP'])
      // The Japanese figures must be a subset of this list; a text without figures passes. A rule
      // that brings in a new number needs it added here.
      expect(['1', '3', '5', '30']).toEqual(expect.arrayContaining(japanese))
      // Order and repetition count too, and the second argument of `expect` shows the failing
      // sentence in the message.
      for (const lang of SUPPORTED_LANGS) expect(figures(text[lang]), text[lang]).toEqual(japanese)
    }
  })

  it('knows questions by their whole id', () => {
    expect(getGaimenQuestionById('c02-t')).toMatchObject({ ruleId: 'c02', answer: true })
    // A bare rule id is not enough because it stands for two questions. `constructor` would find
    // an inherited member on a plain object, but not in a `Map`.
    for (const id of ['c02', '', undefined, 'constructor']) expect(getGaimenQuestionById(id)).toBeUndefined()
    expect(getGaimenCategoryQuestions('boats')).toEqual([])
  })

  // The rows cover a regional code mapped to a supported language, an unsupported one falling back
  // to Japanese, an empty text passed over until the Chinese one is reached, and a value that is
  // no record.
  it.each([
    [{ 'zh-TW': '繁', 'ja-JP': '日' }, 'zh-hk', '繁'],
    [{ 'en-US': 'en', 'ja-JP': '日' }, 'fr', '日'],
    [{ 'ko-KR': '', 'zh-CN': '简' }, 'ko', '简'],
    ['text', 'ja', ''],
  ])('reads %j in %s', (value, lang, text) => expect(localizeGaimenValue(value, lang)).toBe(text))
})

describe('composing', () => {
  it('shuffles a copy, from the end', () => {
    const list = ['A', 'B', 'C']
    // With draws of 0 the last item swaps with the first: A B C becomes C B A, then the middle one
    // does and gives B C A.
    expect(shuffleGaimenQuestions(list, () => 0)).toEqual(['B', 'C', 'A'])
    // Here `floor(0.999 * 3)` is 2 and `floor(0.999 * 2)` is 1, so each item is swapped with
    // itself.
    expect(shuffleGaimenQuestions(list, () => 0.999)).toEqual(['A', 'B', 'C'])
    expect(list).toEqual(['A', 'B', 'C'])
  })

  // 0.5 is the boundary: the choice tests for less than 0.5, so this draw already takes the false
  // statement.
  it.each([
    [0, true],
    [0.5, false],
  ])('takes one statement of every rule into a mock exam (drawing %d)', (draw, answer) => {
    const random = vi.fn(() => draw)
    const exam = buildGaimenMockExam(random)
    expect(new Set(exam.map(({ ruleId }) => ruleId)).size).toBe(50)
    expect(exam.map((question) => question.answer)).toEqual(Array(50).fill(answer))
    // 50 draws choose the statements and 49 shuffle them, as the last remaining item needs no
    // draw.
    expect(random).toHaveBeenCalledTimes(99)
  })
})
