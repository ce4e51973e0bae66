// Sign-in with Google, X or Apple, for the sign-in page: the way to the provider, and the answer that opens the page again.

import { shallowRef } from 'vue'
import { whileLoading } from '@/app/dialogs'
import { normalizeAuthReturnRoute } from '@/app/links/returnRoute'
import { completeSignIn } from '@/areas/account/completeSignIn'
import authTexts from '@/areas/account/texts/auth'
import texts from '@/areas/account/texts/providers'
import { useText } from '@/i18n/useText'
import { providerSignInLink } from '@/links/account'
import { onPageLoad } from '@/platform/pages'
import type { Provider } from '@/stores/accounts/linkedAccounts'
import { hasDeclined, PROVIDER_NAMES, type ProviderAnswer } from './answer'
import { exchangeProviderAnswer } from './api'
import { type Arrival, takeArrival } from './arrival'
import { askProvider } from './askProvider'
import { tellProblem } from './tellProblem'

const t = useText(texts)
const tAuth = useText(authTexts)

/** `returnTo` gives the route that the user wanted to go to. */
export function useProviderSignIn(returnTo: () => string) {
  /** The provider of the sign-in under way. */
  const pending = shallowRef<Provider>()

  async function startProviderSignIn(provider: Provider): Promise<void> {
    if (pending.value) return
    pending.value = provider
    const page = providerSignInLink(provider, normalizeAuthReturnRoute(returnTo()))
    const outcome = await askProvider(provider, { page })
    if (outcome.is === 'answered') await exchange(outcome.answer, '')
    else if (outcome.is === 'signedIn') complete(provider, outcome.data)
    else if (outcome.is === 'failed') tellProblem(outcome.message || t('appleFailed'))
    pending.value = undefined
  }

  async function finish({ answer, attempt }: Arrival): Promise<void> {
    const { provider, error, errorDescription, code, idToken } = answer
    if (error) {
      const outcome = hasDeclined(answer) ? 'declined' : 'refused'
      return tellProblem(errorDescription || t(outcome, { provider: PROVIDER_NAMES[provider], reason: error }))
    }
    // An answer to a linking is not one to a sign-in.
    if (!attempt || attempt.userId || !(code || idToken))
      return tellProblem(t(provider === 'apple' ? 'appleFailed' : 'noCode'))
    pending.value = provider
    await exchange(answer, attempt.redirectUri)
    pending.value = undefined
  }

  async function exchange(answer: ProviderAnswer, redirectUri: string): Promise<void> {
    const result = await whileLoading(tAuth('loggingIn'), exchangeProviderAnswer(answer, redirectUri))
    if (result.ok) complete(answer.provider, result.data)
    else tellProblem(result.message)
  }

  const complete = (loginType: Provider, data: Record<string, unknown>) =>
    completeSignIn(data, { loginType, returnTo: returnTo() })

  onPageLoad(({ code }) => {
    const arrival = takeArrival()
    if (arrival) void finish(arrival)
    // A sign-in that was begun on another web site of ours
    else if (code) tellProblem(t('noCode'))
  })

  return { pending, startProviderSignIn }
}
