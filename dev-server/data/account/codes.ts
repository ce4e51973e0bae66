// One-time codes by e-mail. There is no mailbox: a code appears in the console, and travels in the answer for
// development builds to show.

import { randomInt } from 'node:crypto'
import { Refusal, Success } from '../../routes'
import { sample, type World } from '../../world'
import { mailSent } from './confirmations'
import { expiredCode, invalidEmail, wrongCode } from './refusals'

const LIFE = 10 * 60_000

const codes = sample(() => new Map<string, { code: string; expiresAt: number }>())
const keyOf = (event: string, email: string) => `${event} ${email.trim().toLowerCase()}`

/** For an e-mail address or a phone number. */
export function issueCode(world: World, event: string, recipient: string): string {
  const code = String(randomInt(1_000_000)).padStart(6, '0')
  codes(world).set(keyOf(event, recipient), { code, expiresAt: Date.now() + LIFE })
  return code
}

/** `event` is what the code is good for: "login", "bindemail", "resetpwd" and the like. */
export function sendCode(world: World, event: string, email: string): Success {
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) throw new Refusal(invalidEmail)
  const code = issueCode(world, event, email)
  console.log(`[mail] to ${email}: your code is ${code} (${event})`)
  return new Success(mailSent, { debug_code: code })
}

/** Each code is good once. Throws when this one is not. */
export function takeCode(world: World, event: string, email: string, code: string): void {
  const sent = codes(world).get(keyOf(event, email))
  if (!sent || sent.code !== code) throw new Refusal(wrongCode)
  codes(world).delete(keyOf(event, email))
  if (sent.expiresAt <= Date.now()) throw new Refusal(expiredCode)
}

/** For tests: all codes sent so far are too old now. */
export function expireCodes(world: World): void {
  for (const sent of codes(world).values()) sent.expiresAt = 0
}
