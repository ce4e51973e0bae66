/*
 * Derives the short form's request from the full payload and supplies the rules by which that form
 * is checked and sent.
 */
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { submitPost } from '@/areas/publish/api'
import type { SubmitRules } from '@/areas/publish/compose/useSubmit'
import type { ComposeForm } from '@/areas/publish/form/composeForm'
import { findBasicProblem } from '@/areas/publish/form/submitChecks'
import { buildSubmitPayload } from '@/areas/publish/form/submitPayload'
import { pick } from '@/lib/pick'
import { currentRegionId } from '@/stores/region'

/**
 * Starting from the full payload keeps the shared conversions in one place. Only the keys named
 * here are sent, so a field added to the full payload stays out until it is listed.
 */
function buildShortPayload(form: ComposeForm, board: ForumBoard, alias: string) {
  const full = buildSubmitPayload(form, board, alias)
  // Questions shrink to their titles, and a payload without an area takes the current region's id.
  return {
    title: full.title,
    post_type: form.postType,
    limit_count: full.limit_count,
    questions: full.questions.map(({ title }) => title),
    content: full.content,
    area_id: full.area_id || currentRegionId(),
    ...pick(full, [
      'category_id',
      'location_name',
      'latitude',
      'longitude',
      'goods_id',
      'groups_goods_id',
      'media',
      'tags',
      'display_name_override',
    ]),
  }
}

/** How a post is checked and sent in its first-generation form. */
export const shortPost: SubmitRules = {
  label: 'confirm',
  findProblem: findBasicProblem,
  send: (form, board, alias) => submitPost(buildShortPayload(form, board, alias), board),
}
