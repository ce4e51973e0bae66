import { type Id, idOf, listOf, recordOf, textOf } from '@/lib/fields'

export interface MallCategoryNode {
  id: Id
  name: string
  image: string
  description: string
  childlist: MallCategoryNode[]
}

export const readCategoryTree = (rows: unknown): MallCategoryNode[] =>
  listOf(rows)
    .map(recordOf)
    .map((row) => ({
      id: idOf(row.id),
      name: textOf(row.name),
      image: textOf(row.image),
      description: textOf(row.description),
      childlist: readCategoryTree(row.childlist),
    }))

export const hasCategoryChildren = ({ childlist }: MallCategoryNode): boolean => childlist.length > 0
