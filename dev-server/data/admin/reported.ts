// What a report is about: a post, a comment under a post or a news article, or a user.

import type { World } from '../../world'
import { userOf } from '../account/users'
import type { Board } from '../forum/boards'
import { comments, removeComment, removePostWithComments } from '../forum/comments'
import { postOf } from '../forum/posts'
import { newsComments } from '../home/newsComments'
import { picturesOf } from './rows'

export interface Reported {
  authorId: number
  /** None for a user and for a news comment. */
  board?: Board
  postId?: number
  title?: string
  content: string
  images?: string[]
  /** Absent for a user, and for what has gone. */
  remove?(): void
}

/** As it stands now; undefined once it has gone. */
export function findReported(world: World, type: string, id: number): Reported | undefined {
  if (type === 'comment') return findComment(world, id) ?? findNewsComment(world, id)
  if (type === 'user') {
    const user = userOf(world, id)
    return user && { authorId: id, title: user.nickname, content: user.bio || user.nickname }
  }
  const post = postOf(world, id)
  if (!post) return undefined
  const { userId, board, title, content } = post
  const remove = () => removePostWithComments(world, post)
  return {
    authorId: userId,
    board,
    postId: id,
    title,
    content: content.slice(0, 140),
    images: picturesOf(post),
    remove,
  }
}

function findComment(world: World, id: number): Reported | undefined {
  const comment = comments(world).find((one) => one.id === id)
  if (!comment) return undefined
  const { userId, postId, content, images } = comment
  const remove = () => removeComment(world, comment)
  return { authorId: userId, board: postOf(world, postId)?.board, postId, content, images, remove }
}

function findNewsComment(world: World, id: number): Reported | undefined {
  const all = newsComments(world)
  const comment = all.find((one) => one.id === id)
  return (
    comment && { authorId: comment.userId, content: comment.content, remove: () => all.splice(all.indexOf(comment), 1) }
  )
}

/** What a report keeps, so that it can still be read when the content has gone. */
export function snapshotOf(world: World, type: string, id: number): Reported | undefined {
  const found = findReported(world, type, id)
  return found && { ...found, remove: undefined }
}
