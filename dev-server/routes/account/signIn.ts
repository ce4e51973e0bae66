import { sendCode, takeCode } from '../../data/account/codes'
import { bindInvite, inviteStatus } from '../../data/account/invites'
import { lockedAccount, takenEmail, unknownEmail, wrongPassword } from '../../data/account/refusals'
import { signInAnswer } from '../../data/account/sessions'
import { findUser, isLocked, registerUser, users } from '../../data/account/users'
import { Refusal, routes, signedIn, text } from '../../routes'

export default routes({
  'POST /ems/send': ({ world, user, body }) => {
    const email = text(body.email)
    const owner = findUser(users(world), email)
    if (body.event === 'bindemail' && owner && owner !== user) throw new Refusal(takenEmail)
    if (body.event === 'resetpwd' && !owner) throw new Refusal(unknownEmail)
    return sendCode(world, text(body.event), email)
  },

  // An address that nobody uses yet becomes a new account.
  'POST /kobanest/user/emailLogin': ({ world, body }) => {
    const email = text(body.email).trim().toLowerCase()
    takeCode(world, 'login', email, text(body.captcha))
    const known = findUser(users(world), email)
    if (isLocked(known)) throw new Refusal(lockedAccount)
    return signInAnswer(world, known ?? registerUser(world, { email }), { isNew: !known })
  },

  'POST /kobanest/user/login': ({ world, body }) => {
    const user = findUser(users(world), text(body.account))
    if (!user?.password || user.password !== body.password) throw new Refusal(wrongPassword)
    if (isLocked(user)) throw new Refusal(lockedAccount)
    return signInAnswer(world, user)
  },

  'POST /kobanest/user/completeProfile': signedIn(({ world, user, body, lang }) => {
    const email = text(body.email).trim().toLowerCase()
    const owner = findUser(users(world), email)
    if (owner && owner !== user) throw new Refusal(takenEmail)
    takeCode(world, 'bindemail', email, text(body.captcha))
    user.email = email
    const answer = signInAnswer(world, user)
    if (!body.invite_code) return answer
    try {
      return { ...answer, invite_result: bindInvite(world, user, text(body.invite_code)) }
    } catch (error) {
      if (!(error instanceof Refusal)) throw error
      return { ...answer, invite_error: error.in(lang) }
    }
  }),

  'GET /kobanest/user/inviteStatus': signedIn(({ world, user }) => inviteStatus(world, user)),
  'POST /kobanest/user/inviteBind': signedIn(({ world, user, body }) =>
    bindInvite(world, user, text(body.invite_code)),
  ),
})
