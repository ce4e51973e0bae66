import { type Fields, firstText, type Id, idOf, listOf, recordOf, textOf } from '@/lib/fields'

export interface MallCategoryNode {
  id: Id
  name: string
  image: string
  description: string
  /** The first two letters of the language into which the server has translated the name. */
  translatedInto?: string
  childlist: MallCategoryNode[]
}

const translatedInto = ({ translation_status, translation_lang }: Fields) =>
  /^(translated|manual)$/i.test(textOf(translation_status))
    ? textOf(translation_lang).slice(0, 2).toLowerCase()
    : undefined

export const readCategoryTree = (rows: unknown): MallCategoryNode[] =>
  listOf(rows)
    .map(recordOf)
    .map((row) => ({
      id: idOf(row.id),
      name: firstText(row.name, row.title, row.label),
      image: textOf(row.image),
      description: textOf(row.description),
      translatedInto: translatedInto(row),
      childlist: readCategoryTree(row.childlist ?? row.children ?? row.child),
    }))

export const hasCategoryChildren = ({ childlist }: MallCategoryNode): boolean => childlist.length > 0

/** The names on all levels that are not in the language yet. */
export function collectCategoryNames(tree: readonly MallCategoryNode[], lang: string): string[] {
  const names = tree.flatMap(({ name, translatedInto, childlist }) => [
    translatedInto === lang.slice(0, 2) ? '' : name,
    ...collectCategoryNames(childlist, lang),
  ])
  return [...new Set(names)].filter(Boolean)
}
