// The operator's legal texts: static pages of the web site, in Japanese only, shown in the in-app web page.

import { webPageRoute } from '@/app/links/advertLink'
import { config } from '@/config'
import { openPage } from '@/platform/pages'

const DOCUMENTS = {
  privacy: 'privacy-policy',
  user: 'user-agreement',
  community: 'community-guidelines',
  tokushoho: 'tokushoho',
}
export type LegalDocKind = keyof typeof DOCUMENTS

const getLegalBaseUrl = (): string => config.h5url.replace(/#?\/?$/, '').replace(/\/?#?$/, '')

const getLegalDocUrl = (kind: LegalDocKind): string =>
  `${getLegalBaseUrl()}/static/pages/legal/${DOCUMENTS[kind]}.ja-JP.html`

export const legalDocLink = (kind: LegalDocKind, title: string) => webPageRoute(getLegalDocUrl(kind), title)

export function openLegalDoc(kind: LegalDocKind, title: string): void {
  openPage(legalDocLink(kind, title))
}
