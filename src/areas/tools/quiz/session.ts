// One run through a list of questions: how it begins, is stored and resumed, and what it leaves in the records.

import { type Fields, listOf, numberOf, recordOf, textOf } from '@/lib/fields'
import { GAIMEN_BANK_VERSION, GAIMEN_CATEGORIES, type GaimenQuestion, knownQuestions } from './questions'
import { buildGaimenCategoryBreakdown, type CategoryRow, isAnswered, isCorrect } from './scoring'
import type { GaimenState } from './state'

export const MOCK_SECONDS = 1800
export const PASS_SCORE = 45

/** One category, the missed questions, or the timed exam. */
export type QuizMode = 'practice' | 'wrong' | 'mock'

export interface Session {
  mode: QuizMode
  /** Of a practice; else empty. */
  categoryId: string
  questions: readonly GaimenQuestion[]
  answers: Readonly<Record<string, boolean>>
  markedQuestionIds: readonly string[]
  currentIndex: number
  startedAt: number
  /** Of a mock exam; else 0. */
  deadline: number
}

export type GaimenSessionRecord = Omit<Session, 'questions'> & {
  bankVersion: string
  questionIds: string[]
  revealed: boolean
}

export interface GaimenResult {
  mode: QuizMode
  score: number
  total: number
  /** Seconds */
  duration: number
  /** Answered wrongly or not at all, in the order in which they were asked. */
  wrongIds: string[]
  categoryBreakdown: CategoryRow[]
}

export function createSession(mode: QuizMode, questions: readonly GaimenQuestion[], categoryId = ''): Session {
  const startedAt = Date.now()
  const deadline = mode === 'mock' ? startedAt + MOCK_SECONDS * 1000 : 0
  return { mode, categoryId, questions, answers: {}, markedQuestionIds: [], currentIndex: 0, startedAt, deadline }
}

/** Outside the mock exam an answer shows the verdict at once, and is final. */
export const isRevealed = ({ mode, questions, currentIndex, answers }: Session): boolean =>
  mode !== 'mock' && isAnswered(questions[currentIndex], answers)

export const secondsLeft = ({ deadline }: Session): number =>
  deadline ? Math.max(0, Math.ceil((deadline - Date.now()) / 1000)) : MOCK_SECONDS

export const toSessionRecord = (session: Session): GaimenSessionRecord => ({
  bankVersion: GAIMEN_BANK_VERSION,
  mode: session.mode,
  categoryId: session.categoryId,
  questionIds: session.questions.map(({ id }) => id),
  answers: session.answers,
  markedQuestionIds: session.markedQuestionIds,
  currentIndex: session.currentIndex,
  revealed: isRevealed(session),
  startedAt: session.startedAt,
  deadline: session.deadline,
})

/** None for a record of another bank, or without a question of this one. */
export function readSession(record: Fields | null): Session | undefined {
  if (record?.bankVersion !== GAIMEN_BANK_VERSION) return
  const questions = knownQuestions(listOf(record.questionIds))
  if (!questions.length) return
  const answers = recordOf(record.answers)
  const answered = questions.filter((question) => isAnswered(question, answers))
  return {
    mode: record.mode === 'mock' || record.mode === 'wrong' ? record.mode : 'practice',
    categoryId: textOf(record.categoryId),
    questions,
    answers: Object.fromEntries(answered.map(({ id }) => [id, answers[id] === true])),
    markedQuestionIds: questions.map(({ id }) => id).filter((id) => listOf(record.markedQuestionIds).includes(id)),
    currentIndex: Math.min(questions.length - 1, Math.max(0, Math.trunc(numberOf(record.currentIndex)))),
    startedAt: numberOf(record.startedAt) || Date.now(),
    deadline: numberOf(record.deadline),
  }
}

export const countAnswers = ({ answers }: Session): number => Object.keys(answers).length

export const hasPassed = ({ mode, score, total }: GaimenResult): boolean =>
  mode === 'mock' ? score >= PASS_SCORE : score === total

/** The result, and the records with this session counted in. Saving keeps them within their limits. */
export function scoreSession(session: Session, before: GaimenState): { result: GaimenResult; state: GaimenState } {
  const { mode, questions, answers } = session
  const wrong = { ...before.wrong }
  const stats = { ...before.stats }
  const wrongIds: string[] = []
  for (const question of questions) {
    const { id, category } = question
    const right = isCorrect(question, answers)
    if (isAnswered(question, answers)) {
      const { correct, total } = stats[category] ?? { correct: 0, total: 0 }
      stats[category] = { correct: correct + Number(right), total: total + 1 }
    }
    if (!right) {
      wrongIds.push(id)
      wrong[id] = (wrong[id] ?? 0) + 1
    } else if (mode === 'wrong') delete wrong[id]
  }

  const at = Date.now()
  const elapsed = Math.max(0, Math.round((at - session.startedAt) / 1000))
  const duration = mode === 'mock' ? Math.min(MOCK_SECONDS, elapsed) : elapsed
  const total = questions.length
  const score = total - wrongIds.length
  const history = mode === 'mock' ? [{ at, score, total, duration }, ...before.history] : before.history
  const categoryBreakdown = buildGaimenCategoryBreakdown(questions, answers, GAIMEN_CATEGORIES)
  return {
    result: { mode, score, total, duration, wrongIds, categoryBreakdown },
    state: { ...before, current: null, history, wrong, stats },
  }
}
