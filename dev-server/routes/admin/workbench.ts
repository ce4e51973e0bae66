// A moderator's boards and counters, and the restrictions that hold there.

import { listOf } from '../../../src/lib/fields'
import { userOf } from '../../data/account/users'
import { reportsFor, restrictionsFor, waitingPosts } from '../../data/admin/queues'
import { inForce, lift } from '../../data/admin/restrictions'
import { asModerator, decided, moderates } from '../../data/admin/rights'
import { staffPage } from '../../data/admin/rows'
import type { Restriction, RestrictionKind } from '../../data/admin/sampleRestrictions'
import { timeText } from '../../data/common/times'
import { type Board, boards } from '../../data/forum/boards'
import { posts } from '../../data/forum/posts'
import { notAllowed } from '../../data/forum/postWords'
import { missingUser } from '../../data/forum/refusals'
import { boardRow } from '../../data/forum/rows'
import { Refusal, routes, signedIn, text } from '../../routes'
import type { World } from '../../world'

/**
 * The dashboard and the board rows share these two counts, so they cannot drift apart. A report is
 * pending as long as its state is falsy. Only a world and a reaches test are needed from the
 * caller, which lets ownBoardRow pass an object of its own.
 */
const waitingCounts = (caller: Parameters<typeof reportsFor>[0]) => ({
  pending_audit: waitingPosts(caller).length,
  pending_reports: reportsFor(caller).filter(({ state }) => !state).length,
})

/**
 * Passing a reaches that accepts just this one board object narrows the waiting counts to it.
 * Posts still pending audit are left out of post_count. The spreads are ordered: a later key
 * replaces one of the same name from boardRow.
 */
const ownBoardRow = (world: World, board: Board) => ({
  ...boardRow(world, board),
  post_count: posts(world).filter((post) => post.board === board && !post.pendingAudit).length,
  ...waitingCounts({ world, reaches: (other) => other === board }),
})

/**
 * A restriction without a board is reported as global with an empty category name. A user or
 * operator who cannot be found gives empty strings, so one missing account does not break the
 * whole list.
 */
function restrictionRow(world: World, { id, userId, boardId, until, reason, operatorId, createtime }: Restriction) {
  const user = userOf(world, userId)
  return {
    id,
    user_id: userId,
    user_name: user?.nickname ?? '',
    user_avatar: user?.avatar ?? '',
    scope: boardId ? 'category' : 'global',
    category_id: boardId,
    category_name: boards.find((board) => board.id === boardId)?.name ?? '',
    until,
    reason,
    operator_name: userOf(world, operatorId)?.nickname ?? '',
    createtime_text: timeText(createtime),
  }
}

/**
 * Makes the handler for one kind of restriction. Both checks come before lift, so a refused
 * request changes nothing.
 */
const lifting = (kind: RestrictionKind) =>
  asModerator(({ world, user, body, reaches }) => {
    // every() is true for an empty list, hence the separate length test. One board out of the
    // moderator's reach refuses the whole request, not just that board.
    const boardIds = listOf(body.category_ids).map(Number)
    // Without a board it would be site-wide.
    if (!boardIds.length || !boardIds.every((id) => reaches({ id }))) throw new Refusal(notAllowed)
    // Only the first id in user_ids is used.
    const restricted = userOf(world, listOf(body.user_ids)[0])
    if (!restricted) throw new Refusal(missingUser)
    lift(world, user, restricted, { kind, boardIds, reason: text(body.reason) })
    return decided
  })

export default routes({
  'GET /bbs/moderator/myCategories': signedIn(({ world, user }) =>
    boards.filter((board) => moderates(user, board)).map((board) => ownBoardRow(world, board)),
  ),

  'GET /bbs/moderator/dashboard': asModerator((call) => ({
    ...waitingCounts(call),
    active_restricts: restrictionsFor(call).filter(inForce).length,
  })),

  'GET /bbs/moderator/restrictList': asModerator((call) => {
    // The action must equal a kind exactly; any other value gives an empty list.
    const found = restrictionsFor(call).filter(({ kind }) => kind === call.body.action)
    return staffPage(found, call.body, (one) => restrictionRow(call.world, one))
  }),

  'POST /bbs/moderator/unmuteUser': lifting('mute'),
  'POST /bbs/moderator/unblockUser': lifting('block'),
})
