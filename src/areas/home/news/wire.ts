import type { Aliases } from '@/lib/wire'

export interface WireNews {
  id: number
  title: string
  /** HTML; not in lists. */
  content?: string
  category_name: string
  source_name: string
  source_url: string
  /** Seconds */
  publictime: number
  views: number
  likes: number
  /** The dislikes. */
  fabulous: number
  is_like: number
  is_dislike: number
}

export type NewsAliases = Aliases<
  | ('news_id' | 'article_id' | 'name' | 'subject' | 'description' | 'summary' | 'body')
  | ('catname' | 'category' | 'tag_name' | 'source_cate_name' | 'ticker_text' | 'latest_news')
  | ('translatedTitle' | 'translated_title' | 'translatedText' | 'translated_text')
  | ('translatedContent' | 'translated_content' | 'showTranslated' | 'show_translated')
  | ('source_time' | 'publish_time' | 'createtime' | 'create_time' | 'addtime' | 'time')
  | `${'source_time' | 'publictime' | 'publish_time' | 'createtime' | 'create_time' | 'addtime'}_text`
  | ('sourceName' | 'source' | 'from' | 'author' | 'url' | 'link' | 'origin_url')
  | ('reads' | 'read_count' | 'pageview' | 'like' | 'likes_count' | 'praise')
  | ('thumbsup' | 'upvotes' | 'collection' | 'favorite')
  | ('liked' | 'has_like' | 'is_liked' | 'user_like' | 'disliked' | 'has_dislike' | 'is_disliked' | 'user_dislike')
  | ('page' | 'current_page' | 'total_pages' | 'page_count' | 'pages')
  | ('prev' | 'previous' | 'next' | 'next_info' | 'comments' | 'comment_list')
>

export interface WireNewsComment {
  id: number
  floor: number
  user: { nickname: string }
  content: string
  /** Seconds */
  createtime: number
  reply_comment_id: number
  reply_comment?: WireNewsComment
}

export type NewsCommentAliases = Aliases<
  | ('comment_id' | 'floor_num' | 'username' | 'user_name' | 'nickname' | 'name')
  | ('createtime_text' | 'create_time_text' | 'addtime_text' | 'create_time' | 'addtime')
  | ('comment' | 'message' | 'body' | 'text' | 'parent_id' | 'pid' | 'replyComment' | 'parent_comment')
>
