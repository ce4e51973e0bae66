// The words that help with a search in the mall.

import { listOf, recordOf } from '../../../src/lib/fields'
import { hasWords, isKnownText, translate } from '../../data/common/dictionary'
import { categoryTree } from '../../data/mall/categories'
import { goodsOnSale } from '../../data/mall/goods'
import { routes, text } from '../../routes'
import { sample } from '../../world'

/** How often each word has been searched for. */
const searches = sample(
  () =>
    new Map(['モモ', 'フォー', '炊飯器', 'スパイス', 'マグカップ', 'ケトル', 'SIM'].map((word, i) => [word, 9 - i])),
)

const flatten = (rows: unknown): { id: unknown; name: unknown }[] =>
  listOf(rows)
    .map(recordOf)
    .flatMap(({ id, name, childlist }) => [{ id, name }, ...flatten(childlist)])

export default routes({
  'GET /kobanest/common/searchList': ({ world, lang }) =>
    [...searches(world)]
      .filter(([, count]) => count > 1)
      .sort(([, a], [, b]) => b - a)
      .slice(0, 10)
      .map(([word]) => ({ keywords: isKnownText(word) ? translate(word, lang) : word })),

  'GET /kobanest/common/setSearch': ({ world, body }) => {
    const word = text(body.keywords).trim()
    if (word) searches(world).set(word, (searches(world).get(word) ?? 0) + 1)
    return null
  },

  'GET /kobanest/common/search': ({ world, body, lang, regionId }) => {
    const words = text(body.search)
    const titles = (['goods', 'groups'] as const)
      .flatMap((kind) => goodsOnSale(world, kind, regionId))
      .map(({ title }) => title)
    const found = [...new Set(titles)].filter((title) => hasWords(title, words)).slice(0, 8)
    return {
      searchList: found.map((title) => ({ keywords: translate(title, lang) })),
      categoryList: flatten(categoryTree(lang)).filter(({ name }) => hasWords(text(name), words)),
    }
  },
})
