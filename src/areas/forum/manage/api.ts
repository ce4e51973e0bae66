/*
 * Sends the changes that owners and moderators make to posts. `postTo` puts the post's id in the
 * form the server takes and adds the fields of the call, so the functions for single posts differ
 * only in path and fields.
 */
import { post } from '@/app/http/request'
import { type Id, wireId } from '@/lib/fields'
import type { ModeratorAction } from './moderatorActions'

const postTo = (path: string, id: Id, fields?: object) => post(path, { post_id: wireId(id), ...fields })

export const deleteOwnPost = (id: Id) => postTo('/bbs/post/deleteOwn', id)
export const markResolved = (id: Id) => postTo('/bbs/post/markResolved', id)
export const chooseBestAnswer = (id: Id, commentId: Id) =>
  postTo('/bbs/post/setBestAnswer', id, { comment_id: wireId(commentId) })
export const updateListingStatus = (id: Id, status: 'completed' | 'ongoing') =>
  postTo('/bbs/post/updateListingStatus', id, { status })

/**
 * The action's `call` is the last part of the path, so it must match the server's name exactly.
 */
export const moderatePost = (id: Id, { call, fields }: ModeratorAction) =>
  postTo(`/bbs/post_manage/${call}`, id, fields)

/** Whether new posts of a board wait for review. */
export const savePostAudit = (boardId: Id, on: boolean, asAdmin: boolean) =>
  post(
    asAdmin ? '/bbs/admin/batchCategoryPostAudit' : '/bbs/Moderator/toggleCategoryPostAudit',
    { category_ids: [wireId(boardId)], post_audit: on ? 1 : 0 },
    { quiet: true },
  )
