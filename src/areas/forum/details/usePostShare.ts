import { computed, reactive } from 'vue'
import { copy } from '@/app/copy'
import { forumSharePayload } from '@/areas/forum/links/useForumLinks'
import texts from '@/areas/forum/texts/links'
import { useSystemShare } from '@/composables/useSystemShare'
import { useText } from '@/i18n/useText'
import { onPageHide } from '@/platform/pages'
import { reportPostShare } from './api'
import type { PostDetails } from './usePostDetails'

const t = useText(texts)

/** Shares a post through the phone's sheet, or through `ShareDialog` where there is none. */
export function usePostShare(details: PostDetails) {
  const payload = computed(() => forumSharePayload(details.post, details.id))
  const {
    share: openShareDialog,
    sharing: shareSubmitting,
    sheetOpen: showShareDialog,
  } = useSystemShare(() => payload.value, { onShared: report })

  async function report(): Promise<void> {
    const result = await reportPostShare(details.id)
    if (result.ok && details.post) details.post.shares += 1
  }

  function closeShareDialog(): void {
    showShareDialog.value = false
  }

  async function copyLink(): Promise<void> {
    if (!(await copy(payload.value.url, t('linkCopied'), t('copyLinkFailed')))) return
    closeShareDialog()
    void report()
  }

  onPageHide(closeShareDialog)
  const shareLinkText = computed(() => payload.value.url)
  return reactive({ shareLinkText, showShareDialog, shareSubmitting, openShareDialog, closeShareDialog, copyLink })
}
