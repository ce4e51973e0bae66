import type { WirePostDetails } from '@/areas/forum/details/wire'
import type { WireEngagement } from '@/areas/forum/engagement/wire'
import type { WireArea } from '@/areas/places/wire'

/** Where a post belongs: its prefecture or region, and the city apart. */
export interface WireEditedPlace {
  area_id?: number
  area?: WireArea
  city_area_id?: number
  city_name?: string
}

/** A post as its author gets it back to change it. */
export type WireEditedPost = WirePostDetails & Partial<WireEngagement> & WireEditedPlace & { goods_id?: number }
