// The fields that a post on a channel's board has beside those of every post.

import type { Aliases } from '@/lib/wire'

export interface DiscoverListingFields extends Aliases<'intent' | 'subcategory_code'> {
  intent_code: string
  sub_category_code: string
  /** Whole yen. */
  amount_min: number | null
  amount_max: number | null
  amount_unit: string
  biz_status: string
  discover_schema_version: number
}
