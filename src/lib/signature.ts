// How a call is signed. The stand-in back-end checks with this same file; a back-end with another rule changes it here.

import { md5 } from '@noble/hashes/legacy.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'
import { encodeText } from './query'

export const digest = (text: string) => bytesToHex(md5(utf8ToBytes(text)))

/** Absent fields are left out, null is empty, lists and records are their JSON text. */
function serializeFields(record: object): string {
  return Object.entries(record)
    .filter(([, value]) => value !== undefined)
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([name, value]) => {
      const text = value === null ? '' : typeof value === 'object' ? JSON.stringify(value) : String(value)
      return `${encodeText(name)}=${encodeText(text)}`
    })
    .join('&')
}

/** `url` is the path as the caller wrote it, with the query it may carry; the data are signed beside it. */
export function signRequest(url: string, data: unknown, seed: string): string {
  const fields = data && typeof data === 'object' && !Array.isArray(data) ? data : {}
  return digest(`/api${url}?${serializeFields({ ...fields, appKey: digest(seed) })}`)
}
