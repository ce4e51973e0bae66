// What the quiz remembers: in a session cookie in the web build, in memory alone in the phone's app.

import { type Fields, isRecord, listOf, numberOf, recordOf } from '@/lib/fields'
import { decodeCookieRecord, encodeCookieRecord, sessionCookie, usesCookies } from '@/platform/cookies'
import { GAIMEN_BANK_VERSION } from './questions'

export const GAIMEN_COOKIE_KEY = 'kobanest_gaimen_v1'
const GAIMEN_COOKIE_MAX_ENCODED_LENGTH = 3400

const HISTORY_LIMIT = 5
const WRONG_LIMIT = 80
const WRONG_COUNT_LIMIT = 99
/** So many missed questions stay in the cookie, whatever its size. */
const WRONG_MINIMUM = 20

export interface MockResult {
  at: number
  score: number
  total: number
  /** Seconds */
  duration: number
}

export interface Tally {
  correct: number
  total: number
}

export interface GaimenState {
  version: 1
  bankVersion: string
  /** The unfinished quiz, a `GaimenSessionRecord` that is examined only when it is resumed. */
  current: Fields | null
  /** Newest first. */
  history: MockResult[]
  /** How often each question was missed, by its id. */
  wrong: Record<string, number>
  /** The answered questions of all finished quizzes, by category. */
  stats: Record<string, Tally>
}

export const createDefaultGaimenState = (): GaimenState => ({
  version: 1,
  bankVersion: GAIMEN_BANK_VERSION,
  current: null,
  history: [],
  wrong: {},
  stats: {},
})

export { decodeCookieRecord as decodeGaimenState, encodeCookieRecord as encodeGaimenState }

const hasNumbers = (value: unknown, names: string[]) => names.every((name) => Number.isFinite(recordOf(value)[name]))
const isMockResult = (value: unknown): value is MockResult => hasNumbers(value, ['at', 'score', 'total', 'duration'])
const isTallyEntry = (entry: [string, unknown]): entry is [string, Tally] => hasNumbers(entry[1], ['correct', 'total'])

export function readGaimenState(value: unknown): GaimenState {
  const { bankVersion, current, history, wrong, stats } = recordOf(value)
  const mostMissed = Object.entries(recordOf(wrong))
    .map(([id, count]) => [id, Math.min(WRONG_COUNT_LIMIT, Math.max(1, numberOf(count)))] as const)
    .sort((a, b) => b[1] - a[1])
  return {
    ...createDefaultGaimenState(),
    current: bankVersion === GAIMEN_BANK_VERSION && isRecord(current) ? current : null,
    history: listOf(history).filter(isMockResult).slice(0, HISTORY_LIMIT),
    wrong: Object.fromEntries(mostMissed.slice(0, WRONG_LIMIT)),
    stats: Object.fromEntries(Object.entries(recordOf(stats)).filter(isTallyEntry)),
  }
}

/** Leaves out what doesn't fit: the oldest results, then the least missed questions, then the unfinished quiz. */
function cookieTextOf(state: GaimenState): string {
  const cut = { ...state, history: [...state.history], wrong: { ...state.wrong } }
  const missed = Object.keys(cut.wrong)
  const tooLong = () => encodeCookieRecord(cut).length > GAIMEN_COOKIE_MAX_ENCODED_LENGTH
  while (cut.history.length && tooLong()) cut.history.pop()
  for (let last = missed.length - 1; last >= WRONG_MINIMUM && tooLong(); last--) delete cut.wrong[missed[last]]
  if (tooLong()) cut.current = null
  return encodeCookieRecord(cut)
}

const cookie = sessionCookie(GAIMEN_COOKIE_KEY)
const readCookie = () => (usesCookies() ? cookie.read() : '')

/** The whole state, encoded. It holds while the cookie is the one saved with it: another tab may write a newer one. */
let memory: { whole: string; cookie: string } | undefined

/** Returns the state within its limits. The cookie's size takes nothing from it. */
export function saveGaimenState(state: GaimenState): GaimenState {
  const saved = readGaimenState(state)
  if (usesCookies()) cookie.write(cookieTextOf(saved))
  memory = { whole: encodeCookieRecord(saved), cookie: readCookie() }
  return saved
}

export function loadGaimenState(): GaimenState {
  const text = readCookie()
  return readGaimenState(decodeCookieRecord(memory?.cookie === text ? memory.whole : text))
}

export function clearGaimenState(): void {
  memory = undefined
  if (usesCookies()) cookie.remove()
}
