import { shallowReactive } from 'vue'
import { get } from '@/app/http/request'
import { type Result, withData, withFailureText } from '@/app/http/results'
import { rowsOf } from '@/app/http/withPage'
import { toast } from '@/app/toast'
import type { ForumPost } from '@/areas/forum/posts/forumPost'
import { useTranslations } from '@/areas/forum/translation/useTranslations'
import { getProductDisplayLang } from '@/areas/mall/productTexts'
import texts from '@/areas/mall/texts/productGoods'
import { useRecord } from '@/composables/useRecord'
import { useText } from '@/i18n/useText'
import { type Id, recordOf } from '@/lib/fields'
import type { PageLink } from '@/lib/pageLink'
import type { GoodsKind } from '@/links/mall'
import { openPage } from '@/platform/pages'
import type { GoodsDetail } from './goodsDetail'
import { buildLinkedGoodsPayload, composeAboutGoodsLink, rankForumPosts } from './linkedPosts'

const t = useText(texts)

/** Starts a post about the product. Its link leads to `path`, if not to the plain page. */
export function goForumRelease(goods: GoodsDetail, title: string, path?: PageLink): void {
  if (goods.id) openPage(composeAboutGoodsLink(buildLinkedGoodsPayload(goods, title, path)))
  else void toast(t('goodsError'))
}

async function loadForumPosts(kind: GoodsKind, id: Id): Promise<Result<ForumPost[]>> {
  const about = kind === 'groups' ? { groups_goods_id: id } : { goods_id: id, lang: getProductDisplayLang() }
  const result = await get('/bbs/post/list', { ...about, limit: 2, order: 'likes_desc' }, { quiet: true })
  return withData(withFailureText(result, t('forumLoadFailed')), (data) => {
    const rows = rowsOf(data)
    return rankForumPosts(rows.length ? rows : rowsOf(recordOf(data).data)).map((post) => shallowReactive(post))
  })
}

export function useLinkedPosts(kind: GoodsKind, id: Id) {
  const posts = useRecord(() => loadForumPosts(kind, id), { immediate: !!id, initial: id ? undefined : [] })
  return { posts, translations: useTranslations(() => posts.data ?? []) }
}
