import { buildForumPublishReturnListUrl } from '@/app/links/publishReturn'
import { onBackKey, pageBelow, relaunch, usePage } from '@/platform/pages'

export const POST_LIST = '/pages/forum/v2/postList'

/** The way back from a post. After publishing it leads to the list, and never to the compose page. */
export function usePostBack(): () => void {
  const page = usePage()
  const returnList = buildForumPublishReturnListUrl(page.query)
  if (returnList) onBackKey(() => relaunch(returnList))

  return function goBack() {
    if (!page.isTop()) return
    if (returnList || pageBelow(page)?.path === '/pages/forum/v2/release') relaunch(returnList || POST_LIST)
    else page.close()
  }
}
