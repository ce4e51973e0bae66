// What the user's tab loads, and when. The page is remounted for another user, and keeps what it shows after a failure.

import { onScopeDispose } from 'vue'
import { isRefusal } from '@/app/http/results'
import { fetchInviteStatus } from '@/areas/account/api'
import { defaultInviteStatus, type InviteStatus } from '@/areas/account/invite'
import { useMerchantConsoleEntry } from '@/areas/mall/merchantConsole/useMerchantConsoleEntry'
import { onLostAnswer } from '@/composables/lostAnswers'
import { type RemoteRecord, useRecord } from '@/composables/useRecord'
import { isYounger, pause } from '@/lib/time'
import { onAppEvent } from '@/platform/events'
import { onAnyPageShow, onPageShow, onPullDownRefresh } from '@/platform/pages'
import { refreshUser } from '@/session/refreshUser'
import { useChatStore } from '@/stores/chat'
import { clearNoticeUnreadInStore } from '@/stores/notices/unreadCounters'
import { useUserStore } from '@/stores/user'
import { fetchForumStats, fetchMyPageAdverts } from './api'
import { type ForumUserStats, NO_FORUM_STATS } from './forumUserStats'

const refreshThrottleMs = 30_000
/** The pull-down mark waits no longer than this for the responses. */
const PULL_DOWN_WAIT = 900

/** By user. The invitation's rows come and go with it, and would move what lies below at each visit. */
const lastInvites = new Map<number, InviteStatus>()

export function useUserCentre() {
  const user = useUserStore()
  const signedIn = user.isLoggedIn()
  const onDemand = { immediate: false, quiet: true }

  const adverts = useRecord(fetchMyPageAdverts)
  const stats: RemoteRecord<ForumUserStats> = useRecord(() => fetchForumStats(user.id, stats.data), {
    ...onDemand,
    initial: NO_FORUM_STATS,
  })
  const invite = useRecord(
    async () => {
      const result = await fetchInviteStatus()
      if (result.ok) lastInvites.set(user.id, result.data)
      return result
    },
    { ...onDemand, initial: lastInvites.get(user.id) ?? defaultInviteStatus() },
  )

  const { merchantConsoleVisible, refreshMerchantConsoleVisibility } = useMerchantConsoleEntry()

  let lastRefreshAt = 0
  async function refreshUserInfo(force: boolean): Promise<void> {
    if (!force && isYounger(lastRefreshAt, refreshThrottleMs)) return
    lastRefreshAt = Date.now()
    await refreshUser()
  }

  async function refresh(force: boolean): Promise<unknown> {
    if (!signedIn) return clearNoticeUnreadInStore()
    return Promise.all([
      refreshUserInfo(force),
      useChatStore().refreshNoticeUnreadCounts(),
      refreshMerchantConsoleVisibility(),
      stats.load(),
      invite.load(),
    ])
  }

  onPageShow(refresh)
  // The tap may have earned points. Numbers count for no news.
  onLostAnswer(async () => {
    const result = signedIn && (await refreshUser({ quiet: true }))
    return !result || result.ok || isRefusal(result) ? false : undefined
  })
  // Orders take and return points, so the record is asked for on the way back from one, however soon that is.
  const stopWatching = onAnyPageShow(({ path }) => {
    if (path.includes('/order/')) lastRefreshAt = 0
  })
  onScopeDispose(stopWatching)
  onPullDownRefresh(() => Promise.race([refresh(true), pause(PULL_DOWN_WAIT)]))
  onAppEvent('kobanest:user-profile-updated', () => signedIn && Promise.all([refreshUserInfo(true), stats.load()]))

  return { signedIn, adverts, stats, invite, merchantConsoleVisible }
}
