import { get } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { rowsOf, withPage } from '@/app/http/withPage'
import { readGoodsCard } from '@/areas/mall/goods/goodsRow'
import { type Fields, type Id, idOf, listOf, numberOf, recordOf, textOf } from '@/lib/fields'
import { joinedIds, type PageBuilderBlock } from './block'

export interface BlockArticle {
  id: Id
  title: string
  image: string
  timeText: string
  views: number
}

export interface Showcase {
  heading: string
  /** A colour class. */
  color: string
  tags: string
  describe: string
  /** The kind of an activity, such as "group". */
  activity: string
  goods: { id: Id; image: string }[]
}

const fetchRows = async <Row>(path: string, query: object | undefined, read: (row: Fields) => Row | undefined) =>
  withData(await get(path, query), (data) => rowsOf(data).flatMap((row) => read(recordOf(row)) ?? []))

const readArticle = (row: Fields): BlockArticle => ({
  id: idOf(row.id),
  title: textOf(row.title),
  image: textOf(row.image),
  timeText: textOf(row.createtime_text),
  views: numberOf(row.views),
})

export const fetchArticles = (block: PageBuilderBlock) =>
  fetchRows('/kobanest/page/article', { ids: joinedIds(block, 'articleLink') }, readArticle)

export const fetchHeadlines = () => fetchRows('/kobanest/page/headlines', undefined, readArticle)

const SHOWCASE_PATHS = { activity: '/kobanest/page/activity', category: '/kobanest/page/category' }

export const fetchShowcases = (kind: 'activity' | 'category', { params, data }: PageBuilderBlock) =>
  fetchRows<Showcase>(SHOWCASE_PATHS[kind], { col: textOf(params.colStyle), data: JSON.stringify(data) }, (row) => ({
    heading: textOf(kind === 'activity' ? row.activityText : row.name),
    color: textOf(row.color),
    tags: textOf(row.tags),
    describe: textOf(row.describe),
    activity: textOf(row.activity),
    goods: listOf(row.list)
      .map(recordOf)
      .map(({ id, image }) => ({ id: idOf(id), image: textOf(image) })),
  }))

export const fetchChosenGoods = (block: PageBuilderBlock) =>
  fetchRows('/kobanest/page/goods', { ids: joinedIds(block, 'goodsLink') }, readGoodsCard)

export const fetchLikes = async (page: number) =>
  withPage(await get('/kobanest/product/likes', { page }), { page, limit: 10, endsAt: 'lastPageOrNone' }, readGoodsCard)
