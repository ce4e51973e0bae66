/*
 * Checks the lucky draw from the outside in: language choice, credentials, addresses and answers
 * of the back-end, campaign state, prize stock, draw results and the motion of the reels. Most
 * cases are tables that feed raw server fields to a reader and compare what the page would make of
 * them. The reel test runs on fake timers and a small piece of page, and checks exact times and
 * offsets. The language is shared by the modules under test, so it is set anew before each case.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { apiError, apiUrl, hasAuth, readAnswer } from './api'
import { language, pageLangOf, recoverLang, t, translations } from './language'
import { renderSlotReels, spinTo } from './reels'
import { campaignStateOf, firstPrizeAvailability, readDrawResult, readStatus } from './status'

beforeEach(() => {
  language.code = 'en'
})
// Fake timers, environment values and globals would otherwise leak into the tests that follow.
afterEach(() => {
  vi.useRealTimers()
  vi.unstubAllEnvs()
  vi.unstubAllGlobals()
})

test('the language comes from the address, and may be put right by the account', () => {
  // " ne_NP" covers spaces, capitals and the underscore at once; "kok" and "fr" show the fallback
  // to Japanese.
  const tags = ['zh-Hant-TW', 'cht', 'zh-SG', ' ne_NP', 'ko', 'kok', 'en-GB', 'fr']
  expect(tags.map(pageLangOf)).toEqual(['zh-tw', 'zh-tw', 'cn', 'ne', 'ko', 'jp', 'en', 'jp'])
  expect([recoverLang('jp', 'ko_KR'), recoverLang('cn', 'zh-Hant'), recoverLang('en', 'ko')]).toEqual([
    'ko',
    'zh-tw',
    'en',
  ])
})

test('no language loses a placeholder', () => {
  // Texts are compared by position, so the tables must list their keys in the same order as the
  // Japanese one. The placeholders are sorted because word order differs between languages.
  const placeholders = (table: object) => Object.values(table).map((text) => text.match(/\{\w+\}/g)?.sort())
  for (const table of Object.values(translations)) expect(placeholders(table)).toEqual(placeholders(translations.jp))
})

test.each([
  ['uid=1&token=a&times=5', true],
  ['uid=0&token=a&time=5', false],
  ['uid=1&token=&time=5', false],
  ['uid=1&token=a', false],
])('%s are credentials: %s', (query, expected) => {
  expect(hasAuth(new URLSearchParams(query))).toBe(expected)
})

test('only a preview host sends its calls to another port', () => {
  const here = new URL('http://localhost:5173')
  // Before the hosts are stubbed, "localhost" is an ordinary host and the path stays relative.
  expect(apiUrl('/api/a', here)).toBe('/api/a')
  vi.stubEnv('VITE_PREVIEW_HOSTS', '127.0.0.1, localhost')
  expect(apiUrl('/api/a', here)).toBe('http://localhost:8787/api/a')
})

// A non-zero code unwraps one level of data, while an answer without a code is unwrapped twice. A
// null code becomes 0 and so counts as a refusal.
test.each([
  [
    { code: 1, data: { data: 1 } },
    { ok: true, data: { data: 1 } },
  ],
  [{ data: { data: 1 } }, { ok: true, data: 1 }],
  [
    { code: null, msg: 'No' },
    { ok: false, message: 'No' },
  ],
  [{ code: 401 }, { ok: false, message: translations.en.loginRequired }],
  [{ code: 403 }, { ok: false, message: '' }],
  [undefined, { ok: false, message: '' }],
])('the answer %j', (body, outcome) => {
  expect(readAnswer({ ok: true, status: 200, body })).toEqual(outcome)
})

test('a reason is translated where it is known, and Chinese is kept from who can not read it', () => {
  // English readers get an unknown Chinese reason unchanged; Korean is among the languages that
  // get the general failure text in its place.
  expect([apiError({ msg: '活动已结束' }), apiError({ message: '系统繁忙' })]).toEqual([t('endedHint'), '系统繁忙'])
  language.code = 'ko'
  expect(apiError({ msg: '系统繁忙' })).toBe(t('loadFailed'))
})

// With no fields the dates decide, to the second in Japan time: the last second of 2026 is still
// "paused", the next is "ended". Explicit flags from the server win over the dates.
test.each([
  [{}, '2026-08-31T23:59:59', 'upcoming'],
  [{ configured_enabled: false }, '2026-08-31T23:59:59', 'paused'],
  [{}, '2026-12-31T23:59:59', 'paused'],
  [{}, '2027-01-01T00:00:00', 'ended'],
  [{ enabled: true }, '2027-01-01T00:00:00', 'live'],
  [{ ended: false, started: false }, '2027-01-01T00:00:00', 'upcoming'],
])('%j at %s is %s', (status, time, state) => {
  expect(campaignStateOf(readStatus(status), Date.parse(`${time}+09:00`))).toBe(state)
})

// A negative stock is reported as 0, and the sold-out flag wins over a stock of 1.
test.each([
  [{}, { soldOut: false }],
  [{ prizes: [{ code: 'first', stock_remaining: -1 }] }, { soldOut: true, remaining: 0 }],
  [
    { first_prize_sold_out: true, first_stock_remaining: 1 },
    { soldOut: true, remaining: 1 },
  ],
])('the first prize of %j', (status, expected) => {
  expect(firstPrizeAvailability(readStatus(status))).toEqual(expected)
})

// An index past the end is clamped to the last prize, and a null index is found through the code.
// A prize with neither has no index, and an answer without a prize is no result.
test.each([
  [{ prize_index: 9 }, [6, 'seventh']],
  [{ prize_index: 0 }, [0, 'first']],
  [{ prize_index: null, code: 'third' }, [2, 'third']],
  [{ prize_name: 'A mug' }, [undefined, '']],
  [{ status: {} }, undefined],
])('the draw %j', (answer, expected) => {
  const result = readDrawResult(answer, readStatus({}).prizes)
  expect(result && [result.index, result.code]).toEqual(expected)
})

test('the reels stop one after the other on the prize', () => {
  vi.useFakeTimers()
  vi.stubGlobal('matchMedia', () => ({ matches: false }))
  document.body.innerHTML = `<div id="slot-machine">${'<div><div class="strip"></div></div>'.repeat(3)}</div>`
  const machine = document.getElementById('slot-machine') as HTMLElement
  const start = Date.now()
  // One line holds the elapsed time, the machine's classes and the number of reels at rest.
  const marks = () => `${Date.now() - start} ${machine.className} ${machine.querySelectorAll('.is-settled').length}`
  const seen: string[] = []
  renderSlotReels([])
  spinTo(2, () => seen.push('done'))
  while (vi.getTimerCount()) {
    // Marks are taken before each step, so they show what the previous timer left behind. That is
    // why "done" comes ahead of the mark at 3950, and why the last state is read after the loop.
    seen.push(marks())
    vi.advanceTimersToNextTimer()
  }
  expect(seen.slice(-5)).toEqual([
    '2080 is-running is-braking 1',
    '2730 is-running is-anticipating 2',
    '3570 is-running is-confirming 3',
    'done',
    '3950 is-win 3',
  ])
  expect(marks()).toBe('5000  3')
  const offsets = [...machine.querySelectorAll<HTMLElement>('.strip')].map(({ style }) =>
    style.getPropertyValue('--offset'),
  )
  // Prize 2 in copy 7 is item 7 * 7 + 2 = 51, and 50 - 72 * 51 = -3622. Each later reel stops one
  // copy, or 504 px, further on.
  expect(offsets).toEqual(['-3622px', '-4126px', '-4630px'])
  expect(machine.querySelectorAll('.symbol')).toHaveLength(3 * 77)
})
