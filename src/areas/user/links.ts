import type { PageLink } from '@/lib/pageLink'

export const editProfileLink = (): PageLink => '/pages/user/setting/user'
