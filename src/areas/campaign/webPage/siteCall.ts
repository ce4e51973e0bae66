// How the campaigns' web pages ask the back-end: on the web site's own origin, with the credentials of their address.

import { type Fields, isRecord } from '@/lib/fields'

export interface SiteAnswer {
  /** The HTTP status is a success. */
  ok: boolean
  status: number
  /** Nothing where the answer is no JSON record, such as a proxy's page. */
  body?: Fields
}

/** Whichever credentials the page's address has, unchanged, and then the call's own fields. */
export function authQuery(address: URLSearchParams, fields: Record<string, string>): URLSearchParams {
  const credentials = ['uid', 'token', 'time', 'times'].map((name) => [name, address.get(name) ?? ''])
  return new URLSearchParams([...credentials.filter(([, value]) => value), ...Object.entries(fields)])
}

/** A GET, or with a form a POST. Never throws: without an answer the status is 0. */
export async function callSite(url: string, query: URLSearchParams, form?: URLSearchParams): Promise<SiteAnswer> {
  try {
    const response = await fetch(`${url}?${query}`, {
      method: form ? 'POST' : 'GET',
      headers: { Accept: 'application/json' },
      credentials: 'same-origin',
      body: form,
    })
    const body: unknown = await response.json().catch(() => undefined)
    return { ok: response.ok, status: response.status, body: isRecord(body) ? body : undefined }
  } catch {
    return { ok: false, status: 0 }
  }
}
