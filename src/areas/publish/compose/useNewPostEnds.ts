// The two ends of writing a new post.

import { tell } from '@/app/dialogs'
import { toast } from '@/app/toast'
import { askAboutDraft } from '@/areas/publish/cancelDialogs'
import { isNewPostDirty } from '@/areas/publish/form/composeForm'
import type { DiscoverSubmitOutcome } from '@/areas/publish/submitOutcome'
import texts from '@/areas/publish/texts/compose'
import type { Draft } from '@/areas/publish/useDraft'
import { usePageTimer } from '@/composables/usePageTimer'
import { useText } from '@/i18n/useText'
import { onPageShow, restartPages, usePage } from '@/platform/pages'
import type { ComposeState } from './useComposeState'

const t = useText(texts)

export function useNewPostEnds({ form, media }: ComposeState) {
  const page = usePage()
  const timer = usePageTimer()
  return {
    /** Two pages may lie on each other with the same draft: the lower one takes over what the upper one has left. */
    follow: (draft: Draft) =>
      onPageShow((first) => {
        if (!first && draft.isOthers()) restartPages((visit) => visit === page)
      }),
    /** Asks about a form that holds something. `discard` learns whether the user was asked. */
    async cancel(draft: Draft, discard: (asked: boolean) => void = draft.clear): Promise<void> {
      const asks = isNewPostDirty(form) || media.uploadingCount > 0
      const choice = asks ? await askAboutDraft() : 'discard'
      if (choice === 'keep' && !draft.save()) return tell({ title: t('draftNotKept'), text: t('draftNotKeptDesc') })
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
