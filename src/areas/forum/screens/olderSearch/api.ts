import { shallowReactive } from 'vue'
import { get } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { rowsOf } from '@/app/http/withPage'
import type { WirePost } from '@/areas/forum/posts/wire'
import { type Translatable, untranslated } from '@/areas/forum/translation/translations'
import { idOf, listOf, rawTextOf, recordOf, textOf, timeOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'

export type PostSearchResult = Translatable & { title: string }

function readResult(item: unknown): PostSearchResult {
  const { id, title, content, updatetime } = wireOf<WirePost>(item)
  return shallowReactive({
    ...untranslated(),
    id: idOf(id),
    title: textOf(title),
    content: textOf(content),
    updatetime: timeOf(updatetime),
  })
}

export const fetchHotKeywords = async () =>
  withData(await get('/bbs/common/hotKeywords'), (data) =>
    listOf(data)
      .map((entry) => rawTextOf(recordOf(entry).keyword))
      .filter((keyword) => keyword.trim()),
  )

/** All that is found, at once. Quiet: the page shows a failure in the place of the results. */
export const fetchSearchResults = async (keyword: string) =>
  withData(await get('/bbs/common/search', { keyword }, { quiet: true }), (data) =>
    rowsOf(data)
      .map(readResult)
      .filter(({ title, content }) => title || content),
  )
