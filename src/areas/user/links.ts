/*
 * Builds the in-app links to the profile editor, the help list and a single help article.
 */
import { type Id, type PageLink, pageLink } from '@/lib/pageLink'

export const editProfileLink = (): PageLink => '/pages/user/setting/user'

export const helpListLink = (title: string) => pageLink('/pages/user/setting/helpList', { title })

export const helpArticleLink = (id: Id) => pageLink('/pages/user/setting/helpDetails', { id })
