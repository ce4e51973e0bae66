import { type LinkId, type PageLink, pageLink } from '@/lib/pageLink'

export const editProfileLink = (): PageLink => '/pages/user/setting/user'

export const helpListLink = (title: string) => pageLink('/pages/user/setting/helpList', { title })

export const helpArticleLink = (id: LinkId) => pageLink('/pages/user/setting/helpDetails', { id })
