import type { GaimenCategoryId } from './bank/rule'
import type { GaimenCategory, GaimenQuestion } from './questions'
import type { Tally } from './state'

/** The user's verdicts by question id. */
export type Answers = Readonly<Record<string, unknown>>

export interface CategoryRow extends Tally {
  id: GaimenCategoryId
  /** Percent */
  accuracy: number
}

export const isAnswered = ({ id }: GaimenQuestion, answers: Answers): boolean => typeof answers[id] === 'boolean'
export const isCorrect = ({ id, answer }: GaimenQuestion, answers: Answers): boolean => answers[id] === answer
export const accuracyOf = ({ correct, total }: Tally): number => (total ? Math.round((100 * correct) / total) : 0)

export const getGaimenUnansweredIndexes = (questions: readonly GaimenQuestion[], answers: Answers): number[] =>
  questions.flatMap((question, index) => (isAnswered(question, answers) ? [] : index))

/** A row for each category that was asked. An unanswered question counts as wrong. */
export function buildGaimenCategoryBreakdown(
  questions: readonly GaimenQuestion[],
  answers: Answers,
  categories: readonly GaimenCategory[],
): CategoryRow[] {
  return categories.flatMap(({ id }) => {
    const asked = questions.filter(({ category }) => category === id)
    const tally = { correct: asked.filter((question) => isCorrect(question, answers)).length, total: asked.length }
    return tally.total ? { id, ...tally, accuracy: accuracyOf(tally) } : []
  })
}

export const getGaimenWeakCategories = (rows: readonly CategoryRow[], count = 2): CategoryRow[] =>
  rows
    .filter(({ total }) => total > 0)
    .sort((a, b) => a.accuracy - b.accuracy || b.total - a.total || a.id.localeCompare(b.id))
    .slice(0, Math.max(0, count))
