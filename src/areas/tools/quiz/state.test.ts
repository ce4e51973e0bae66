import { afterEach, describe, expect, it, vi } from 'vitest'
import { sessionCookie } from '@/platform/cookies'
import { GAIMEN_CATEGORIES, GAIMEN_QUESTIONS } from './questions'
import { createSession, toSessionRecord } from './session'
import {
  clearGaimenState,
  createDefaultGaimenState,
  decodeGaimenState,
  encodeGaimenState,
  GAIMEN_COOKIE_KEY,
  type GaimenState,
  loadGaimenState,
  readGaimenState,
  saveGaimenState,
} from './state'

const cookie = sessionCookie(GAIMEN_COOKIE_KEY)
const results = (count: number) =>
  Array.from({ length: count }, (_, i) => ({ at: 1_790_000_000_000 - i, score: 40, total: 50, duration: 900 }))
const missed = (count: number) => Object.fromEntries(GAIMEN_QUESTIONS.slice(0, count).map(({ id }) => [id, 1]))

/** Full records, and a quiz of so many questions, all answered and perhaps marked. */
function busyState(asked: number, marked = false): GaimenState {
  const questions = GAIMEN_QUESTIONS.slice(0, asked)
  const answers = Object.fromEntries(questions.map(({ id }) => [id, false]))
  const markedQuestionIds = marked ? Object.keys(answers) : []
  return {
    ...createDefaultGaimenState(),
    current: toSessionRecord({ ...createSession('wrong', questions), answers, markedQuestionIds }),
    history: results(5),
    wrong: missed(50),
    stats: Object.fromEntries(GAIMEN_CATEGORIES.map(({ id }) => [id, { correct: 10, total: 20 }])),
  }
}

afterEach(() => {
  vi.unstubAllEnvs()
  clearGaimenState()
})

describe('normalising', () => {
  it.each([null, 7, 'text', []])('makes the empty state of %j', (value) => {
    expect(readGaimenState(value)).toEqual(createDefaultGaimenState())
  })

  it('drops only the unfinished quiz of another bank', () => {
    const state = busyState(2)
    expect(readGaimenState({ ...state, version: 0, bankVersion: 'old' })).toEqual({ ...state, current: null })
  })

  it('keeps five results and the 80 most missed questions, with counts from 1 to 99', () => {
    const odd = { a: '3', b: 0, c: -4, d: 'x', e: 150, f: 2.5 }
    expect(Object.entries(readGaimenState({ wrong: odd }).wrong).join(' ')).toBe('e,99 a,3 f,2.5 b,1 c,1 d,1')
    const { history, wrong } = readGaimenState({ history: results(7), wrong: { ...missed(90), last: 2 } })
    expect(history).toEqual(results(5))
    expect(wrong).toEqual({ last: 2, ...missed(79) })
  })

  it('drops results and statistics that are no records of numbers', () => {
    const { history, stats } = readGaimenState({
      history: [null, 3, { ...results(1)[0], score: '<b>' }, ...results(1)],
      stats: { common: null, driving: { correct: 1 }, owner: { correct: 1, total: 2 } },
    })
    expect([history, stats]).toEqual([results(1), { owner: { correct: 1, total: 2 } }])
  })
})

describe('in the web build', () => {
  it.each([
    ['nothing', busyState(10), [5, 5], [50, 50], true],
    ['old results', busyState(35), [1, 4], [50, 50], true],
    ['then missed questions', busyState(50), [0, 0], [21, 49], true],
    ['then the unfinished quiz', busyState(70, true), [0, 0], [20, 20], false],
  ])('cuts %s from the cookie, and nothing from the state', (_, state, history, wrong, current) => {
    expect(saveGaimenState(state)).toEqual(state)
    expect(loadGaimenState()).toEqual(state)
    expect(cookie.read().length).toBeLessThanOrEqual(3400)
    const cut = readGaimenState(decodeGaimenState(cookie.read()))
    const within =
      ([least, most]: number[]) =>
      (count: number) =>
        count >= least && count <= most
    const kept = Object.keys(cut.wrong).length
    expect(cut.history.length).toSatisfy(within(history))
    expect(kept).toSatisfy(within(wrong))
    expect(cut).toEqual({
      ...state,
      history: results(cut.history.length),
      wrong: missed(kept),
      current: current ? state.current : null,
    })
  })

  it('follows a cookie that was replaced, broken or deleted elsewhere', () => {
    saveGaimenState(busyState(50))
    cookie.write(encodeGaimenState(busyState(1)))
    expect(loadGaimenState().current?.questionIds).toHaveLength(1)
    cookie.write('%7B%E0')
    expect(loadGaimenState()).toEqual(createDefaultGaimenState())
    cookie.remove()
    expect(loadGaimenState()).toEqual(createDefaultGaimenState())
  })
})

it('keeps a copy of its own in memory in the app, and stores nothing', () => {
  vi.stubEnv('VITE_NATIVE_APP', '1')
  const stored = localStorage.length
  const state = busyState(70)
  saveGaimenState(state)
  loadGaimenState().history.pop()
  expect(loadGaimenState()).toEqual(state)
  expect([cookie.read(), localStorage.length]).toEqual(['', stored])
  clearGaimenState()
  expect(loadGaimenState()).toEqual(createDefaultGaimenState())
})
