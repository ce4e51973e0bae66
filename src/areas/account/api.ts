import { answersWith } from '@/app/apiError'
import { callRaw, post } from '@/app/request'
import { isRecord } from '@/stores/records'
import { isAccountTokenCheckSuccessful } from './accountSessions'
import { normalizeBindingStatus } from './linkedAccounts'

/** Tells the server that the user leaves. Nobody waits: on this device the session ends whatever it answers. */
export function endServerSession(): void {
  void callRaw('GET', '/kobanest/user/logout')
}

export async function fetchLinkedAccounts() {
  const answer = await post('/kobanest/user/thirdBindings')
  return answer.ok ? { ...answer, data: normalizeBindingStatus(answer.data ?? answer.body) } : answer
}

// The password is changed by the signed-in user, or reset by one who has forgotten it.

export const sendPasswordCode = (forgottenBy?: string) =>
  forgottenBy ? post('/ems/send', { email: forgottenBy, event: 'resetpwd' }) : post('/user/sendPasswordCode', {})

export const changePassword = (newpassword: string, captcha: string, forgottenBy?: string) =>
  forgottenBy
    ? post('/user/resetpwd', { email: forgottenBy, newpassword, captcha })
    : post('/user/changePassword', { newpassword, captcha })

export const sendDeletionCode = (email: string) => post('/kobanest/user/sendCloseAccountCode', { email })
export const deleteAccount = (captcha: string) => post('/kobanest/user/deleteAccount', { captcha })

// Calls for another account than the signed-in one. They show nothing and end nobody's session.

/** Undefined when the server has not said. */
export async function isAccessTokenValid(token: string): Promise<boolean | undefined> {
  const { status, body } = await callRaw('POST', '/kobanest/token/check', {}, { headers: { token }, timeout: 15_000 })
  if (answersWith(401, status, body)) return false
  return isSuccess(status, body) ? isAccountTokenCheckSuccessful(body) : undefined
}

/** Fails with "expired" or "network" as its reason. */
export async function fetchAccountProfile(token: string): Promise<unknown> {
  const { status, body } = await callRaw(
    'POST',
    '/kobanest/user/userInfoV2',
    {},
    { headers: { token }, timeout: 15_000 },
  )
  if (answersWith(401, status, body)) throw { reason: 'expired' }
  if (!isSuccess(status, body)) throw { reason: 'network' }
  return body.data
}

const isSuccess = (status: number, body: unknown): body is Record<string, unknown> =>
  status > 0 && status < 400 && isRecord(body) && String(body.code) === '1'
