import { useCommentAnchors } from '@/areas/forum/comments/useCommentAnchors'
import { type ComposerRules, useCommentComposer } from '@/areas/forum/comments/useCommentComposer'
import { useComments } from '@/areas/forum/comments/useComments'
import { useBestAnswer } from '@/areas/forum/manage/useBestAnswer'
import { useModeration } from '@/areas/forum/manage/useModeration'
import { usePostSheet } from '@/areas/forum/manage/usePostSheet'
import { useForumVideoPost } from '@/areas/forum/video/useForumVideoPost'
import { type Id, idOf } from '@/lib/fields'
import type { PageLink } from '@/lib/pageLink'
import { currentDialog } from '@/platform/dialogs'
import { usePage } from '@/platform/pages'
import type { ForumPostDetails } from './postDetails'
import { usePostBack, type WaysBack } from './usePostBack'
import { usePostDetails } from './usePostDetails'
import { usePostShare } from './usePostShare'

/** What a post's page decides for itself. */
interface PostScreenRules {
  routes: WaysBack & { post(id: Id): PageLink; board(id: Id): PageLink }
  composer?: ComposerRules
  /** Floors are only what the server sends: none is counted, `>>3` is plain text, and a jump lights nothing up. */
  plainFloors?: boolean
  /** Takes out of a loaded post what the page knows nothing of. */
  narrow?: (post: ForumPostDetails) => ForumPostDetails
}

/** All that happens on the page of the post that the query names. `PostScreen` and `PostArticle` draw it. */
export function usePostScreen({ routes, plainFloors = false, ...rules }: PostScreenRules) {
  const { query } = usePage()
  const details = usePostDetails(idOf(query.id, query.post_id), rules.narrow)
  const comments = useComments(details, { countFloors: !plainFloors })
  const anchors = useCommentAnchors(details, comments)
  const composer = useCommentComposer(details, comments, anchors, rules.composer)
  const goBack = usePostBack(routes)
  const share = usePostShare(details)
  const moderation = useModeration(details)
  return {
    routes,
    plainFloors,
    details,
    comments,
    anchors,
    composer,
    goBack,
    share,
    moderation,
    sheet: usePostSheet(details, comments, goBack),
    bestAnswer: useBestAnswer(details, comments),
    video: useForumVideoPost(details, comments.reload),
    isOccluded: () =>
      composer.showCommentPanel || share.showShareDialog || !!moderation.activeModal || !!currentDialog(),
  }
}

export type PostScreenState = ReturnType<typeof usePostScreen>
