// What lies before the caller.

import type { World } from '../../world'
import { posts, type SamplePost } from '../forum/posts'
import { reports } from '../forum/reports'
import { findReported, type Reported } from './reported'
import { restrictions } from './restrictions'
import type { StaffCall } from './rights'
import type { SampleReport } from './sampleReports'
import type { Restriction } from './sampleRestrictions'

/**
 * The handlers' calls differ in `reaches`: it is true for every board under `asAdmin`, but only
 * for managed boards under `asModerator`.
 */
type Caller = Pick<StaffCall, 'world' | 'reaches'>

export const waitingPosts = ({ world, reaches }: Caller): SamplePost[] =>
  posts(world).filter(({ pendingAudit, board }) => pendingAudit && reaches(board))

/** A report follows its post into another board. */
export const subjectOf = (world: World, { targetType, targetId, snapshot }: SampleReport): Reported | undefined =>
  findReported(world, targetType, targetId) ?? snapshot

/**
 * Handled reports are included, as nothing here looks at their state. Reported users and news
 * comments have no board, so `reaches` gets undefined and only administrators see them. Once the
 * content has gone, the board kept in the snapshot decides.
 */
export const reportsFor = ({ world, reaches }: Caller): SampleReport[] =>
  reports(world).filter((report) => reaches(subjectOf(world, report)?.board))

/** Site-wide ones hold in every moderator's boards too. */
export const restrictionsFor = ({ world, reaches }: Caller): Restriction[] =>
  restrictions(world).filter(({ boardId }) => !boardId || reaches({ id: boardId }))
