// For tests and development builds only: /api/dev/… makes this world misbehave or signs its sample users in.

import { expireCodes } from '../../data/account/codes'
import { endAll, signInAnswer } from '../../data/account/sessions'
import { SAMPLE_PASSWORD, users } from '../../data/account/users'
import { number, Refusal, routes } from '../../routes'
import { sendFrame } from '../../socket'
import type { Fault } from '../../world'

export default routes({
  'GET /dev/users': ({ world }) =>
    users(world)
      .slice(0, 14)
      .map(({ id, username, nickname }) => ({ id, username, nickname, samplePassword: SAMPLE_PASSWORD })),
  'POST /dev/signIn': ({ world, body }) => {
    // Either the id or the username is enough; if they name different users, the one earlier in
    // the list is taken.
    const user = users(world).find(({ id, username }) => id === number(body.id) || username === body.username)
    if (!user) throw new Refusal('No such user')
    // No password is asked for here.
    return signInAnswer(world, user)
  },
  'POST /dev/endSessions': ({ world, body }) => endAll(world, { refresh: body.refresh === true }),
  'POST /dev/expireCodes': ({ world }) => expireCodes(world),
  'POST /dev/fault': ({ world, body }) => {
    // A fault applies with times set to 1 unless the body brings its own, since the body is spread
    // last. Faults add up in the list until it is replaced.
    world.faults.push({ times: 1, ...body } as unknown as Fault)
  },
  'POST /dev/behave': ({ world }) => {
    // Drops all queued faults at once.
    world.faults = []
  },
  'POST /dev/frame': ({ world, body }) => sendFrame(world, body.frame as object),
})
