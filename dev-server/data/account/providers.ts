// The people whom the stand-in's Google, X and Apple know, and whose accounts are linked to a user of ours.

import { randomBytes } from 'node:crypto'
import { Refusal } from '../../routes'
import { sample, type World } from '../../world'
import { brokenSignIn, linkedElsewhere, lockedAccount } from './refusals'
import { isLocked, registerUser, type SampleUser, userOf, users } from './users'

export const providers = { google: 'Google', x: 'X', apple: 'Apple' }
export type Provider = keyof typeof providers

export interface Person {
  id: string
  name: string
  email: string
}

export const people: Person[] = [
  { id: 'linh', name: 'Nguyễn Thùy Linh', email: 'linh@example.com' },
  { id: 'thuy', name: 'Trần Thùy Dương', email: 'thuy@example.net' },
  { id: 'marco', name: 'Marco Bianchi', email: 'marco@example.com' },
  { id: 'aarav', name: 'Aarav Shrestha', email: 'aarav@example.net' },
]

/** From "google linh" to the id of the user. */
const links = sample(
  () =>
    new Map([
      ['google linh', 1048271],
      ['x thuy', 1048277],
      ['apple marco', 1048278],
    ]),
)
/** What a provider has handed out, good for one exchange. */
const codes = sample(() => new Map<string, { provider: string; person: Person; redirectUri: string }>())

export function ownerOf(world: World, provider: Provider, person: Person): SampleUser | undefined {
  const id = links(world).get(`${provider} ${person.id}`)
  return userOf(world, id)
}

export function issueProviderCode(world: World, provider: Provider, person: Person, redirectUri: string): string {
  const code = randomBytes(16).toString('base64url')
  codes(world).set(code, { provider, person, redirectUri })
  return code
}

/** Google compares the return address with the one that its page was opened with. */
export function takeProviderCode(world: World, provider: string, code: string, redirectUri: unknown): Person {
  const issued = codes(world).get(code)
  codes(world).delete(code)
  if (issued?.provider !== provider || (provider === 'google' && issued.redirectUri !== redirectUri))
    throw new Refusal(brokenSignIn)
  return issued.person
}

/** X tells nobody's address. */
export function userOfPerson(world: World, provider: Provider, person: Person): { user: SampleUser; isNew: boolean } {
  const known = ownerOf(world, provider, person)
  if (isLocked(known)) throw new Refusal(lockedAccount)
  if (known) return { user: known, isNew: false }
  const taken = users(world).some(({ email }) => email === person.email)
  const user = registerUser(world, { nickname: person.name, email: provider === 'x' || taken ? '' : person.email })
  links(world).set(`${provider} ${person.id}`, user.id)
  return { user, isNew: true }
}

export function linkPerson(world: World, provider: Provider, person: Person, user: SampleUser): void {
  const owner = ownerOf(world, provider, person)
  if (owner && owner !== user) throw new Refusal(linkedElsewhere)
  links(world).set(`${provider} ${person.id}`, user.id)
}

export function linkedProviders(world: World, user: SampleUser): string[] {
  return [...links(world)].filter(([, id]) => id === user.id).map(([key]) => key.split(' ')[0])
}
