import { copy } from '@/app/copy'
import { webPageRoute } from '@/app/links/advertLink'
import { ownPageOf } from '@/app/links/ownAddress'
import texts from '@/areas/forum/texts/links'
import { useText } from '@/i18n/useText'
import { openInBrowser } from '@/platform/device'
import { openPage } from '@/platform/pages'
import { normalizeForumLinkUrl } from './linkSegments'
import { sanitizeForumLinkUrl } from './linkTargets'
import { openForumAppLink } from './useForumLinks'

const t = useText(texts)

/** Opens a link that somebody has typed: as one of our pages where it means one, and never with credentials. */
export async function openDetectedLink(address: string, normalized = false): Promise<void> {
  const url = sanitizeForumLinkUrl(normalized ? address : normalizeForumLinkUrl(address))
  if (!url || openForumAppLink(url)) return
  // Whoever writes a post can't lead others into their settings: such a page of ours opens as for any web site.
  if (!ownPageOf(url) && openPage(webPageRoute(url, t('externalLinkTitle')))) return
  if (!(await openInBrowser(url))) await copy(url, t('linkCopied'))
}
