// Linking a Google, X or Apple account to the signed-in user, for the security page: it shows what is linked, this does it.

import { shallowRef } from 'vue'
import { whileLoading } from '@/app/dialogs'
import { isOk } from '@/app/http/apiError'
import { post } from '@/app/http/request'
import type { Result } from '@/app/http/results'
import { toast } from '@/app/toast'
import texts from '@/areas/account/texts/linking'
import { useText } from '@/i18n/useText'
import { firstText, isRecord } from '@/lib/fields'
import { onPageLoad, usePage } from '@/platform/pages'
import type { Provider } from '@/stores/accounts/linkedAccounts'
import { storedClientId } from '@/stores/chat'
import { useUserStore } from '@/stores/user'
import { hasDeclined, linkingFields, PROVIDER_NAMES, type ProviderAnswer } from './answer'
import { type Arrival, takeArrival } from './arrival'
import { askProvider } from './askProvider'
import { tellProblem } from './tellProblem'

interface LinkedAccounts {
  isLinked: (provider: Provider) => boolean
  /** The server has linked an account of this provider. */
  linked: (provider: Provider) => void
}

const t = useText(texts)
const labelled = (provider: Provider) => ({ provider: PROVIDER_NAMES[provider] })

/**
 * Linking ends in exchange by two roads. Where the answer comes at once, linkProvider passes it on
 * itself. Where the user leaves for a web page, the answer returns with a later page load, and
 * finish first checks it against the stored attempt.
 */
export function useProviderLinking({ isLinked, linked }: LinkedAccounts) {
  const { path } = usePage()
  const user = useUserStore()
  /** The provider of the linking under way; while there is one, no other can start. */
  const linking = shallowRef<Provider>()

  async function linkProvider(provider: Provider): Promise<void> {
    if (linking.value) return
    if (isLinked(provider)) return tellProblem(t('alreadyBound', labelled(provider)))
    linking.value = provider
    // Taken before the wait, for the comparison below. It also goes into the attempt, so that
    // finish can make the same check after the page has been loaded anew.
    const userId = user.id
    // The outcome "away" has no branch below: there is nothing to tell yet, and the lock is simply
    // released.
    const outcome = await askProvider(provider, { page: path, userId })
    // It may take minutes, in which a session can end.
    if (userId !== user.id) tellProblem(t('bindFailedRetry', labelled(provider)))
    else if (outcome.is === 'answered') await exchange(outcome.answer, '')
    else if (outcome.is === 'signedIn') {
      // X had no address to open and answered with data instead. A missing code becomes an empty
      // string, which exchange reports. The empty return address does no harm, since it is passed
      // on for Google alone.
      const { code, state } = outcome.data
      await exchange({ provider, code: String(code ?? ''), state: String(state ?? '') }, '')
    } else if (outcome.is === 'cancelled') tellProblem(t('bindCanceled', labelled(provider)))
    else if (outcome.is === 'failed') tellProblem(outcome.message || t('openAuthFailed', labelled(provider)))
    linking.value = undefined
  }

  async function finish({ answer, attempt }: Arrival): Promise<void> {
    const { provider, error, errorDescription } = answer
    // A refusal is told without looking at the attempt, because it leads to no request.
    if (error) {
      const outcome = hasDeclined(answer) ? 'bindCanceled' : 'bindFailedWithReason'
      // The provider's own description wins. Without one, access_denied from Google reads as
      // cancelled, and another error is shown as the reason.
      return tellProblem(errorDescription || t(outcome, { ...labelled(provider), reason: error }))
    }
    // Another user may have signed in since.
    if (!attempt || attempt.userId !== user.id) return tellProblem(t('bindFailedRetry', labelled(provider)))
    linking.value = provider
    // Google gets the return address stored with the attempt, not one worked out again from
    // settings that may have changed since.
    await exchange(answer, attempt.redirectUri)
    linking.value = undefined
  }

  async function exchange(answer: ProviderAnswer, redirectUri: string): Promise<void> {
    const { code, idToken, native } = answer
    // A native result is enough by itself, because linkingFields sends it whole as loginData.
    if (!code && !idToken && !native) return tellProblem(t('authCodeMissing', labelled(answer.provider)))
    const request = post('/kobanest/user/third', linkingFields(answer, redirectUri, storedClientId.read()))
    const result = await whileLoading(t('bindingLoading', labelled(answer.provider)), request)
    if (succeeded(result)) {
      linked(answer.provider)
      void toast(messageOf(result) || t('bindSuccess', labelled(answer.provider)), { icon: 'success' })
    } else if (!result.ok && !result.told) tellProblem(messageOf(result) || t('bindFailed', labelled(answer.provider)))
  }

  // The security page is one that routeProviderAnswer leaves an answer to while it is still being
  // drawn, so it has to ask here. Taking the arrival also clears it, so a later load does not send
  // it twice.
  onPageLoad(() => {
    const arrival = takeArrival()
    if (arrival) void finish(arrival)
  })

  return { linking, linkProvider }
}

/** Some responses nest a second envelope in `data`. */
const levels = ({ body }: Result<unknown>) => [body, body?.data].filter(isRecord)
/**
 * The outer envelope's message is offered before the nested one.
 */
const messageOf = (result: Result<unknown>) => firstText(...levels(result).map(({ msg }) => msg))

/**
 * A result that is ok, or whose failure is already told, is final. Otherwise the body may still
 * show success at either level: { data: { success: true } } counts as linked even though the
 * request was judged a failure.
 */
function succeeded(result: Result<unknown>): boolean {
  if (result.ok || result.told) return result.ok
  return levels(result).some(({ code, success, userinfo }) => isOk(code) || success === true || !!userinfo)
}
