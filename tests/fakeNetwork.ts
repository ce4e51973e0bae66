// Stands in for the back-end in unit tests: the test answers each call, at once or later.
import { vi } from 'vitest'

export interface FakeCall {
  method: string
  /** Without the address of the back-end. */
  path: string
  headers: Record<string, string>
  body: Record<string, unknown>
}

/** An envelope, an HTTP status with its body, or nothing when the connection breaks. */
export type FakeAnswer = { code: number | string } | { status: number; body?: unknown } | undefined

export function fakeNetwork(answer: (call: FakeCall) => FakeAnswer | Promise<FakeAnswer>): FakeCall[] {
  const calls: FakeCall[] = []
  class FakeXhr {
    upload = {}
    status = 0
    responseText = ''
    onload?: () => void
    onerror?: () => void
    onloadend?: () => void
    private call: FakeCall = { method: '', path: '', headers: {}, body: {} }
    open(method: string, url: string) {
      Object.assign(this.call, { method, path: url.replace(/^.*\/api/, '') })
    }
    setRequestHeader(name: string, value: string) {
      this.call.headers[name] = value
    }
    abort() {}
    async send(body?: unknown) {
      if (typeof body === 'string') this.call.body = JSON.parse(body)
      calls.push(this.call)
      const given = await answer(this.call)
      const http = given && 'code' in given ? { status: 200, body: given } : given
      this.status = http?.status ?? 0
      this.responseText = JSON.stringify(http?.body ?? '')
      if (http) this.onload?.()
      else this.onerror?.()
      this.onloadend?.()
    }
  }
  vi.stubGlobal('XMLHttpRequest', FakeXhr)
  return calls
}
