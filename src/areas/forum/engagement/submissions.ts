// What people have sent in, as the author of a survey or an activity reads it. Back-ends write it in many shapes.

import { rowsOf } from '@/app/http/withPage'
import { type Fields, firstOf, firstText, type Id, idOf, isRecord, numberOf, recordOf } from '@/lib/fields'
import { safeJsonParse } from '@/lib/safeJson'
import type { ForumSurveyQuestion } from './engagement'

export interface SurveySubmissionAnswer {
  /** Empty for "Question 2" in the reader's language. */
  title: string
  answer: string
  translatedAnswer: string
}

export interface SurveySubmissionRecord {
  id: Id
  /** Empty for "user" in the reader's language. */
  userName: string
  avatar: string
  /** A time, or a text that is shown as it is. */
  submittedAt: string
  registrationId: number
  registrationStatus: string
  answers: SurveySubmissionAnswer[]
  showTranslated: boolean
}

/** The figures are 0 where the server didn't tell them. */
interface SubmissionPage {
  rows: SurveySubmissionRecord[]
  lastPage: number
  total: number
  pageSize: number
}

const valuesOf = (record: Fields, names: string): unknown[] => names.split(' ').map((name) => record[name])
const firstGiven = (values: unknown[]) => values.find((value) => value !== undefined && value !== null)

/** Only lists, records and quoted texts are unpacked: as JSON, "1.10" would become 1.1. */
export function normalizeSurveySubmissionAnswerText(value: unknown): string {
  if (typeof value === 'string') {
    const unpacked = /^\s*[[{"]/.test(value) ? safeJsonParse(value) : null
    return unpacked === null ? value.trim() : normalizeSurveySubmissionAnswerText(unpacked)
  }
  if (Array.isArray(value)) return value.map(normalizeSurveySubmissionAnswerText).filter(Boolean).join(' / ')
  if (!isRecord(value)) return String(value ?? '')
  return normalizeSurveySubmissionAnswerText(
    firstGiven(valuesOf(value, 'label text name value content answer')) ?? Object.values(value),
  )
}

function normalizeSurveySubmissionAnswerCollection(value: unknown): unknown[] {
  if (typeof value === 'string') return normalizeSurveySubmissionAnswerCollection(safeJsonParse(value))
  const list = [value, recordOf(value).data, recordOf(value).list].find(Array.isArray)
  return (
    list ??
    Object.entries(recordOf(value)).map(([key, item]) =>
      isRecord(item) ? { ...item, question_id: item.question_id ?? key } : { question_id: key, answer: item },
    )
  )
}

function normalizeSurveySubmissionAnswers(
  row: Fields,
  questions: readonly ForumSurveyQuestion[],
): SurveySubmissionAnswer[] {
  const items = valuesOf(row, 'answers answer_list answerList question_answers questionAnswers items records details')
    .map(normalizeSurveySubmissionAnswerCollection)
    .find((list) => list.length)
  return (items ?? []).map(recordOf).map((item) => {
    const questionId = idOf(...valuesOf(item, 'question_id questionId id qid'))
    const asked = questions.find(({ id }) => id && id === questionId)
    const titles = [...valuesOf(item, 'question_title questionTitle title question'), recordOf(item.question).title]
    return {
      title: firstText(...titles, item.label, asked?.title),
      answer: normalizeSurveySubmissionAnswerText(firstGiven(valuesOf(item, 'answer value content text result'))),
      translatedAnswer: '',
    }
  })
}

function normalizeSurveySubmissionRecord(
  item: unknown,
  questions: readonly ForumSurveyQuestion[],
  fallbackId: Id,
): SurveySubmissionRecord {
  const row = recordOf(item)
  const user = recordOf([row.user, row.member, row.userinfo].find(isRecord))
  return {
    id: idOf(row.id) || fallbackId,
    userName: firstText(...valuesOf(user, 'nickname name'), ...valuesOf(row, 'nickname user_name')),
    avatar: firstText(user.avatar, row.avatar),
    submittedAt: firstText(
      ...valuesOf(row, 'createtime_text create_time_text created_at_text submitted_at_text updatetime_text'),
      ...valuesOf(row, 'createtime create_time addtime submitted_at created_at updatetime'),
    ),
    registrationId: numberOf(row.registration_id),
    registrationStatus: firstText(row.registration_status, row.status),
    answers: normalizeSurveySubmissionAnswers(row, questions),
    showTranslated: false,
  }
}

export function readSubmissionPage(
  data: unknown,
  page: number,
  questions: readonly ForumSurveyQuestion[],
): SubmissionPage {
  const figure = (names: string) => Math.max(0, numberOf(firstOf(...valuesOf(recordOf(data), names))))
  return {
    rows: rowsOf(data).map((row, i) => normalizeSurveySubmissionRecord(row, questions, `${page}-${i}`)),
    lastPage: figure('last_page page_count pageCount'),
    total: figure('total total_count totalCount count'),
    pageSize: figure('per_page page_size pageSize limit'),
  }
}

type SubmissionPaging = Omit<SubmissionPage, 'rows'>

/** What is known of the whole list once this page has come. A short page is the last. */
export function pagingAfter(known: SubmissionPaging, loaded: SubmissionPage, page: number): SubmissionPaging {
  const pageSize = loaded.pageSize || known.pageSize
  const short = loaded.rows.length < pageSize
  return {
    pageSize,
    lastPage: loaded.lastPage || (short ? page : Math.max(known.lastPage, page)),
    total: loaded.total || (short ? (page - 1) * pageSize + loaded.rows.length : known.total),
  }
}

/** Without a count from the server, pages that were not seen count as full. */
export const surveySubmissionResolvedTotal = (
  { total, lastPage, pageSize }: SubmissionPaging,
  page: number,
  count: number,
) => total || (page === lastPage ? (lastPage - 1) * pageSize + count : lastPage * pageSize)
