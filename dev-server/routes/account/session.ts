import {
  endToken,
  exchangeRefreshSession,
  issueRefreshSession,
  revokeRefreshSession,
  userOfToken,
} from '../../data/account/sessions'
import { ownRecord } from '../../data/account/users'
import { Refusal, routes, Success, signedIn, text } from '../../routes'

export default routes({
  // Guests and dead tokens get an answer too: the app loads its settings after it.
  'GET /kobanest/token/check': ({ user, token }) => {
    // The app takes the usual "success" for a valid token.
    if (!user) return new Success('token invalid', { valid: false })
    return { valid: true, token, userinfo: ownRecord(user) }
  },

  'POST /kobanest/account_session/issue': signedIn(({ world, user }) => ({
    user_id: user.id,
    ...issueRefreshSession(world, user.id),
  })),

  'POST /kobanest/account_session/exchange': ({ world, body }) => {
    const answer = exchangeRefreshSession(world, text(body.refresh_token), text(body.request_id))
    if (!answer) throw new Refusal('登录已失效，请重新登录', { data: { reason: 'refresh_expired' } })
    return answer
  },

  'POST /kobanest/account_session/revoke': ({ world, body }) => {
    revokeRefreshSession(world, text(body.refresh_token))
  },

  'GET /kobanest/user/logout': ({ world, token }) => {
    if (userOfToken(world, token)) endToken(world, token)
  },
})
