import { formatPageDate } from '@/app/pageDates'
import { firstOf, firstText, type Id, idOf, textOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { newsFlag, newsText } from './newsFields'
import type { NewsAliases, WireNews } from './wire'

export interface NewsListItem {
  id: Id
  title: string
  /** Source and time. */
  meta: string
  /** The title's translation. */
  translatedText: string
  showTranslated: boolean
}

export function readNewsListItem(item: unknown): NewsListItem {
  const row = wireOf<WireNews & NewsAliases>(item)
  const source = newsText(row.sourceName, row.source_name, row.source, row.author, row.from, row.time)
  const time =
    firstText(row.source_time_text, row.publictime_text, row.publish_time_text) ||
    firstText(row.createtime_text, row.create_time_text, row.addtime_text) ||
    formatPageDate(
      firstOf(row.source_time, row.publictime, row.publish_time, row.createtime, row.create_time, row.addtime),
      true,
    )
  return {
    id: idOf(row.id, row.news_id, row.article_id),
    title: newsText(row.title, row.name, row.subject, row.description),
    meta: [source, time].filter(Boolean).join(' · '),
    translatedText: textOf(row.translatedText),
    showTranslated: newsFlag(row.showTranslated),
  }
}
