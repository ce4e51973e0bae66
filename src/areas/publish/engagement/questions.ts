import { firstText, flagOf, isRecord, listOf, rawTextOf, recordOf } from '@/lib/fields'

export const QUESTION_TYPES = ['short_text', 'long_text', 'single_choice', 'multiple_choice'] as const

/** A question while it is written. Drafts store it under these names. */
interface ComposeQuestion {
  title: string
  question_type: (typeof QUESTION_TYPES)[number]
  is_required: boolean
  /** One option per line. It stays while the question is a text question. */
  optionsText: string
}

/** From a draft or a post. Older drafts hold bare texts. */
function readQuestion(item: unknown): ComposeQuestion {
  const { title, question, question_type, is_required, options, optionsText, options_text } = isRecord(item)
    ? item
    : recordOf({ title: item })
  const lines = listOf(options).map((option) => firstText(recordOf(option).label) || rawTextOf(option))
  return {
    title: rawTextOf(title) || rawTextOf(question),
    question_type: QUESTION_TYPES.find((type) => type === question_type) ?? 'short_text',
    is_required: flagOf(is_required ?? true),
    optionsText: lines.join('\n') || rawTextOf(optionsText) || rawTextOf(options_text),
  }
}

export const defaultQuestion = (): ComposeQuestion => readQuestion('')

/** Never empty. */
export const normalizeDraftQuestions = (list: unknown): ComposeQuestion[] =>
  listOf(list).length ? listOf(list).map(readQuestion) : [defaultQuestion()]

export const isChoiceQuestion = ({ question_type }: Pick<ComposeQuestion, 'question_type'>): boolean =>
  question_type === 'single_choice' || question_type === 'multiple_choice'

export const withoutBlanks = (texts: readonly string[]): string[] => texts.map((text) => text.trim()).filter(Boolean)

/** The questions as they are sent. */
export const getFilledQuestions = (questions: readonly ComposeQuestion[]) =>
  questions
    .map(({ title, question_type, is_required, optionsText }) => ({
      title: title.trim(),
      question_type,
      is_required: Number(is_required),
      options: withoutBlanks(optionsText.split('\n')),
    }))
    .filter(({ title }) => title)

export const removeQuestion = (questions: readonly ComposeQuestion[], position: number): ComposeQuestion[] =>
  normalizeDraftQuestions(questions.filter((_, i) => i !== position))
