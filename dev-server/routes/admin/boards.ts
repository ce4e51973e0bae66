// The settings of a board: its review mode and its introduction.

import { listOf } from '../../../src/lib/fields'
import type { Deed } from '../../data/admin/deed'
import { writeLog } from '../../data/admin/log'
import { asAdmin, asModerator, decided, type StaffCall } from '../../data/admin/rights'
import { auditedBoards, type Board, boards, editedIntros } from '../../data/forum/boards'
import { invalidInput, notAllowed } from '../../data/forum/postWords'
import { number, Refusal, routes, text } from '../../routes'

function requireBoards({ reaches }: StaffCall, ids: unknown[]): Board[] {
  const named = boards.filter(({ id }) => ids.map(Number).includes(id))
  if (!named.length) throw new Refusal(invalidInput)
  if (!named.every(reaches)) throw new Refusal(notAllowed)
  return named
}

const aboutBoard = ({ id }: Board): Omit<Deed, 'action'> => ({ boardIds: [id], target: { type: 'category', id } })

function switchPostAudit(call: StaffCall) {
  const { world, user, body } = call
  const post_audit = number(body.post_audit) ? 1 : 0
  for (const board of requireBoards(call, listOf(body.category_ids))) {
    auditedBoards(world)[post_audit ? 'add' : 'delete'](board)
    writeLog(world, user, { action: 'post_audit_toggle', ...aboutBoard(board), detail: { post_audit } })
  }
  return decided
}

function editIntro(call: StaffCall) {
  const { world, user, body } = call
  const [board] = requireBoards(call, [body.category_id])
  const content = text(body.intro)
  editedIntros(world).set(board, content)
  writeLog(world, user, { action: 'category_intro_update', ...aboutBoard(board), detail: { content } })
  return decided
}

export default routes({
  'POST /bbs/admin/batchCategoryPostAudit': asAdmin(switchPostAudit),
  'POST /bbs/Moderator/toggleCategoryPostAudit': asModerator(switchPostAudit),
  'POST /bbs/admin/editCategoryIntro': asAdmin(editIntro),
  'POST /bbs/Moderator/editCategoryIntro': asModerator(editIntro),
})
