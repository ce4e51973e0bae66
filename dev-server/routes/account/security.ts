import { sendCode, takeCode } from '../../data/account/codes'
import { accountDeleted, passwordChanged } from '../../data/account/confirmations'
import { unknownEmail } from '../../data/account/refusals'
import { endSessionsOf } from '../../data/account/sessions'
import { findUser, ownRecord, users } from '../../data/account/users'
import { Refusal, routes, Success, signedIn, text } from '../../routes'

export default routes({
  'POST /kobanest/token/check': ({ user, token }) => (user ? { token, userinfo: ownRecord(user) } : {}),
  'POST /kobanest/user/userInfoV2': signedIn(({ user }) => ({ userinfo: ownRecord(user), statistics: {} })),

  'POST /user/sendPasswordCode': signedIn(({ world, user }) => sendCode(world, 'changepwd', user.email)),
  'POST /user/changePassword': signedIn(({ world, user, body }) => {
    takeCode(world, 'changepwd', user.email, text(body.captcha))
    user.password = text(body.newpassword)
    return new Success(passwordChanged)
  }),
  'POST /user/resetpwd': ({ world, body }) => {
    const user = findUser(users(world), text(body.email))
    if (!user) throw new Refusal(unknownEmail)
    takeCode(world, 'resetpwd', user.email, text(body.captcha))
    user.password = text(body.newpassword)
    return new Success(passwordChanged)
  },

  'POST /kobanest/user/sendCloseAccountCode': signedIn(({ world, user }) =>
    sendCode(world, 'closeaccount', user.email),
  ),
  'POST /kobanest/user/deleteAccount': signedIn(({ world, user, body }) => {
    takeCode(world, 'closeaccount', user.email, text(body.captcha))
    users(world).splice(users(world).indexOf(user), 1)
    endSessionsOf(world, user.id)
    return new Success(accountDeleted)
  }),
})
