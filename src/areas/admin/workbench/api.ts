/*
 * Fetches a moderator's boards and dashboard counts and turns answers with varying field names
 * into fixed rows and numbers. Both requests go through getAsModerator, and withData hands their
 * data to the readers here.
 */
import { inOwnLanguage } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { getAsModerator } from '@/areas/admin/api'
import { type ForumBoard, readBoard } from '@/areas/forum/boards/forumBoard'
import { firstOf, firstText, numberOf, recordOf, unwrapPayload } from '@/lib/fields'
import { extractList } from '@/lib/listSearch'

export interface ModeratorBoardRow extends ForumBoard {
  pendingAudit: number
  pendingReports: number
}

interface ModeratorDashboardStats {
  pendingAudit: number
  pendingReports: number
  activeRestricts: number
}

/**
 * Takes the candidates in order of preference, so the order of the arguments decides when a row
 * carries several spellings.
 */
const count = (...values: unknown[]) => numberOf(firstOf(...values))

/**
 * The spread has to come first: the fields after it replace what readBoard gave under the same
 * names.
 */
function normalizeCategory(item: unknown): ModeratorBoardRow {
  const row = recordOf(item)
  return {
    ...readBoard(row),
    code: firstText(row.code, row.category_code),
    emoji: firstText(row.emoji, row.icon_text),
    totalCount: count(row.post_count, row.posts, row.postCount),
    pendingAudit: count(row.pending_audit, row.pendingAudit, row.audit_pending),
    pendingReports: count(row.pending_reports, row.pendingReports, row.report_pending),
  }
}

/**
 * The counts may be nested or lie flat, which is why top itself is the last candidate: { stats: {
 * pending_audit: 3 } } and { pending_audit: 3 } both give a pendingAudit of 3.
 */
export function readStats(payload: unknown): ModeratorDashboardStats {
  const top = recordOf(unwrapPayload(payload))
  const all = recordOf(firstOf(top.stats, top.dashboard, top.counts, top))
  return {
    pendingAudit: count(all.pending_audit, all.pendingAudit, all.audit_pending, all.pending_posts, all.pendingPosts),
    pendingReports: count(all.pending_reports, all.pendingReports, all.report_pending, all.pending_report),
    activeRestricts: count(all.active_restricts, all.activeRestricts, all.restricts, all.restrictions),
  }
}

export const fetchMyCategories = async () =>
  withData(
    await getAsModerator('/bbs/moderator/myCategories', undefined, { ...inOwnLanguage(), quiet: true }),
    (data) => extractList(data, ['categories', 'myCategories', 'my_categories']).map(normalizeCategory),
  )

/**
 * Falls back to the whole envelope when it has no data, so counts that stand beside the code are
 * found as well.
 */
export const fetchDashboard = async () =>
  withData(await getAsModerator('/bbs/moderator/dashboard', undefined, inOwnLanguage()), (data, envelope) =>
    readStats(data ?? envelope),
  )
