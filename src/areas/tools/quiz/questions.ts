// The question bank of the licence-conversion quiz, and how exams are composed from it.

import { normalizeSupportedLang } from '@/i18n/languages'
import { firstText, rawTextOf, recordOf } from '@/lib/fields'
import beforeDriving from './bank/beforeDriving'
import common from './bank/common'
import driving from './bank/driving'
import emergency from './bank/emergency'
import expressway from './bank/expressway'
import hazards from './bank/hazards'
import motorcycle from './bank/motorcycle'
import owner from './bank/owner'
import type { GaimenCategoryId, GaimenRule, GaimenText } from './bank/rule'

/** Names the bank's content. A new one drops unfinished quizzes, whose answers were given to other sentences. */
export const GAIMEN_BANK_VERSION = '2026.07.1'

/**
 * The counts are written by hand and not derived from the rules; the tests hold the two together.
 */
export interface GaimenCategory {
  id: GaimenCategoryId
  /** Its rules, and so its questions in a mock exam. */
  officialCount: number
  /**
   * Questions available for practice, two per rule and so twice `officialCount`.
   */
  bankCount: number
  /**
   * The chapter number that the `section` of its rules must carry. It is not the position in the
   * list: `hazards` comes fourth but has chapter 6.
   */
  chapter: string
}

/**
 * One statement to be judged true or false, flattened out of a rule so that it can be shown and
 * looked up alone.
 */
export interface GaimenQuestion extends Pick<GaimenRule, 'category' | 'section' | 'explanation'> {
  /**
   * Rule id and variant suffix joined by a hyphen, such as `h01-t`.
   */
  id: string
  /**
   * Shared by the true and the false question of a rule, which makes it possible to tell that two
   * questions test the same thing.
   */
  ruleId: string
  answer: boolean
  statement: GaimenText
}

/**
 * The order must match that of `GAIMEN_RULES`, because the test lines both up by position. The
 * official counts add up to 50, the length of a mock exam.
 */
export const GAIMEN_CATEGORIES: readonly GaimenCategory[] = [
  { id: 'common', officialCount: 10, bankCount: 20, chapter: '1' },
  { id: 'beforeDriving', officialCount: 4, bankCount: 8, chapter: '4' },
  { id: 'driving', officialCount: 20, bankCount: 40, chapter: '5' },
  { id: 'hazards', officialCount: 5, bankCount: 10, chapter: '6' },
  { id: 'expressway', officialCount: 3, bankCount: 6, chapter: '7' },
  { id: 'motorcycle', officialCount: 4, bankCount: 8, chapter: '8' },
  { id: 'emergency', officialCount: 3, bankCount: 6, chapter: '10' },
  { id: 'owner', officialCount: 1, bankCount: 2, chapter: '11' },
]

/**
 * `flat` removes the level of the category lists and keeps their order. A new category has to be
 * added here as well as in `GAIMEN_CATEGORIES`.
 */
export const GAIMEN_RULES: readonly GaimenRule[] = [
  common,
  beforeDriving,
  driving,
  hazards,
  expressway,
  motorcycle,
  emergency,
  owner,
].flat()

/** The topics that every official test asks about. */
export const GAIMEN_OFFICIAL_REQUIRED_RULE_IDS = Object.freeze({
  redSignal: 'c02',
  stopSign: 'c10',
  noAlcohol: 'b04',
  crosswalk: 'd01',
  turning: 'd07',
  railwayCrossing: 'h01',
  accidentResponse: 'a01',
})

/**
 * Kept nested, one inner array per rule with the true question first, because the mock exam must
 * choose within a rule. The flat list below could not guarantee one question from each.
 */
const pairs = GAIMEN_RULES.map(({ id, category, section, explanation, variants }) =>
  variants.map(
    ({ suffix, answer, statement }): GaimenQuestion => ({
      id: `${id}-${suffix}`,
      ruleId: id,
      category,
      section,
      answer,
      statement,
      explanation,
    }),
  ),
)

/**
 * Holds the same question objects as `pairs`, not copies, in the order `c01-t`, `c01-f`, `c02-t`
 * and so on.
 */
export const GAIMEN_QUESTIONS: readonly GaimenQuestion[] = pairs.flat()

/**
 * Ids have to be unique, since a later question with the same id would replace the earlier one in
 * the map.
 */
const byId = new Map(GAIMEN_QUESTIONS.map((question) => [question.id, question]))

/**
 * Accepts a value of any type, so callers need not check an id first; one that matches no question
 * gives `undefined`, which `knownQuestions` turns into an omission.
 */
export const getGaimenQuestionById = (id?: unknown): GaimenQuestion | undefined => byId.get(rawTextOf(id))

/** The questions of those ids that the bank knows. */
export const knownQuestions = (ids: readonly unknown[]): GaimenQuestion[] =>
  ids.flatMap((id) => getGaimenQuestionById(id) ?? [])

/**
 * Reads a text in the closest supported language and returns an empty string when the value is
 * plain text and not a record of languages.
 */
export function localizeGaimenValue(value: unknown, lang: unknown): string {
  const texts = recordOf(value)
  // The order of the arguments is the order of preference: the reader's language, then Japanese,
  // in which the rules are written, then simplified Chinese. An empty text is passed over like an
  // absent one.
  return firstText(texts[normalizeSupportedLang(lang)], texts['ja-JP'], texts['zh-CN'])
}

/**
 * A Fisher–Yates shuffle that makes one draw per item except the first, so a list of 50 uses 49
 * draws and an empty or single-item list none. `random` must return a value from 0 up to but not
 * including 1, as a 1 would select an index past the end.
 */
export function shuffleGaimenQuestions<T>(list: readonly T[], random = Math.random): T[] {
  // The swaps work on a copy because callers may pass a shared read-only list.
  const shuffled = [...list]
  for (let last = shuffled.length - 1; last > 0; last--) {
    // `last + 1` lets an item stay where it is, which an even shuffle needs. For `last` 2, a draw
    // of 0.5 gives `floor(1.5)`, so the item at index 1 is swapped in.
    const drawn = Math.floor(random() * (last + 1))
    ;[shuffled[last], shuffled[drawn]] = [shuffled[drawn], shuffled[last]]
  }
  return shuffled
}

/** One of the two statements of every rule. */
export function buildGaimenMockExam(random = Math.random): GaimenQuestion[] {
  // The destructuring relies on `defineRules` putting the true variant first. A draw of 0.2 takes
  // the truth and 0.7 the misreading, independently for each rule, so the number of true answers
  // varies between exams.
  const drawn = pairs.map(([truth, misreading]) => (random() < 0.5 ? truth : misreading))
  return shuffleGaimenQuestions(drawn, random)
}

/**
 * Returns both statements of each rule in the category, ten questions for `hazards`, so opposing
 * sentences can appear in the same practice round. An unknown category gives an empty list and
 * does not throw.
 */
export function getGaimenCategoryQuestions(categoryId: string, random = Math.random): GaimenQuestion[] {
  const questions = GAIMEN_QUESTIONS.filter(({ category }) => category === categoryId)
  return shuffleGaimenQuestions(questions, random)
}
