// The two ends of writing a new post.
import { toast } from '@/app/toast'
import { askAboutDraft } from '@/areas/publish/cancelDialogs'
import { isNewPostDirty } from '@/areas/publish/form/composeForm'
import type { DiscoverSubmitOutcome } from '@/areas/publish/submitOutcome'
import texts from '@/areas/publish/texts/compose'
import { usePageTimer } from '@/composables/usePageTimer'
import { useText } from '@/i18n/useText'
import { usePage } from '@/platform/pages'
import type { ComposeState } from './useComposeState'

const t = useText(texts)

export function useNewPostEnds({ form, media }: ComposeState) {
  const page = usePage()
  const timer = usePageTimer()
  return {
    /** Asks about a form that holds something. `discard` learns whether the user was asked. */
    async cancel(discard: (asked: boolean) => void): Promise<void> {
      const asks = isNewPostDirty(form) || media.uploadingCount > 0
      const choice = asks ? await askAboutDraft() : 'discard'
      if (choice === 'discard') discard(asks)
      if (choice !== 'stay') page.close()
    },
    /** What was sent stays on the page until it leaves: an empty form would look like a lost post. */
    published({ pendingAudit }: DiscoverSubmitOutcome, leave: () => unknown): void {
      void toast(t(pendingAudit ? 'publishPendingAudit' : 'publishSuccess'), { icon: 'success' })
      timer.after(800, leave)
    },
  }
}
