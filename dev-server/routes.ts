// How a call is written: `export default routes({ 'POST /kobanest/user/scoreLog': ({ body, user, world }) => … })`.
// What the function returns is the envelope's data. A refusal is thrown.

import type { SampleUser } from './data/account/users'
import type { World } from './world'

export type Fields = Record<string, unknown>

export interface Call {
  /** Query and body fields together. Repeated keys and `name[]` are lists. */
  body: Fields
  /** Fields and files of an upload. */
  form?: FormData
  world: World
  user?: SampleUser
  token: string
  /** "ja-JP" and the like, as the app speaks it. */
  lang: string
  /** The region that the user has chosen; 0 for none. */
  regionId: number
  /** Where the browser finds this server. */
  origin: string
  /** Where it finds the app and the pages of `static/`. */
  appOrigin: string
}

export interface Handler {
  (call: Call): unknown
  unsigned?: boolean
}
export type Routes = Record<`${'GET' | 'POST'} /${string}`, Handler>

export const routes = (table: Routes): Routes => table

/** The same words in several languages: `{ 'ja-JP': …, 'en-US': … }`. */
export type Words = { 'ja-JP': string } & Record<string, string>

export const say = (ja: string, en: string, zh: string): Words => ({ 'ja-JP': ja, 'en-US': en, 'zh-CN': zh })

export const inLanguage = (words: string | Words, lang: string): string =>
  typeof words === 'string' ? words : (words[lang] ?? words['en-US'] ?? words['ja-JP'])

interface RefusalOptions {
  /** The envelope's `code`; 0 by default. */
  code?: number
  data?: unknown
  /** The envelope's `status`. With one, the app's client shows no toast and leaves the message to the page. */
  status?: number
  /** 200 by default. */
  httpStatus?: number
}

/** The server's no: `throw new Refusal(soldOut)`, or `new Refusal(soldOut, { status: 0, data: { stock: 0 } })`. */
export class Refusal extends Error {
  constructor(
    readonly words: string | Words,
    readonly options: RefusalOptions = {},
  ) {
    super(inLanguage(words, 'ja-JP'))
  }

  in(lang: string): string {
    return inLanguage(this.words, lang)
  }
}

export const signInFirst: Words = {
  'zh-CN': '请先登录',
  'en-US': 'Please sign in first',
  'ja-JP': 'ログインしてください',
  'vi-VN': 'Vui lòng đăng nhập trước',
  'zh-TW': '請先登入',
  'ko-KR': '먼저 로그인해 주세요',
  'ne-NP': 'पहिले लगइन गर्नुहोस्',
}

/** For calls that need somebody signed in: `signedIn(({ user }) => …)`. */
export function signedIn(handler: (call: Call & { user: SampleUser }) => unknown): Handler {
  return (call) => {
    if (!call.user) throw new Refusal(signInFirst, { code: 401 })
    return handler({ ...call, user: call.user })
  }
}

/** For what a browser opens itself, or our web pages ask, without a signature. A page is answered as a `Response`. */
export const unsigned = (handler: Handler): Handler => Object.assign(handler, { unsigned: true })

/** A success with a `msg` of its own, for calls whose message the app shows. All others say "success". */
export class Success {
  constructor(
    readonly words: string | Words,
    readonly data: unknown = null,
  ) {}

  in(lang: string): string {
    return inLanguage(this.words, lang)
  }
}

/** A whole response body, for calls whose envelope differs from the usual one. */
export class Envelope {
  constructor(readonly body: Fields) {}
}

export const number = (value: unknown, fallback = 0): number =>
  Number.isFinite(Number(value)) ? Number(value) : fallback
export const text = (value: unknown): string => (value === undefined || value === null ? '' : String(value))

/** One page of a list, as the back-end numbers and names it. `sizeField` is the request's field for the page size. */
export function page<T>(rows: readonly T[], body: Fields, sizeField = 'limit') {
  const size = Math.min(100, Math.max(1, number(body[sizeField], 10)))
  const current = Math.max(1, number(body.page, 1))
  return {
    total: rows.length,
    per_page: size,
    current_page: current,
    last_page: Math.max(1, Math.ceil(rows.length / size)),
    data: rows.slice((current - 1) * size, current * size),
  }
}
