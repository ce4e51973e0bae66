// A block of a page that an operator has put together. Its settings are texts, as the page builder stored them.

import { webPageRoute } from '@/app/links/advertLink'
import { openRoute } from '@/app/navigation'
import { type Fields, listOf, recordOf, textOf } from '@/lib/fields'
import { normalizeHttpLink } from '@/lib/httpLink'
import { openPage } from '@/platform/pages'

export interface PageBuilderBlock {
  name: string
  type: string
  params: Fields
  style: Fields
  data: Fields[]
}

export function readBlock(item: unknown): PageBuilderBlock {
  const { name, type, params, style, data } = recordOf(item)
  return {
    name: textOf(name),
    type: textOf(type),
    params: recordOf(params),
    style: recordOf(style),
    data: listOf(data).map(recordOf),
  }
}

export const joinedIds = ({ data }: PageBuilderBlock, field: string): string =>
  data.map((row) => textOf(row[field])).join(',')

export function openBlockLink(link: unknown): void {
  const address = normalizeHttpLink(link)
  if (address) openPage(webPageRoute(address))
  else openRoute(textOf(link))
}
