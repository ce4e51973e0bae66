// Points gifts: the rules for codes and keys, and the way back to a gift for a user who had to sign in first.

import { type PageLink, pageLink } from '@/lib/pageLink'
import { stored } from '@/platform/storage'

const POINTS_GIFT_ROUTE = '/pages/activity/points-gift'

/** How long a key and the way back are kept. */
const KEPT_FOR = 30 * 60_000

const matching = (pattern: RegExp) => (value: unknown) => pattern.exec(String(value ?? '').trim())?.[0] ?? ''
export const normalizeGiftCode = matching(/^[\da-f]{32}$/)
export const normalizeGiftKey = matching(/^[\w-]{1,64}$/)

const storedReturn = stored<{ code?: unknown; expiresAt?: unknown } | null>('kobanest:points-gift-login-return', null)
const storedKey = (code: string) =>
  stored<{ key?: unknown; expiresAt?: unknown } | null>(`kobanest:points-gift:${code}`, null)

const isFresh = (record: { expiresAt?: unknown } | null) =>
  Number.isFinite(record?.expiresAt) && Number(record?.expiresAt) > Date.now()

/** Empty for an invalid code; an invalid key is left out. */
export function buildPointsGiftRoute(code: unknown, key: unknown = ''): PageLink | '' {
  const giftCode = normalizeGiftCode(code)
  return giftCode ? pageLink(POINTS_GIFT_ROUTE, { code: giftCode, key: normalizeGiftKey(key) }) : ''
}

export function restoreGiftKey(code: unknown): string {
  const giftCode = normalizeGiftCode(code)
  if (!giftCode) return ''
  const record = storedKey(giftCode).read()
  if (isFresh(record)) return normalizeGiftKey(record?.key)
  storedKey(giftCode).remove()
  return ''
}

export function rememberGiftKey(code: unknown, key: unknown): void {
  const [giftCode, giftKey] = [normalizeGiftCode(code), normalizeGiftKey(key)]
  if (giftCode && giftKey) storedKey(giftCode).write({ key: giftKey, expiresAt: Date.now() + KEPT_FOR })
}

/** Forgets the way back to this gift too. */
export function forgetGiftKey(code: unknown): void {
  const giftCode = normalizeGiftCode(code)
  if (giftCode) storedKey(giftCode).remove()
  clearGiftLoginReturn(code)
}

export function rememberGiftLoginReturn(code: unknown, key: unknown): void {
  const giftCode = normalizeGiftCode(code)
  if (!giftCode) return
  rememberGiftKey(giftCode, key)
  storedReturn.write({ code: giftCode, expiresAt: Date.now() + KEPT_FOR })
}

export function clearGiftLoginReturn(code: unknown): void {
  if (storedReturn.read()?.code === code) storedReturn.remove()
}

/** Where a sign-in leads: to the gift that asked for it, once, else to the given route. */
export function takeGiftLoginReturn(route: PageLink = '/pages/index'): PageLink {
  const record = storedReturn.read()
  if (!record) return route
  storedReturn.remove()
  return (isFresh(record) && buildPointsGiftRoute(record.code, restoreGiftKey(record.code))) || route
}
