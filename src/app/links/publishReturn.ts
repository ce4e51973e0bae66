// Where the user started to write. It travels in the query from the compose page to the new post, whose back button
// then leads to the nationwide list.

import { type PageLink, pageLink } from '@/lib/pageLink'

export interface ForumPublishReturnContext {
  scope: 'zenkoku' | ''
  from: 'home' | ''
}

/** A page's query, or a context. */
type Source = { return_scope?: string; scope?: string; return_from?: string; from?: string }

const says = (word: string, text = '') => text.trim().toLowerCase() === word

function resolveForumPublishReturnContext(source: Source = {}): ForumPublishReturnContext {
  if (!says('zenkoku', source.return_scope || source.scope)) return { scope: '', from: '' }
  return { scope: 'zenkoku', from: says('home', source.return_from || source.from) ? 'home' : '' }
}

export function appendForumPublishReturnContext(link: PageLink, source?: Source): PageLink {
  const { scope, from } = resolveForumPublishReturnContext(source)
  return pageLink(link, { return_scope: scope, return_from: from })
}

/** Undefined without a context. */
export function buildForumPublishReturnListUrl(source?: Source): PageLink | undefined {
  const { scope, from } = resolveForumPublishReturnContext(source)
  return scope ? pageLink('/pages/forum/v2/postList', { scope, from }) : undefined
}
