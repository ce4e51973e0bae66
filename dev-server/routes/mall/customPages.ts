import { listOf, recordOf } from '../../../src/lib/fields'
import { safeJsonParse } from '../../../src/lib/safeJson'
import type { GoodsKind } from '../../../src/links/mall'
import { advertArticles } from '../../data/ads/articles'
import { categoryIdsOf, categoryTree } from '../../data/mall/categories'
import { customPage } from '../../data/mall/customPages'
import { goodsOf, goodsOnSale, type SampleGoods } from '../../data/mall/goods'
import { goodsLang, goodsRow } from '../../data/mall/rows'
import { type Call, inLanguage, number, page, Refusal, routes, text, type Words } from '../../routes'

const pageGone: Words = {
  'zh-CN': '该页面不存在或已下线',
  'en-US': 'This page doesn’t exist or has ended',
  'ja-JP': 'このページは存在しないか、公開が終了しました',
  'vi-VN': 'Trang này không tồn tại hoặc đã kết thúc',
  'zh-TW': '此頁面不存在或已下架',
  'ko-KR': '없거나 종료된 페이지입니다',
  'ne-NP': 'यो पेज छैन वा बन्द भइसक्यो',
}

const idsOf = ({ body }: Call) => text(body.ids).split(',').map(Number)
const blockRows = ({ body }: Call) => listOf(safeJsonParse(body.data)).map(recordOf)
const onSale = ({ world, regionId }: Call, kind: GoodsKind = 'goods') => goodsOnSale(world, kind, regionId)
const firstPictures = (goods: SampleGoods[]) => goods.slice(0, 2).map(({ id, images }) => ({ id, image: images[0] }))

const articleRows = (ids: number[], lang: string) =>
  ids
    .flatMap((id) => advertArticles.filter((article) => article.id === id))
    .map(({ id, title, content }) => ({
      id,
      title: inLanguage(title, lang),
      image: /src="(.+?)"/.exec(content['ja-JP'])?.[1],
      createtime_text: new Date(Date.now() - (id % 10) * 86_400_000).toISOString().slice(0, 10),
      views: id * 7,
    }))

export default routes({
  'GET /kobanest/page/index': ({ body, origin, appOrigin }) => {
    const found = customPage(number(body.id), origin, appOrigin)
    if (!found) throw new Refusal(pageGone)
    return found
  },

  'GET /kobanest/page/article': (call) => articleRows(idsOf(call), call.lang),

  'GET /kobanest/page/headlines': ({ lang }) => articleRows([301, 302, 302], lang),

  'GET /kobanest/page/goods': (call) =>
    idsOf(call)
      .flatMap((id) => goodsOf(call.world, 'goods', id) ?? [])
      .map((goods) => goodsRow(goods, goodsLang(call))),

  'GET /kobanest/page/activity': (call) =>
    blockRows(call).map(({ activity }) =>
      activity === 'group'
        ? {
            activity,
            activityText: '共同購入',
            color: 'text-red',
            tags: '2人から',
            describe: 'みんなで買うと安くなる',
            list: firstPictures(onSale(call, 'groups')),
          }
        : {
            activity,
            activityText: 'タイムセール',
            color: 'text-orange',
            tags: '',
            describe: 'まもなく始まります',
            list: firstPictures(onSale(call).slice(5)),
          },
    ),

  'GET /kobanest/page/category': (call) =>
    blockRows(call).map(({ categoryId }, i) => {
      const { name, description } = recordOf(categoryTree(call.lang).find((row) => recordOf(row).id === categoryId))
      const goods = onSale(call).filter((goods) => categoryIdsOf(goods).includes(number(categoryId)))
      return {
        name,
        describe: description,
        color: i % 2 ? 'text-cyan' : 'text-green',
        tags: '',
        list: firstPictures(goods),
      }
    }),

  'GET /kobanest/product/likes': (call) =>
    page(
      onSale(call)
        .slice(12, 24)
        .map((goods) => goodsRow(goods, goodsLang(call))),
      { ...call.body, limit: 4 },
    ),
})
