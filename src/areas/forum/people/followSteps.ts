import type { Result } from '@/app/http/results'
import texts from '@/areas/forum/texts/homepage'
import type { ActionSteps } from '@/composables/useAction'
import { useText } from '@/i18n/useText'
import type { FollowState } from './forumPerson'

const t = useText(texts)

/** Follows somebody, or ends it: `action.run({ ...followSteps(() => toggleFollow(id, true)), done })`. */
export const followSteps = (call: () => Promise<Result<FollowState>>): ActionSteps<FollowState> => ({
  call,
  success: (state) => t(state === 'none' ? 'unfollowed' : 'followSuccess'),
  failure: t('followFailed'),
})
