// The link under which a post travels: its page on the web, which offers to open the same page in the app.

import { recordOf, textOf } from '@/lib/fields'
import type { SharePayload } from '@/lib/sharePayload'

/** The web build's address up to "/#/". One that can't be used is replaced by the main site's. */
export function shareBase(origin: string, mainH5Origin: string): string {
  const base = origin.trim().split('/#')[0].replace(/\/+$/, '')
  return `${/^https?:\/\/[^/]/i.test(base) ? base : mainH5Origin}/#/`
}

function buildForumShareUrl(post: unknown, postId: unknown, base: string): string {
  const id = Number(recordOf(post).id || postId)
  return id ? `${base}pages/forum/v2/postDetails?id=${id}&open_app=1` : base
}

export function buildForumSharePayload(post: unknown, postId: unknown, base: string): SharePayload {
  const title = textOf(recordOf(post).title) || 'KOBANEST'
  return { title, text: title, url: buildForumShareUrl(post, postId, base) }
}
