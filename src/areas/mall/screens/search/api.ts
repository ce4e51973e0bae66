import { get } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { firstText, type Id, idOf, listOf, recordOf, textOf } from '@/lib/fields'

export interface SearchSuggestion {
  id: string
  text: string
  /** For a category; a word has none. */
  categoryId?: Id
}

export const fetchHotKeywords = async () =>
  withData(await get('/kobanest/common/searchList'), (data) =>
    listOf(data)
      .map((entry) => firstText(entry, recordOf(entry).keywords, recordOf(entry).keyword))
      .filter(Boolean),
  )

/** Words first, then categories. */
export const fetchSuggestions = async (search: string, withCategories: boolean) =>
  withData(await get('/kobanest/common/search', { search }, { quiet: true }), (data): SearchSuggestion[] => {
    const { searchList, categoryList } = recordOf(data)
    const words = listOf(searchList).map((row, i) => ({ id: `k-${i}`, text: textOf(recordOf(row).keywords) }))
    const categories = listOf(withCategories && categoryList)
      .map(recordOf)
      .map(({ id, name }) => ({ id: `c-${idOf(id)}`, text: textOf(name), categoryId: idOf(id) }))
    return [...words, ...categories].filter(({ text }) => text)
  })

/** The back-end makes its popular words of these. */
export const reportSearch = (keywords: string) => get('/kobanest/common/setSearch', { keywords }, { quiet: true })
