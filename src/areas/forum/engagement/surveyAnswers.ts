// A reader's answers, from the form to the request.

import type { ForumSurveyQuestion, SurveyAnswer } from './engagement'

export interface AnswerPayload {
  question_id: number
  answer: SurveyAnswer
}

export const isSurveyChoiceQuestion = ({ type }: ForumSurveyQuestion): boolean =>
  type === 'single_choice' || type === 'multiple_choice'

export const isSurveyOptionSelected = (answer: SurveyAnswer, option: string): boolean =>
  Array.isArray(answer) ? answer.includes(option) : answer === option

export function toggleSurveyOption({ type }: ForumSurveyQuestion, answer: SurveyAnswer, option: string): SurveyAnswer {
  if (type !== 'multiple_choice') return option
  const chosen = Array.isArray(answer) ? answer : []
  return chosen.includes(option) ? chosen.filter((other) => other !== option) : [...chosen, option]
}

const trimmed = (answer: SurveyAnswer): SurveyAnswer =>
  Array.isArray(answer) ? answer.map((item) => item.trim()).filter(Boolean) : answer.trim()

export const lacksAnswer = ({ isRequired }: ForumSurveyQuestion, answer: SurveyAnswer): boolean =>
  isRequired && !trimmed(answer).length

/** In letters. The field itself has no limit: it would cut off the end of what is pasted, without a word. */
export const answerLimitOf = ({ type }: ForumSurveyQuestion): number => (type === 'long_text' ? 5000 : 500)

export const isTooLong = (question: ForumSurveyQuestion, answer: SurveyAnswer): boolean =>
  !isSurveyChoiceQuestion(question) && trimmed(answer).length > answerLimitOf(question)

/** Empty answers are left out. Undefined when an answered question has no id that the server would know. */
export function buildSurveyAnswerPayload(
  questions: readonly ForumSurveyQuestion[],
  answerTo: (question: ForumSurveyQuestion) => SurveyAnswer,
): AnswerPayload[] | undefined {
  const payload = questions
    .map((question) => ({ question_id: Number(question.id), answer: trimmed(answerTo(question)) }))
    .filter(({ answer }) => answer.length)
  return payload.every(({ question_id }) => question_id > 0) ? payload : undefined
}
