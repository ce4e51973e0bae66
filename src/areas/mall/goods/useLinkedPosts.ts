import { shallowReactive } from 'vue'
import { get, type Result, withData } from '@/app/http/request'
import { rowsOf } from '@/app/http/withPage'
import type { ForumPost } from '@/areas/forum/posts/forumPost'
import { useTranslations } from '@/areas/forum/translation/useTranslations'
import { getProductDisplayLang } from '@/areas/mall/productTexts'
import { useRecord } from '@/composables/useRecord'
import { type Id, recordOf } from '@/lib/fields'
import type { GoodsKind } from './goodsRow'
import { rankForumPosts } from './linkedPosts'

async function fetchLinkedPosts(kind: GoodsKind, id: Id): Promise<Result<ForumPost[]>> {
  const about = kind === 'groups' ? { groups_goods_id: id } : { goods_id: id, lang: getProductDisplayLang() }
  const result = await get('/bbs/post/list', { ...about, limit: 2, order: 'likes_desc' }, { quiet: true })
  return withData(result, (data) => {
    const rows = rowsOf(data)
    return rankForumPosts(rows.length ? rows : rowsOf(recordOf(data).data)).map((post) => shallowReactive(post))
  })
}

export function useLinkedPosts(kind: GoodsKind, id: Id) {
  const posts = useRecord(() => fetchLinkedPosts(kind, id), { immediate: !!id, initial: id ? undefined : [] })
  return { posts, translations: useTranslations(() => posts.data ?? []) }
}
