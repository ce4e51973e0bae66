// What our web pages know the user by: they carry neither the app's token nor a signature.

import { randomUUID } from 'node:crypto'
import { type Call, number, Refusal, text } from '../../routes'
import { sample, type World } from '../../world'
import { type SampleUser, userOf } from '../account/users'

const issued = sample(() => new Map<string, { uid: number; time: string }>())

export function issueWebCredentials(world: World, user: SampleUser, time: string) {
  const token = randomUUID().replaceAll('-', '')
  issued(world).set(token, { uid: user.id, time })
  return { uid: user.id, token, time }
}

export function webUserOf({ world, body }: Call): SampleUser {
  const known = issued(world).get(text(body.token))
  const fits = known?.uid === number(body.uid) && known.time === text(body.time || body.times)
  const user = fits && userOf(world, known.uid)
  if (!user) throw new Refusal('请先登录')
  return user
}
