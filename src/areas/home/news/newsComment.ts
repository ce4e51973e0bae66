import { formatPageDate } from '@/app/pageDates'
import { firstOf, firstText, type Id, idOf, isRecord, listOf, numberOf, recordOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import type { NewsCommentAliases, WireNewsComment } from './wire'

interface CommentWords {
  /** Empty for somebody without a name. */
  userName: string
  time: string
  text: string
}

export interface NewsCommentRow extends CommentWords {
  /** Empty where the server names none: such a comment can't be answered or reported. */
  id: Id
  floor: string
  /** 0 for a comment on the article itself. */
  replyCommentId: number
  quote?: CommentWords
}

const fieldsOf = wireOf<WireNewsComment & NewsCommentAliases>

function readWords(item: unknown): CommentWords {
  const row = fieldsOf(item)
  const user = recordOf(row.user)
  return {
    // Never the account's name or phone number: whoever has no nickname stays nameless.
    userName: firstText(user.nickname, user.user_name, user.name, row.user_name, row.nickname, row.name),
    time:
      firstText(row.createtime_text, row.create_time_text, row.addtime_text) ||
      formatPageDate(firstOf(row.createtime, row.create_time, row.addtime), true),
    text: firstText(row.content, row.comment, row.message, row.body, row.text),
  }
}

export function readNewsComment(item: unknown, position: number): NewsCommentRow {
  const row = fieldsOf(item)
  const replyCommentId = numberOf(idOf(row.reply_comment_id, row.parent_id, row.pid))
  const quoted = [row.reply_comment, row.replyComment, row.parent_comment].find(isRecord)
  return {
    ...readWords(item),
    id: idOf(row.id, row.comment_id),
    floor: firstText(row.floor, row.floor_num, position + 1),
    replyCommentId,
    quote: replyCommentId && quoted ? readWords(quoted) : undefined,
  }
}

export const readNewsComments = (rows: unknown): NewsCommentRow[] => listOf(rows).map(readNewsComment)

/** Replies stay one level deep: one to a reply goes to the comment that that answers. 0 where none is possible. */
export const replyTargetOf = ({ id, replyCommentId }: NewsCommentRow): number =>
  id ? replyCommentId || numberOf(id) : 0
