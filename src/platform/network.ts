// HTTP and sockets. Every operation settles; what went wrong is a value, not an exception.

import { watch } from 'vue'
import { appVisible, onAppHide } from './appState'

export interface HttpRequest {
  url: string
  method?: string
  headers?: Record<string, string>
  body?: BodyInit
  /** Milliseconds; 60 s when not given. */
  timeout?: number
  signal?: AbortSignal
  /** The response's body is a `Blob`. */
  binary?: boolean
  /** Percent received of a binary response, else percent sent. */
  onProgress?: (percent: number) => void
}

export interface HttpResponse {
  status: number
  body: unknown
}

/** No HTTP response came. */
export interface NoResponse {
  status: 0
  body?: undefined
  why: 'offline' | 'timeout' | 'aborted'
}

const TIMEOUT = 60_000

let hides = 0
onAppHide(() => {
  hides += 1
})

/**
 * Safari cuts off what is on its way when its page is left, and phones do so in the background. What only reads is sent
 * again when the user is back.
 */
export async function sendRequest(request: HttpRequest): Promise<HttpResponse | NoResponse> {
  for (;;) {
    const hidesBefore = hides
    const answer = await exchange(request)
    if (!('why' in answer) || answer.why === 'aborted' || (request.method ?? 'GET') !== 'GET') return answer
    // The page learns only afterwards that it has been left, and stands still then until it is back. A phone that wakes
    // up may notice the time that has passed before the lost connection.
    if (answer.why === 'offline') await new Promise((goOn) => setTimeout(goOn))
    if (hides === hidesBefore) return answer
    await shown()
    if (request.signal?.aborted) return { status: 0, why: 'aborted' }
  }
}

function shown(): Promise<unknown> | undefined {
  if (!appVisible.value) return new Promise((goOn) => watch(appVisible, goOn, { once: true }))
}

function exchange(request: HttpRequest): Promise<HttpResponse | NoResponse> {
  return new Promise((settle) => {
    const { method = 'GET', url, headers = {}, body, timeout = TIMEOUT, signal, binary, onProgress } = request
    const noAnswer = (why: NoResponse['why']) => () => settle({ status: 0, why })
    if (signal?.aborted) return noAnswer('aborted')()
    const xhr = new XMLHttpRequest()
    const abort = () => xhr.abort()
    try {
      xhr.open(method, url)
      for (const [name, value] of Object.entries(headers)) xhr.setRequestHeader(name, value)
    } catch {
      return noAnswer('offline')()
    }
    xhr.timeout = timeout
    if (binary) xhr.responseType = 'blob'
    xhr.onload = () => settle({ status: xhr.status, body: binary ? xhr.response : parseBody(xhr.responseText) })
    xhr.onerror = noAnswer('offline')
    xhr.ontimeout = noAnswer('timeout')
    xhr.onabort = noAnswer('aborted')
    xhr.onloadend = () => signal?.removeEventListener('abort', abort)
    const transfer = binary ? xhr : xhr.upload
    if (onProgress)
      transfer.onprogress = ({ loaded, total }) => onProgress(total ? Math.floor((loaded / total) * 100) : 0)
    signal?.addEventListener('abort', abort)
    xhr.send(body as XMLHttpRequestBodyInit)
  })
}

function parseBody(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

interface SocketEvents {
  open: () => void
  message: (data: unknown) => void
  close: () => void
  error: () => void
}

export interface Socket {
  send(text: string): void
  /** Ends the connection; none of its events arrive any more. */
  close(): void
}

/** Undefined when the address can't be opened at all. */
export function openSocket(url: string, on: SocketEvents): Socket | undefined {
  let socket: WebSocket
  try {
    socket = new WebSocket(url)
  } catch {
    return undefined
  }
  socket.onopen = on.open
  socket.onmessage = ({ data }) => on.message(data)
  socket.onclose = on.close
  socket.onerror = on.error
  return {
    send: (text) => socket.send(text),
    close() {
      socket.onopen = socket.onmessage = socket.onclose = socket.onerror = null
      socket.close()
    },
  }
}
