import type { PageLink } from '@/lib/pageLink'
import { openPage } from '@/platform/pages'
import { ensureLoggedIn } from '@/session/signIn'

/** A guest gets the sign-in page instead, with no way on to the link: it may name a user that there isn't yet. */
export const openOwn = (link: PageLink) => ensureLoggedIn() && openPage(link)
