import { EyeOff, FileText, Flag } from '@lucide/vue'
import { onScopeDispose, watch } from 'vue'
import { respondsWith } from '@/app/http/apiError'
import { type Failure, tellFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import { followPostReactions } from '@/areas/forum/posts/usePostReactions'
import type { VideoOpening } from '@/areas/forum/video/openNativeForumVideo'
import type { ShortVideoPost } from '@/areas/forum/video/shortVideo'
import { createShortVideoActions, type ShortVideoActions } from '@/areas/video/shortVideoActions'
import texts from '@/areas/video/texts/player'
import { type ActionSteps, useAction } from '@/composables/useAction'
import { useText } from '@/i18n/useText'
import { idOf } from '@/lib/fields'
import { showActionSheet } from '@/platform/dialogs'
import { openPage, usePage } from '@/platform/pages'
import { openSignIn, signInIsOpen } from '@/session/signIn'
import { useUserStore } from '@/stores/user'
import type { Player } from './usePlayer'

export type PostActions = ReturnType<typeof usePostActions>

const t = useText(texts)

/** The rail, the follow button and the menu: what the user does with the post of the current video. */
export function usePostActions(player: Player, onUpdate: VideoOpening['onUpdate']) {
  const page = usePage()
  const user = useUserStore()
  const action = useAction()
  const dispatchers = new Map<ShortVideoPost, ShortVideoActions>()

  function of(post: ShortVideoPost): ShortVideoActions {
    const actions =
      dispatchers.get(post) ?? createShortVideoActions(post, post === player.entryPost ? onUpdate : undefined)
    dispatchers.set(post, actions)
    return actions
  }

  /** Signing in closes all pages, so it leads to the post's own. */
  function askToSignIn(post: ShortVideoPost): void {
    if (signInIsOpen()) return
    void toast(t('login'))
    openSignIn(of(post).details())
  }

  function isSignedIn(post: ShortVideoPost): boolean {
    if (!user.isLoggedIn()) askToSignIn(post)
    return user.isLoggedIn()
  }

  function showError(post: ShortVideoPost, failure: Failure): void {
    if (!failure.told && respondsWith(401, failure.status ?? 0, failure.body)) askToSignIn(post)
    else tellFailure(failure, t('failed'))
  }

  const keyOf = (post: ShortVideoPost, name: string) => `${post.id}:${name}`
  /** One at a time for each post and name. */
  const run = <T>(post: ShortVideoPost, name: string, steps: ActionSteps<T>) =>
    action.run({ key: keyOf(post, name), failed: (failure) => showError(post, failure), ...steps })

  function interact(post: ShortVideoPost, name: 'like' | 'favorite' | 'follow' | 'authorState'): void {
    if (isSignedIn(post)) void run<unknown>(post, name, { call: () => of(post)[name]() })
  }

  const canFollow = ({ authorId }: ShortVideoPost) => !!authorId && authorId !== idOf(user.id)

  watch(
    player.current,
    () => {
      const { post } = player.list
      if (!post || !canFollow(post) || !user.isLoggedIn()) return
      const call = () => of(post).authorState({ unbidden: true })
      // Not by `run`, which tells a failure.
      void action.run({ key: keyOf(post, 'authorState'), call, unbidden: true })
    },
    { immediate: true },
  )
  // The post's own page may lie above the player for a while.
  onScopeDispose(followPostReactions(player.posts))

  async function share(post: ShortVideoPost): Promise<void> {
    if (player.list.overlay) return
    player.cover('share')
    await run(post, 'share', { call: of(post).share })
    player.list.overlay = undefined
  }

  async function openVideoMenu(post: ShortVideoPost): Promise<void> {
    if (player.list.overlay) return
    const { details, notInterested, report } = of(post)
    const dismiss = { call: notInterested, success: t('dismissed'), done: () => player.exclude(post.id) }
    const actions = [
      { name: t('details'), icon: FileText, choose: () => openPage(details()) },
      { name: t('notInterested'), icon: EyeOff, choose: () => run(post, 'notInterested', dismiss) },
      { name: t('report'), icon: Flag, choose: () => openPage(report()) },
    ]
    player.cover('menu')
    const chosen = await showActionSheet({ title: t('more'), actions })
    player.list.overlay = undefined
    if (page.isOpen()) void actions[chosen]?.choose()
  }

  return {
    of,
    run,
    isSignedIn,
    interact,
    canFollow,
    share,
    openVideoMenu,
    busy: (post: ShortVideoPost, name: string) => action.busy(keyOf(post, name)),
    /** Nobody knows yet whether the user follows the author. */
    awaitsFollowState: (post: ShortVideoPost) => !post.followReady && user.isLoggedIn(),
    followAuthor(post: ShortVideoPost): void {
      if (!post.followed) interact(post, post.followReady ? 'follow' : 'authorState')
    },
  }
}
