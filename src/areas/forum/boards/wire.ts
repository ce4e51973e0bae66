// Boards and regions as the server writes them.

import type { WirePerson } from '@/areas/forum/people/wire'
import type { Aliases } from '@/lib/wire'

/** Sent with the forum's overview only. */
export interface WirePostCount
  extends Aliases<'post_count' | 'posts_count' | 'recent' | 'posts' | 'post_list' | 'postList'> {
  /**
   * Optional like the aliases' purpose suggests it must be: rows that come without the overview
   * have no count to read.
   */
  total_count?: number
}

type BoardAlias = 'category_id' | 'cid' | 'category_name' | 'label' | 'description' | 'moderator'

/**
 * A board's counts come through `WirePostCount` and may be absent, while its own fields, such as
 * `code` and `scope`, are declared as present.
 */
export interface WireBoard extends WirePostCount, Aliases<BoardAlias> {
  id: number
  code: string
  name: string
  title: string
  intro: string
  scope: string
  color: string
  emoji: string
  icon?: string
  moderators: WirePerson[]
  post_audit: number
  require_realname: number
}

/**
 * Each field declared here is optional, so whoever reads a region must cope with one that lacks
 * its id, name or color.
 */
export interface WireRegion extends WirePostCount, Aliases<'id' | 'name' | 'label'> {
  area_id?: number
  area_name?: string
  color?: string
}

/**
 * `zenkoku` is counts alone, with no id or name beside them.
 */
export interface WireHomePreview {
  categories: WireBoard[]
  zenkoku: WirePostCount
  regions: WireRegion[]
}
