import { blockSteps } from '@/areas/forum/blocking/blockSteps'
import type { toggleFollow } from '@/areas/forum/people/api'
import { followSteps } from '@/areas/forum/people/followSteps'
import type { ForumProfile } from '@/areas/forum/people/forumPerson'
import texts from '@/areas/forum/texts/homepage'
import { useAction } from '@/composables/useAction'
import { usePageTimer } from '@/composables/usePageTimer'
import type { RemoteRecord } from '@/composables/useRecord'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import { usePage } from '@/platform/pages'
import { ensureLoggedIn } from '@/session/signIn'

const t = useText(texts)

/** What the reader does about the owner of a homepage. The page of somebody who was just blocked closes. */
export function useFollowAndBlock(
  userId: Id,
  owner: Pick<RemoteRecord<ForumProfile>, 'update'>,
  setFollow: typeof toggleFollow,
) {
  const page = usePage()
  const action = useAction()
  const timer = usePageTimer()

  function follow({ isFollow, fansCount }: ForumProfile): void {
    if (!ensureLoggedIn()) return
    void action.run({
      ...followSteps(() => setFollow(userId, !isFollow)),
      key: 'follow',
      confirm: isFollow ? { title: t('unfollowAuthor'), confirm: t('unfollow') } : undefined,
      done(state) {
        const follows = state !== 'none'
        owner.update({ isFollow: follows, fansCount: Math.max(0, fansCount + Number(follows) - Number(isFollow)) })
      },
    })
  }

  function block({ isBlockedByMe }: ForumProfile, name: string): void {
    if (!ensureLoggedIn()) return
    void action.run({
      ...blockSteps(userId, name, isBlockedByMe),
      done(blocked) {
        owner.update({ isBlockedByMe: blocked, ...(blocked && { isFollow: false }) })
        if (blocked) timer.after(350, page.close)
      },
    })
  }

  return { follow, block, busy: action.busy }
}
