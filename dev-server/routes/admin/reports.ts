// Reading and settling reports.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { userOf } from '../../data/account/users'
import type { Deed } from '../../data/admin/deed'
import { writeLog } from '../../data/admin/log'
import { reportsFor, subjectOf } from '../../data/admin/queues'
import type { Reported } from '../../data/admin/reported'
import { reportRow } from '../../data/admin/reportRow'
import { restrict, warn } from '../../data/admin/restrictions'
import { asAdmin, asModerator, decided, type StaffCall } from '../../data/admin/rights'
import { staffPage } from '../../data/admin/rows'
import type { SampleReport } from '../../data/admin/sampleReports'
import type { RestrictionKind } from '../../data/admin/sampleRestrictions'
import { decidedBefore, tellUser } from '../../data/admin/words'
import { postOf } from '../../data/forum/posts'
import { invalidInput, notAllowed, notPossible } from '../../data/forum/postWords'
import { missingUser } from '../../data/forum/refusals'
import { reports } from '../../data/forum/reports'
import { number, Refusal, routes, say, text } from '../../routes'

const deleted = say('投稿内容が削除されました', 'Something you wrote was deleted', '你发布的内容已被删除')
const limited = say('投稿の表示が制限されました', 'The reach of your post was limited', '你的帖子已被限制展示')
const reviewed = say('通報の確認が終わりました', 'We have reviewed your report', '举报已处理')

function reportList(call: StaffCall) {
  const status = number(call.body.status, -1)
  const found = reportsFor(call).filter(({ state }) => status < 0 || state === status)
  return staffPage(found, call.body, (report) => reportRow(call.world, report))
}

interface Case extends StaffCall {
  report: SampleReport
  subject?: Reported
  reason: string
}

function log({ world, user, report, subject, reason }: Case, action: Deed['action']): void {
  writeLog(world, user, {
    action,
    userId: subject?.authorId,
    boardIds: subject?.board && [subject.board.id],
    target: { type: report.targetType as 'post' | 'comment' | 'user', id: report.targetId },
    reason,
    detail: { title: subject?.title, content: subject?.content },
  })
}

function authorOf({ world, subject }: Case) {
  const author = userOf(world, subject?.authorId)
  if (!author) throw new Refusal(missingUser)
  return author
}

/** Content that has gone meanwhile needs no deleting. */
function removeContent(one: Case): void {
  if (!one.subject?.remove) return
  one.subject.remove()
  log(one, one.report.targetType === 'post' ? 'delete_post' : 'delete_comment')
}

const restricting = (kind: RestrictionKind) => (one: Case) => {
  const { world, user, body, siteWide, subject, reason } = one
  const boardIds = siteWide || !subject?.board ? [] : [subject.board.id]
  restrict(world, user, authorOf(one), { kind, boardIds, reason, days: number(body.duration, -1) })
  removeContent(one)
}

const actions = new Map<string, (one: Case) => void>(
  Object.entries({
    delete(one: Case) {
      if (one.report.targetType === 'user') throw new Refusal(notPossible)
      if (one.subject?.remove) tellUser(one.world, one.subject.authorId, deleted, one.reason)
      removeContent(one)
    },
    limit(one: Case) {
      const post = one.siteWide && one.report.targetType === 'post' && postOf(one.world, one.report.targetId)
      if (!post) throw new Refusal(notPossible)
      post.limited = true
      log(one, 'limit_post')
      tellUser(one.world, post.userId, limited, one.reason)
    },
    warn: (one: Case) => warn(one.world, one.user, authorOf(one), text(one.body.warn_content) || one.reason),
    mute: restricting('mute'),
    block: restricting('block'),
    reject: (one: Case) => log(one, 'report_reject'),
  }),
)

function handleReport(call: StaffCall) {
  const { world, user, body } = call
  const report = reports(world).find(({ id }) => id === number(body.report_id))
  const action = text(body.action)
  const act = actions.get(action)
  const reason = text(body.remark).trim()
  if (!report || !act || !reason) throw new Refusal(invalidInput)
  const subject = subjectOf(world, report)
  if (!call.reaches(subject?.board)) throw new Refusal(notAllowed)
  if (report.state) throw new Refusal(decidedBefore)
  act({ ...call, report, subject, reason })
  report.state = action === 'reject' ? 2 : 1
  report.handled = { action, operatorId: user.id, time: nowInSeconds() }
  tellUser(world, report.userId, reviewed, reason, 'bbs_report_result')
  return decided
}

export default routes({
  'GET /bbs/admin/reportList': asAdmin(reportList),
  'GET /bbs/moderator/reportList': asModerator(reportList),
  'POST /bbs/admin/handleReport': asAdmin(handleReport),
  'POST /bbs/moderator/handleReport': asModerator(handleReport),
})
