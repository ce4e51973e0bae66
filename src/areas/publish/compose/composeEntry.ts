// What the address of the compose page asks of a new post, and the form that it starts with.

import type { ComposeForm } from '@/areas/publish/form/composeForm'
import { draftHasMeaningfulContent, formOfDraft } from '@/areas/publish/form/draft'
import { parseGoodsInfoParam } from '@/areas/publish/form/linkedGoods'
import type { Fields } from '@/lib/fields'
import { safeDecodeURIComponent } from '@/lib/query'
import { parseScheduledPickupHelpParam } from '@/links/pickupHelp'

/**
 * Collects the wishes of the address without looking at the boards that exist; finding a match is
 * left to `findWantedBoard`. Goods are ignored beside a readable call for a pickup.
 */
export function readComposeEntry(query: Partial<Record<string, string>>) {
  const cars = query.channel === 'cars' || query.sub_category_code === 'car'
  const pickupHelp = parseScheduledPickupHelpParam(query.pickup_help)
  // Missing parts become empty strings, so that a query without any of the three gives no `board`
  // at all.
  const board = {
    id: query.category_id ?? '',
    name: safeDecodeURIComponent(query.category_name ?? ''),
    channel: cars ? 'cars' : (query.channel ?? ''),
  }
  return {
    cars,
    pickupHelp,
    board: Object.values(board).some(Boolean) ? board : undefined,
    listing: { intent: query.intent_code, subcategory: query.sub_category_code },
    goods: pickupHelp ? null : parseGoodsInfoParam(query.goods_info),
  }
}

type ComposeEntry = ReturnType<typeof readComposeEntry>

export function startingForm({ pickupHelp, goods }: ComposeEntry, draft: Fields): ComposeForm {
  const form = formOfDraft(draft)
  // Goods from the address replace those of the draft, which stay if the address names none.
  if (!pickupHelp) return { ...form, linkedGoods: goods ?? form.linkedGoods }
  // Title and content come from the same source: a draft titled `Mine` keeps its empty content and
  // isn't mixed with the call's text.
  const { title, content } = draftHasMeaningfulContent(draft) ? form : pickupHelp
  // Only an untouched `post` becomes `mutual`; a survey, say, stays one.
  const postType = form.postType === 'post' && !draft.pickupHelpTypeDefaultApplied ? 'mutual' : form.postType
  return { ...form, title, content, postType }
}
