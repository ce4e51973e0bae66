import type { PageLink } from '@/lib/pageLink'
import { onBackKey, pageBelow, relaunch, usePage } from '@/platform/pages'

export interface WaysBack {
  /** Where back leads when no page lies below. */
  list: PageLink
  /** The compose page, to which back never leads. */
  compose: PageLink
  /** Where back leads whatever lies below, as it does after publishing. */
  returnList?: PageLink | ''
}

/** The way back from a post. */
export function usePostBack({ list, compose, returnList }: WaysBack): () => void {
  const page = usePage()
  if (returnList) onBackKey(() => relaunch(returnList))

  return function goBack() {
    if (!page.isTop()) return
    if (returnList || pageBelow(page)?.path === compose) relaunch(returnList || list)
    else page.close()
  }
}
