// The owner of a homepage, how the reader stands to them, and what both can do about it.
import { computed, reactive, ref, shallowRef } from 'vue'
import { ask } from '@/app/dialogs'
import { tellFailure } from '@/app/http/request'
import { goBack } from '@/app/navigation'
import { toast } from '@/app/toast'
import { fetchForumRecord, fetchProfile, toggleFollow } from '@/areas/forum/people/api'
import { emptyProfile, fillProfile, readStanding } from '@/areas/forum/people/forumPerson'
import texts from '@/areas/forum/texts/homepage'
import postTexts from '@/areas/forum/texts/post'
import { requestToggleBlock } from '@/areas/user/api'
import { useText } from '@/i18n/useText'
import { onAppEvent } from '@/platform/events'
import { onPageLoad, onPageShow, topPage, usePage } from '@/platform/pages'
import { ensureLoggedIn } from '@/session/signIn'
import { useUserStore } from '@/stores/user'
import { useViewer } from './useViewer'

/** `onStart` runs whenever the page begins anew: at first, and for another reader. */
export function useHomepage(onStart: () => void) {
  const t = useText(texts)
  const tp = useText(postTexts)
  const user = useUserStore()
  const visit = usePage()
  const userId = ref(visit.query.user_id ?? '')
  const profile = shallowRef(emptyProfile())
  const standing = shallowRef(readStanding(undefined))
  const state = ref<'loading' | 'ready' | 'failed'>('loading')
  /** Why there is nothing to see, in the server's words. */
  const problem = ref('')
  const following = ref(false)
  const blocking = ref(false)
  const { viewerId, isSelf, viewerChanged, holdViewer } = useViewer(() => userId.value, start)
  const name = computed(() => profile.value.nickname || tp('fallbackUser'))

  async function loadProfile(): Promise<boolean> {
    const current = holdViewer()
    const answer = await fetchProfile(userId.value)
    if (!current()) return false
    // Only the standing says who is a dealer.
    if (answer.ok) profile.value = { ...answer.data, isDealer: profile.value.isDealer || answer.data.isDealer }
    else {
      problem.value = answer.message
      tellFailure(answer, t('loadFailedRetry'))
    }
    return answer.ok
  }

  async function start(): Promise<void> {
    userId.value ||= String(user.id || '')
    profile.value = emptyProfile()
    standing.value = readStanding(undefined)
    problem.value = ''
    following.value = false
    blocking.value = false
    state.value = userId.value ? 'loading' : 'failed'
    if (!userId.value) return void toast(t('loadFailedRetry'), { icon: 'error' })
    onStart()
    const current = holdViewer()
    const [known, record] = await Promise.all([loadProfile(), fetchForumRecord(userId.value)])
    if (!current()) return
    const found = record.ok && !!record.data
    if (found) {
      standing.value = readStanding(record.data)
      profile.value = fillProfile(profile.value, record.data)
    }
    state.value = known || found ? 'ready' : 'failed'
  }

  const mayAct = () => ensureLoggedIn() && !viewerChanged() && !!viewerId.value

  async function follow(): Promise<void> {
    if (!mayAct() || following.value) return
    const { isFollow, fansCount } = profile.value
    const current = holdViewer()
    if (isFollow && !(await ask({ title: t('unfollowAuthor'), confirm: t('unfollow') }))) return
    if (!current() || following.value) return
    following.value = true
    const answer = await toggleFollow(userId.value, !isFollow)
    if (!current()) return
    following.value = false
    if (!answer.ok) return tellFailure(answer, t('followFailed'))
    const change = Number(answer.data) - Number(isFollow)
    profile.value = { ...profile.value, isFollow: answer.data, fansCount: Math.max(0, fansCount + change) }
    void toast(t(answer.data ? 'followSuccess' : 'unfollowed'), { icon: 'success' })
  }

  async function block(): Promise<void> {
    if (!mayAct() || blocking.value) return
    const { isBlockedByMe: blocked } = profile.value
    const current = holdViewer()
    const sure = await ask({
      title: t(blocked ? 'unblockConfirmTitle' : 'blockConfirmTitle'),
      text: t(blocked ? 'unblockConfirmContent' : 'blockConfirmContent', { name: name.value }),
      confirm: t(blocked ? 'unblockUser' : 'blockUser'),
      danger: !blocked,
    })
    if (!sure || !current() || blocking.value) return
    blocking.value = true
    const answer = await requestToggleBlock(userId.value, blocked)
    if (!current()) return
    blocking.value = false
    if (!answer.ok) return tellFailure(answer, t(blocked ? 'unblockFailed' : 'blockFailed'))
    profile.value = { ...profile.value, isBlockedByMe: answer.data, isFollow: profile.value.isFollow && !answer.data }
    void toast(t(answer.data ? 'blockSuccess' : 'unblockSuccess'), { icon: 'success' })
    if (answer.data) setTimeout(leave, 350, current)
  }

  /** Unless the reader has gone somewhere else meanwhile. */
  function leave(current: () => boolean): void {
    if (current() && topPage() === visit) goBack()
  }

  /** A guest has no homepage before signing in. */
  function retry(): void {
    if (userId.value || ensureLoggedIn()) void start()
  }

  onPageLoad(start)
  onPageShow((first) => {
    if (!viewerChanged() && !first && userId.value) void loadProfile()
  })
  onAppEvent('kobanest:user-profile-updated', ({ userinfo }) => {
    if (isSelf.value && String(userinfo?.id) === userId.value) void loadProfile()
  })

  return reactive({
    userId,
    isSelf,
    name,
    profile,
    standing,
    state,
    problem,
    following,
    blocking,
    viewerChanged,
    retry,
    follow,
    block,
  })
}

export type Homepage = ReturnType<typeof useHomepage>
