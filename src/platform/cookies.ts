// Cookies that last as long as the browser's session, each holding one record.

import { type Fields, isRecord } from '@/lib/fields'

/** The build decides, not the page: the web view of the phone's app has cookies too, but keeps its values elsewhere. */
export const usesCookies = (): boolean => import.meta.env.VITE_NATIVE_APP !== '1'

export const encodeCookieRecord = (record?: object | null): string => encodeURIComponent(JSON.stringify(record ?? {}))

/** Null for whatever is not an encoded record. */
export function decodeCookieRecord(text?: string | null): Fields | null {
  try {
    const value: unknown = JSON.parse(decodeURIComponent(text ?? ''))
    return isRecord(value) ? value : null
  } catch {
    return null
  }
}

interface SessionCookie {
  /** Empty when there is none. */
  read(): string
  /** Takes an encoded text. False when the browser has not kept it. */
  write(text: string): boolean
  remove(): void
}

export function sessionCookie(name: string): SessionCookie {
  function read(): string {
    try {
      const pairs = document.cookie.split(';').map((pair) => pair.trim())
      return pairs.find((pair) => pair.startsWith(`${name}=`))?.slice(name.length + 1) ?? ''
    } catch {
      // A sandboxed frame may not even ask.
      return ''
    }
  }

  function set(value: string): void {
    try {
      // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API needs HTTPS, and older phones lack it
      document.cookie = `${name}=${value}; Path=/; SameSite=Lax${location.protocol === 'https:' ? '; Secure' : ''}`
    } catch {
      // Nothing is kept then, as in a browser that refuses cookies.
    }
  }

  return {
    read,
    write(text) {
      set(text)
      return read() === text
    },
    remove: () => set('; Max-Age=0'),
  }
}
