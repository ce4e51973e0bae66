// How the lists of the management centre and the workbench leave the server.

import { recordOf } from '../../../src/lib/fields'
import { type Fields, page, text } from '../../routes'
import type { SamplePost } from '../forum/posts'

export function staffPage<T, Row>(found: readonly T[], body: Fields, row: (one: T) => Row) {
  const { data, total } = page(found, body)
  return { list: data.map((one) => row(one)), total }
}

const PICTURE = 1

export const picturesOf = ({ media }: SamplePost): string[] =>
  media
    .map(recordOf)
    .filter(({ type }) => type === PICTURE)
    .map(({ url }) => text(url))
