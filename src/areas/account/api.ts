import { isOk, respondsWith } from '@/app/http/apiError'
import { callRaw, get, post } from '@/app/http/request'
import { type Result, withData } from '@/app/http/results'
import { isRecord } from '@/lib/fields'
import { isAccountTokenCheckSuccessful } from '@/stores/accounts/accountSessions'
import { readBindingStatus } from '@/stores/accounts/linkedAccounts'
import { storedClientId } from '@/stores/chat'
import { readBindEmailAnswer, readInviteRewards, readInviteStatus } from './invite'

/** Tells the server that the user leaves. Nobody waits: on this device the session ends whatever it answers. */
export function endServerSession(): void {
  void callRaw('GET', '/kobanest/user/logout')
}

export const fetchLinkedAccounts = async () =>
  withData(await post('/kobanest/user/thirdBindings'), (data, body) => readBindingStatus(data ?? body))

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
export async function validateStoredAccount(token: string): Promise<boolean | undefined> {
  const { status, body } = await callRaw('POST', '/kobanest/token/check', {}, { headers: { token }, timeout: 15_000 })
  if (respondsWith(401, status, body)) return false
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
  if (respondsWith(401, status, body)) throw { reason: 'expired' }
  if (!isSuccess(status, body)) throw { reason: 'network' }
  return body.data
}

const isSuccess = (status: number, body: unknown): body is Record<string, unknown> =>
  status > 0 && status < 400 && isRecord(body) && isOk(body.code)

// Signing in

export async function signInWithPassword(account: string, password: string): Promise<Result<unknown>> {
  const fields = { account, password, client_id: storedClientId.read() || null }
  const result = await post('/kobanest/user/login', fields, { codeless: true })
  return result.ok ? { ...result, body: { ...result.body, code: 1 } } : result
}

export const signInWithCode = (email: string, captcha: string) => post('/kobanest/user/emailLogin', { email, captcha })

export const sendEmailCode = (event: 'login' | 'bindemail', email: string) => post('/ems/send', { email, event })

/** Verifies the address; an invite code may come along. */
export const bindEmail = async (email: string, captcha: string, invite_code: string) =>
  withData(
    await post('/kobanest/user/completeProfile', { email, captcha, invite_code, source: 'email_completion' }),
    readBindEmailAnswer,
  )

export const fetchInviteStatus = async () => withData(await get('/kobanest/user/inviteStatus'), readInviteStatus)

export const bindInvite = async (invite_code: string) =>
  withData(await post('/kobanest/user/inviteBind', { invite_code, source: 'onboarding' }), readInviteRewards)
