import { type CallOptions, post } from '@/app/http/request'
import { payloadOf, type Result, withData } from '@/app/http/results'
import { innerData, recordOf } from '@/lib/fields'
import { useStatisticsStore } from '@/stores/statistics'
import { useUserStore } from '@/stores/user'
import { readUserPayload } from '@/stores/userPayload'
import type { WireCredentials } from '@/stores/wire'

const CREDENTIALS: readonly (keyof WireCredentials)[] = [
  'token',
  'expires_in',
  'expiretime',
  'account_refresh_token',
  'account_refresh_expires_at',
]

/** Responses can overtake each other: the older record must not replace the newer one. */
let sent = 0
let applied = 0

/** The bare response, which changes no store. */
export const fetchOwnUser = async (options?: CallOptions) =>
  withData(await post('/kobanest/user/refresh', undefined, options), innerData)

/** Loads the signed-in user's record and counters into the stores; read them there once it is `ok`. */
export async function refreshUser(options?: CallOptions): Promise<Result<void>> {
  const user = useUserStore()
  const { id, token } = user
  const request = ++sent
  const result = await fetchOwnUser(options)
  return withData(result, (data, body) => {
    if (request < applied) return
    applied = request
    const payload = payloadOf(data, body)
    const record = readUserPayload(payload)
    // A refresh never changes who is signed in.
    if (record.id !== undefined && Number(record.id) !== id) return
    // A session that was renewed meanwhile is newer than what this response echoes.
    if (user.token !== token || !record.token) for (const field of CREDENTIALS) delete record[field]
    user.setUserInfo(record)
    useStatisticsStore().edit(recordOf(payload).statistics)
  })
}
