// The boards that a user's record names: where they moderate, and where they are muted or blocked.

import type { BoardOption } from '@/areas/admin/centre/useBoardOptions'
import { firstText, type Id, idOf, listOf, numberOf, recordOf } from '@/lib/fields'

/** As the record has it: either field may be empty. */
export interface NamedBoard {
  id: Id
  name: string
}

/** From a list, or from a record with `categories`. */
export const readNamedBoards = (value: unknown): NamedBoard[] =>
  listOf(Array.isArray(value) ? value : recordOf(value).categories)
    .map(recordOf)
    .map((entry) => ({
      id: idOf(entry.category_id ?? entry.id),
      name: firstText(entry.category_name, entry.name, entry.board_name, entry.title, entry.label),
    }))

/** Each board once, under the id and name of its option where it has one. */
export function normalizePenaltyBoards(named: readonly NamedBoard[], options: readonly BoardOption[]): NamedBoard[] {
  const optionOf = ({ id, name }: NamedBoard) =>
    options.find((option) => option.id === id) ?? options.find(({ rawName }) => rawName === name)
  return named
    .map((board) => optionOf(board) ?? board)
    .filter(({ id, name }) => numberOf(id) && name)
    .filter(({ id }, i, all) => all.findIndex((other) => other.id === id) === i)
}

/** Where a penalty can be lifted: the boards of the first field that names any, as far as the centre offers them. */
export function getRelieveBoards(fields: readonly NamedBoard[][], options: readonly BoardOption[]): NamedBoard[] {
  const named = fields.map((field) => normalizePenaltyBoards(field, options)).find((boards) => boards.length) ?? []
  return named.filter(({ id }) => options.some((option) => option.id === id))
}
