import type { Page } from '@playwright/test'
import { topPage } from './app'

export const POST = '/pages/forum/v2/postDetails'

/** The ids are named in dev-server/data/forum/text/README.md. */
export const postAddress = (id: number) => `${POST}?id=${id}`
export const postPage = (page: Page) => topPage(page, POST)
