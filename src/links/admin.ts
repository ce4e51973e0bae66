import type { PageLink } from '@/lib/pageLink'

export const managementLink = (): PageLink => '/pages/user/management'
