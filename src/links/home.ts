import { type LinkId, pageLink } from '@/lib/pageLink'

/** The home page, which takes the region as the user's own. */
export const homeLink = (region?: { id: LinkId; name: string }) =>
  pageLink('/pages/index', { id: region?.id, name: region?.name })

export const newsLink = (id: LinkId, title = '') => pageLink('/pages/article/details', { id, title })

export const localNewsLink = (selection: object, label: string) =>
  pageLink('/pages/article/local-rss', { selection: JSON.stringify(selection), label })
