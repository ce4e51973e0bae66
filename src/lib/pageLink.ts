// Links to the app's own pages, checked by the compiler: a misspelt path or a query written by hand is a type error.

import { buildQuery } from './query'

/** Has the path of every page as a key; `app/routes.ts` fills it. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the route table
export interface RouteTable {}

declare const checked: unique symbol

/**
 * A path of the route table, or a path with a query from `pageLink`. It is a string at run time, so it can be compared,
 * stored, or put into another link's query. A string from outside becomes one through `toPageLink`.
 */
export type PageLink = keyof RouteTable | (string & { readonly [checked]: true })

/** The id of a record, or a number written in the code. */
export type LinkId = string | number
export type LinkQuery = Record<string, string | number | null | undefined>

/** `pageLink('/pages/product/goods', { id })`. Encodes the values and leaves out empty ones; 0 is a value. */
export function pageLink(base: PageLink, query: LinkQuery): PageLink {
  const text = buildQuery(Object.fromEntries(Object.entries(query).filter(([, value]) => value !== '')))
  return text ? (`${base}${base.includes('?') ? '&' : '?'}${text}` as PageLink) : base
}
