import { computed, ref, shallowRef, toRef } from 'vue'
import type { Result } from '@/app/http/results'
import { buildAuthEntryUrl } from '@/app/links/returnRoute'
import { giftRequest } from '@/areas/campaign/api'
import {
  buildPointsGiftRoute,
  forgetGiftKey,
  normalizeGiftKey,
  rememberGiftKey,
  rememberGiftLoginReturn,
  restoreGiftKey,
} from '@/areas/campaign/pointsGift'
import { useAction } from '@/composables/useAction'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { useUnsentInput } from '@/composables/useUnsentInput'
import { openPage, reloadAs, usePage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import type { PointsGiftCampaign } from './giftCampaign'
import { type GiftTextKey, giftErrorKey } from './giftErrors'

/** Loads a gift, and claims it as soon as there are a key and a signed-in user. One request runs at a time. */
export function useGiftClaim(code: string, linkKey: unknown) {
  const page = usePage()
  const user = useUserStore()
  const action = useAction()
  const latest = useLatestRequest()
  const providedKey = normalizeGiftKey(linkKey) || restoreGiftKey(code)
  // A key holds for the next user, too.
  const entered = useUnsentInput({ key: providedKey }, { forAnybody: true })
  const password = toRef(entered, 'key')
  const campaign = shallowRef<PointsGiftCampaign>()
  /** The answer which said that this account holds the gift. */
  const claim = shallowRef<PointsGiftCampaign>()
  const error = ref<GiftTextKey>()
  /** From then on the field stays, also while the user corrects it. */
  const keyRefused = ref(password.value !== providedKey)
  const usesProvidedKey = computed(() => !!providedKey && !keyRefused.value)
  const busy = computed(() => action.busy())
  rememberGiftKey(code, providedKey)

  function fail(key: GiftTextKey): void {
    error.value = key
    if (key === 'invalidKey' || key === 'wrongKey') keyRefused.value = true
  }

  async function load(): Promise<void> {
    if (!code || busy.value) return
    error.value = undefined
    // What a reload has found in the field may be half a key.
    const isReload = !campaign.value && !page.restarts && password.value !== providedKey
    await action.run({
      call: () => giftRequest('info', { code }),
      done(answer) {
        campaign.value = answer
      },
      failed: (failure) => fail(giftErrorKey(failure)),
      unbidden: true,
    })
    if (campaign.value && password.value && !isReload) await redeem()
  }

  async function previewAndClaim(key: string): Promise<Result<PointsGiftCampaign>> {
    rememberGiftKey(code, key)
    const isStale = latest.start()
    const preview = await giftRequest('preview', { code, password: key })
    if (!preview.ok || isStale()) return preview
    if (preview.data.claimed) return { ...preview, data: { ...preview.data, alreadyClaimed: true, balance: undefined } }
    campaign.value = preview.data
    const mayClaim = preview.data.state === 'available' && user.isLoggedIn()
    return mayClaim ? giftRequest('claim', { code, password: key }) : preview
  }

  async function redeem(): Promise<void> {
    const key = normalizeGiftKey(password.value)
    if (!key) return fail('invalidKey')
    error.value = undefined
    await action.run({
      call: () => previewAndClaim(key),
      done(answer) {
        campaign.value = answer
        if (!answer.claimed) return
        claim.value = answer
        forgetGiftKey(code)
        // After a reload the page says again that the gift is claimed.
        const link = buildPointsGiftRoute(code, key)
        if (link) reloadAs(page, link)
        if (answer.balance !== undefined) user.setUserInfo({ ...user.$state, score: answer.balance })
      },
      async failed(failure) {
        fail(giftErrorKey(failure))
        const info = await giftRequest('info', { code })
        if (info.ok) campaign.value = info.data
      },
    })
  }

  /** A guest signs in first and comes back with the key. */
  async function submit(): Promise<void> {
    if (!code || busy.value) return
    if (user.isLoggedIn()) return redeem()
    error.value = undefined
    rememberGiftLoginReturn(code, password.value)
    openPage(buildAuthEntryUrl(buildPointsGiftRoute(code, password.value)))
  }

  return { password, campaign, claim, error, busy, usesProvidedKey, load, submit }
}
