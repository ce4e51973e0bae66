/*
 * Lets a reader with the right to do so pick one comment as the best answer, which also resolves
 * the post. The request goes through `usePostAction`, which gets the question, the call, the
 * change to the post and the texts; the comment list is then told which comment won.
 */
import type { ForumComment } from '@/areas/forum/comments/forumComment'
import type { Comments } from '@/areas/forum/comments/useComments'
import { usePostAction } from '@/areas/forum/details/usePostAction'
import type { PostDetails } from '@/areas/forum/details/usePostDetails'
import commentTexts from '@/areas/forum/texts/comments'
import postTexts from '@/areas/forum/texts/post'
import texts from '@/areas/forum/texts/postManage'
import { useText } from '@/i18n/useText'
import { chooseBestAnswer } from './api'

const t = useText(texts)
const tComment = useText(commentTexts)
const tPost = useText(postTexts)

/** Resolves a request for help by choosing one of its comments. */
export function useBestAnswer(details: PostDetails, comments: Comments) {
  const action = usePostAction(details)

  // `Number(id) > 0` also rejects an id that isn't numeric, because NaN compares as false.
  const canSetBestAnswer = ({ id, isBestAnswer }: ForumComment): boolean =>
    !!details.rights.canMarkMutualResolved && Number(id) > 0 && !isBestAnswer

  const setBestAnswer = ({ id, username }: ForumComment) =>
    action.run({
      confirm: {
        title: t('bestAnswerConfirmTitle'),
        text: t('bestAnswerConfirmContent', { name: username || tPost('fallbackUser') }),
        confirm: tComment('setBestAnswer'),
      },
      call: () => chooseBestAnswer(details.id, id),
      changes: { bizStatus: 'resolved' },
      success: t('bestAnswerSuccess'),
      failure: t('bestAnswerFailed'),
      // The post's own change doesn't touch the comments, so the mark is set there separately.
      done: () => comments.markBestAnswer(id),
    })

  return { canSetBestAnswer, setBestAnswer }
}
