// Sockets that the app opens in unit tests; the test speaks for the other side.

import { vi } from 'vitest'

class FakeSocket {
  onopen?: (() => void) | null
  onmessage?: ((event: { data: unknown }) => void) | null
  onclose?: (() => void) | null
  onerror?: (() => void) | null
  readonly sent: string[] = []
  closed = false
  constructor(readonly url: string) {}
  send(text: string) {
    this.sent.push(text)
  }
  close() {
    this.closed = true
  }
  opens() {
    this.onopen?.()
  }
  says(frame: unknown) {
    this.onmessage?.({ data: typeof frame === 'string' ? frame : JSON.stringify(frame) })
  }
  /** As browsers tell it: an error, then the close. */
  breaks() {
    this.onerror?.()
    this.onclose?.()
  }
}

export function fakeSockets(): FakeSocket[] {
  const sockets: FakeSocket[] = []
  vi.stubGlobal(
    'WebSocket',
    class extends FakeSocket {
      constructor(url: string) {
        super(url)
        sockets.push(this)
      }
    },
  )
  return sockets
}
