import { computed, ref } from 'vue'
import { onLostAnswer } from '@/composables/lostAnswers'
import { usePage } from '@/platform/pages'
import { fetchInviteStatus } from './api'
import {
  defaultInviteStatus,
  type InviteStatus,
  inviteWindow,
  isBindBlocked,
  normalizeInviteCode,
  shouldClearPendingInvite,
} from './invite'
import { readInviteCode, storedPendingInvite } from './stored'

/** The invite code that the page was opened with or that a link has brought along, and what it is worth to this user. */
export function useInviteCode() {
  const { query } = usePage()
  const status = ref<InviteStatus>(defaultInviteStatus())

  async function load(): Promise<void> {
    const result = await fetchInviteStatus()
    if (!result.ok) return
    status.value = result.data
    if (shouldClearPendingInvite(status.value)) storedPendingInvite.remove()
  }

  onLostAnswer(async () => {
    const { bound } = status.value
    await load()
    return status.value.bound !== bound
  })

  return {
    initial: query.invite_code ? normalizeInviteCode(query.invite_code) : readInviteCode(),
    status,
    blocked: computed(() => isBindBlocked(status.value)),
    bindWindow: computed(() => inviteWindow(status.value)),
    load,
  }
}
