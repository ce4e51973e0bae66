import { Ban, Flag, Trash2 } from '@lucide/vue'
import { computed, toRef, watch } from 'vue'
import { removeComment } from '@/areas/forum/comments/forumComment'
import type { ShortVideoPost } from '@/areas/forum/video/shortVideo'
import type { ShortVideoComment } from '@/areas/video/shortVideoComment'
import texts from '@/areas/video/texts/player'
import { usePagedList } from '@/composables/usePagedList'
import { unsentPart, useUnsentInput } from '@/composables/useUnsentInput'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import { isolated } from '@/lib/isolated'
import { movedCount } from '@/lib/movedCount'
import { postLink } from '@/links/forum'
import { showActionSheet } from '@/platform/dialogs'
import { openPage, usePage } from '@/platform/pages'
import type { PostActions } from './usePostActions'

export type VideoComments = ReturnType<typeof useVideoComments>

const t = useText(texts)

export const authorOf = (comment: ShortVideoComment): string => comment.username || t('user')

/** "Reply to #3 · @Ann" */
export const replyTitle = (floor: number, name: string): string =>
  `${floor > 0 ? t('replyFloor', { count: String(floor) }) : t('reply')} · @${isolated(name) || t('user')}`

/** The comments of the current post, and what the user is writing. They outlast the sheet, but not the post. */
export function useVideoComments(currentPost: () => ShortVideoPost, actions: PostActions) {
  const page = usePage()
  const empty = (postId: Id) => ({
    postId,
    text: '',
    /** Undefined until it is typed. */
    alias: undefined as string | undefined,
    reply: undefined as ShortVideoComment | undefined,
  })
  const unsent = useUnsentInput(empty(currentPost().id))
  const draft = toRef(unsent, 'text')
  const alias = computed({
    get: () => unsent.alias ?? currentPost().ownAlias,
    set: (typed) => {
      unsent.alias = typed
    },
  })
  const reply = toRef(unsent, 'reply')
  /** Authors who were blocked under this post. The server may go on listing their comments. */
  const hiddenAuthors = new Set<Id>()
  const isShown = ({ authorId }: ShortVideoComment) => !hiddenAuthors.has(authorId)

  const list = usePagedList<ShortVideoComment>(async (number) => {
    const result = await actions.of(currentPost()).comments(number)
    if (!result.ok) return result
    return { ...result, data: { ...result.data, rows: result.data.rows.filter(isShown) } }
  })

  function beginComment({ id }: ShortVideoPost): void {
    if (unsent.postId !== id) Object.assign(unsent, empty(id))
  }
  beginComment(currentPost())
  watch(currentPost, (post) => {
    list.clear()
    hiddenAuthors.clear()
    beginComment(post)
  })

  /** What was done under another post is none of this list's business. */
  const changeList = (post: ShortVideoPost, change: () => void) => post === currentPost() && change()

  function likeComment(comment: ShortVideoComment): void {
    const post = currentPost()
    if (!actions.isSignedIn(post)) return
    void actions.run(post, `like:${comment.id}`, {
      call: () => actions.of(post)['comment:like'](comment),
      done(liked = !comment.liked) {
        const row = list.rows.find(({ id }) => id === comment.id)
        if (!row) return
        list.update(row.id, { liked, likes: movedCount(row.likes, row.liked, liked) })
      },
    })
  }

  function deleteComment(post: ShortVideoPost, comment: ShortVideoComment): void {
    void actions.run(post, `delete:${comment.id}`, {
      confirm: {
        title: t('delete'),
        text: t('deleteConfirm'),
        confirm: t('delete'),
        cancel: t('cancel'),
        danger: true,
      },
      call: () => actions.of(post)['comment:delete'](comment),
      success: t('deleted'),
      done: () =>
        changeList(post, () => {
          removeComment(list, comment.id)
          if ([reply.value?.id, String(reply.value?.replyCommentId)].includes(comment.id)) reply.value = undefined
        }),
    })
  }

  function blockAuthor(post: ShortVideoPost, comment: ShortVideoComment): void {
    if (!actions.isSignedIn(post)) return
    const verb = comment.isBlockedByMe ? 'unblock' : 'block'
    const text = t(`${verb}Confirm`, { name: authorOf(comment) })
    const isTheirs = (other?: ShortVideoComment) => other?.authorId === comment.authorId
    void actions.run(post, `block:${comment.id}`, {
      confirm: { title: t(verb), text, confirm: t(verb), cancel: t('cancel'), danger: !comment.isBlockedByMe },
      call: () => actions.of(post)['comment:block'](comment),
      success: (blocked) => t(blocked ? 'blocked' : 'unblocked'),
      done: (blocked) =>
        changeList(post, () => {
          if (blocked) hiddenAuthors.add(comment.authorId)
          for (const { id } of list.rows.filter(isTheirs))
            if (blocked) list.remove(id)
            else list.update(id, { isBlockedByMe: false })
          if (isTheirs(reply.value)) reply.value = undefined
        }),
    })
  }

  async function openCommentActions(comment: ShortVideoComment): Promise<void> {
    const post = currentPost()
    const report = () => actions.isSignedIn(post) && openPage(actions.of(post)['comment:report'](comment))
    const blockName = t(comment.isBlockedByMe ? 'unblock' : 'block')
    const entries = [
      comment.canDelete && { name: t('delete'), icon: Trash2, danger: true, choose: deleteComment },
      comment.canBlock && { name: blockName, icon: Ban, choose: blockAuthor },
      { name: t('report'), icon: Flag, choose: report },
    ].filter((entry) => !!entry)
    const chosen = await showActionSheet({ title: t('more'), actions: entries })
    if (page.isOpen()) entries[chosen]?.choose(post, comment)
  }

  /** True when the comment is out, and nothing else is left in the field. */
  async function sendComment(): Promise<boolean> {
    const post = currentPost()
    const [typed, replyTo, name] = [draft.value, reply.value, alias.value]
    const content = typed.trim()
    if (!content || post.locked || list.state === 'loading' || !actions.isSignedIn(post)) return false
    const sent = await actions.run(post, 'comment', {
      call: () => actions.of(post).comment({ content, replyTo, alias: name }),
      done: () =>
        changeList(post, () => {
          void list.restart()
          draft.value = unsentPart(draft.value, typed)
          if (reply.value === replyTo) reply.value = undefined
        }),
    })
    return sent && !draft.value
  }

  return {
    list,
    draft,
    alias,
    reply,
    likeComment,
    openCommentActions,
    sendComment,
    busy: (name: string) => actions.busy(currentPost(), name),
    openCommentProfile(comment: ShortVideoComment): void {
      if (comment.authorId) openPage(actions.of(currentPost())['comment:profile'](comment))
    },
    /** For a comment that isn't among the loaded ones. */
    openInPost: (commentId: string) => openPage(postLink(currentPost().id, { commentId })),
  }
}
