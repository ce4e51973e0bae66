// Posts and comments as the server writes them. Times are Unix seconds, flags 0 and 1.

import type { WireBoard } from '@/areas/forum/boards/wire'
import type { AuthorAlias, WirePerson } from '@/areas/forum/people/wire'
import type { Aliases } from '@/lib/wire'

type PlaceAlias =
  | ('location_name' | 'locationName' | 'scope_label' | 'scopeLabel' | 'area' | 'areaName')
  | ('city' | 'cityName' | 'municipality_name' | 'municipalityName')

export interface WirePlace extends Aliases<PlaceAlias> {
  area_id?: number
  region_id?: number
  scope_type: 'national' | 'regional'
  /** "神奈川県横浜市", or the region alone. */
  tag: string
  area_name?: string
  city_name?: string
}

/** Older lists and the search index have names of their own. */
type PostAlias =
  | ('post_id' | 'subject' | 'name' | 'content_preview' | 'excerpt' | 'summary' | 'description')
  | ('username' | 'nickname' | 'avatar' | 'is_moderator' | 'medal_level' | 'anonymous_alias' | 'author_profile_hidden')
  | ('categoryName' | 'category_name' | 'category_title' | 'category_color')
  | ('image' | 'img' | 'pic' | 'cover' | 'thumb' | 'thumbnail')
  | ('create_time' | 'created_at' | 'addtime' | 'time' | 'createtime_text' | 'create_time_text' | 'time_text')
  | ('comment_count' | 'reply_count' | 'comments' | 'like_count' | 'view_count' | 'views_count')
  | ('favorite_count' | 'favorites_count' | 'is_favorited' | 'favorited' | 'state' | 'status')

export interface WirePost extends WirePlace, Aliases<PostAlias | AuthorAlias> {
  id: number
  title: string
  content: string
  media: object[]
  createtime: number
  updatetime: number
  /** 0 for an anonymous author. */
  user_id: number
  user: WirePerson
  is_anonymous: number
  display_name_override?: string
  category_id: number
  category: Pick<WireBoard, 'id' | 'code' | 'name' | 'title' | 'color'>
  is_top: number
  top_time: number
  is_featured: number
  is_banner: number
  is_banner_all: number
  pending_audit: number
  likes: number
  is_like: number
  favorites: number
  is_favorite: number
  comments_count: number
  views: number
  is_owner: number
  can_edit: number
  is_lock: number
  shares: number
  tags: { id: number; name: string }[]
  linked_url: string
}

export interface WireComment {
  id: number
  post_id: number
  content: string
  createtime: number
  likes: number
  floor: number
  user: WirePerson
  post?: WirePost
}
