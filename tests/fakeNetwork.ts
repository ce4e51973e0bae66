// Stands in for the back-end in unit tests: the test answers each call, at once, later or never.

import { vi } from 'vitest'

export interface FakeCall {
  method: string
  url: string
  /** Without the address of the back-end and the query. */
  path: string
  headers: Record<string, string>
  /** What was sent, in the query too. */
  body: Record<string, unknown>
}

/** An envelope, an HTTP status with its body, or nothing when the connection breaks. */
export type FakeResponse =
  { code: number | string; [field: string]: unknown } | { status: number; body?: unknown } | undefined

export const noAnswer = () => new Promise<never>(() => {})

export function fakeNetwork(answer: (call: FakeCall) => FakeResponse | Promise<FakeResponse>): FakeCall[] {
  const calls: FakeCall[] = []
  class FakeXhr {
    upload = {}
    status = 0
    responseText = ''
    response?: Blob
    timeout = 0
    onload?: () => void
    onerror?: () => void
    ontimeout?: () => void
    onabort?: () => void
    onloadend?: () => void
    private over = false
    private call: FakeCall = { method: '', url: '', path: '', headers: {}, body: {} }
    open(method: string, url: string) {
      const { pathname, searchParams } = new URL(url, location.href)
      const path = pathname.replace(/^\/api/, '')
      Object.assign(this.call, { method, url, path, body: Object.fromEntries(searchParams) })
    }
    setRequestHeader(name: string, value: string) {
      this.call.headers[name] = value
    }
    abort() {
      this.end('onabort')
    }
    async send(body?: unknown) {
      const limit = setTimeout(() => this.end('ontimeout'), this.timeout)
      if (body)
        Object.assign(this.call.body, typeof body === 'string' ? JSON.parse(body) : Object.fromEntries(body as []))
      calls.push(this.call)
      const given = await answer(this.call)
      clearTimeout(limit)
      const http = given && 'code' in given ? { status: 200, body: given } : given
      this.status = http?.status ?? 0
      this.responseText = JSON.stringify(http?.body ?? '')
      this.response =
        http?.body instanceof Blob ? http.body : new Blob([this.responseText], { type: 'application/json' })
      this.end(http ? 'onload' : 'onerror')
    }
    private end(event: 'onload' | 'onerror' | 'ontimeout' | 'onabort') {
      if (this.over) return
      this.over = true
      this[event]?.()
      this.onloadend?.()
    }
  }
  vi.stubGlobal('XMLHttpRequest', FakeXhr)
  return calls
}
