// What a page sends, from now on. The lists grow as the requests go out.

import type { Page, Request } from '@playwright/test'

/** The end of a path, or a pattern for the whole address. */
type Address = string | RegExp

function collect<T>(page: Page, address: Address, read: (request: Request) => T): T[] {
  const matches = (url: string) => (address instanceof RegExp ? address.test(url) : url.split('?')[0].endsWith(address))
  const sent: T[] = []
  page.on('request', (request) => matches(request.url()) && sent.push(read(request)))
  return sent
}

export const requestsTo = (page: Page, address: Address) => collect(page, address, (request) => request.url())

export const bodiesTo = <Body = Record<string, unknown>>(page: Page, address: Address) =>
  collect<Body>(page, address, (request) => request.postDataJSON())

export const queriesTo = (page: Page, address: Address) =>
  collect(page, address, (request) => Object.fromEntries(new URL(request.url()).searchParams))
