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

export function getLegalDocUrl(kind: LegalDocKind): string {
  const site = config.h5url.replace(/#?\/?$/, '').replace(/\/?#?$/, '')
  return `${site}/static/pages/legal/${DOCUMENTS[kind]}.ja-JP.html`
}

export function openLegalDoc(kind: LegalDocKind, title: string): void {
  openPage(webPageRoute(getLegalDocUrl(kind), title))
}
