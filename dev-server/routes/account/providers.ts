// Sign-in with Google, X and Apple: our back-end's side of it, and the pages where the providers ask their users.

import { accountLinked } from '../../data/account/confirmations'
import {
  issueProviderCode,
  linkedProviders,
  linkPerson,
  ownerOf,
  type Person,
  type Provider,
  people,
  providers,
  takeProviderCode,
  userOfPerson,
} from '../../data/account/providers'
import { signInAnswer } from '../../data/account/sessions'
import { isLocked } from '../../data/account/users'
import { type Call, type Fields, Refusal, routes, Success, signedIn, signInFirst, text, unsigned } from '../../routes'
import { escaped, NARROW_PAGE, redirect, webPage } from '../../webPage'
import type { World } from '../../world'

const query = (fields: Fields) => new URLSearchParams(Object.entries(fields).map(([key, value]) => [key, text(value)]))
const sendBack = (address: string, fields: Fields) => redirect(`${address}?${query(fields)}`)

/** A provider sends its users to registered addresses only. */
const registered = /^(lanternbrookia:\/\/|https?:\/\/[^/]+\/(static\/pages\/user\/|api\/kobanest\/apple\/callback$))/

const style = `<style>
  ${NARROW_PAGE}
  a { display: block; padding: 12px 0; border-top: 1px solid #ddd; color: inherit; text-decoration: none }
  small { display: block; color: #666 }
</style>`

function askPage(world: World, provider: Provider, asked: Fields): Response {
  const state = (person: Person) => {
    const owner = ownerOf(world, provider, person)
    return owner ? `KOBANEST: ${owner.nickname}${isLocked(owner) ? ' (locked)' : ''}` : 'New to KOBANEST'
  }
  const link = (as: string, words: string) => `<a href="?${escaped(query({ ...asked, as }))}">${words}</a>`
  return webPage(
    `<title>${providers[provider]}</title>${style}<h1>${providers[provider]}</h1><p>Sign in to KOBANEST as</p>
    ${people.map((person) => link(person.id, `${person.name}<small>${state(person)}</small>`)).join('')}
    ${link('', 'Cancel')}`,
  )
}

/** Without `as` the page asks; with it, the user has answered. */
function ask(provider: Provider, { world, body }: Call): Response {
  const redirectUri = text(body.redirect_uri)
  const { state } = body
  if (!registered.test(redirectUri)) return new Response('redirect_uri is not registered', { status: 400 })
  if (body.as === undefined) return askPage(world, provider, body)
  const person = people.find(({ id }) => id === body.as)
  const code = person && issueProviderCode(world, provider, person, redirectUri)
  if (provider !== 'apple') return sendBack(redirectUri, code ? { code, state } : { error: 'access_denied', state })
  const answer = code
    ? { code, id_token: `id.${code}`, state, user: JSON.stringify({ name: person.name, email: person.email }) }
    : { error: 'user_cancelled_authorize', state }
  const fields = Object.entries(answer).map(([key, value]) => `<input name="${key}" value="${escaped(value)}">`)
  return webPage(
    `<form hidden method="post" action="${escaped(redirectUri)}">${fields.join('')}</form><script>document.forms[0].submit()</script>`,
  )
}

export default routes({
  'GET /providers/google': unsigned((call) => ask('google', call)),
  'GET /providers/x': unsigned((call) => ask('x', call)),
  'GET /providers/apple': unsigned((call) => ask('apple', call)),

  'POST /kobanest/apple/callback': unsigned(({ body, appOrigin }) =>
    sendBack(`${appOrigin}/static/pages/user/apple-auth.html`, body),
  ),

  'GET /kobanest/oauth/xAuthUrl': ({ body, origin }) => ({
    auth_url: `${origin}/api/providers/x?${query({ redirect_uri: body.redirect_uri, state: crypto.randomUUID() })}`,
  }),

  'POST /kobanest/user/third': ({ world, user, body }) => {
    const provider = text(body.platform) as Provider
    const person = takeProviderCode(world, provider, text(body.code || body.apple_code), body.redirect_uri)
    if (!body.bind) {
      const { user, isNew } = userOfPerson(world, provider, person)
      return signInAnswer(world, user, { isNew })
    }
    if (!user) throw new Refusal(signInFirst, { code: 401 })
    linkPerson(world, provider, person, user)
    return new Success(accountLinked)
  },

  'POST /kobanest/user/thirdBindings': signedIn(({ world, user }) => {
    const linked = linkedProviders(world, user)
    return Object.fromEntries(Object.keys(providers).map((provider) => [provider, Number(linked.includes(provider))]))
  }),
})
