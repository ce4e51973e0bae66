// What a compose page asks before it is left. Dismissing a dialog, as the back key does, never discards.

import { choose } from '@/app/dialogs'
import { useText } from '@/i18n/useText'
import texts from './texts/compose'

const t = useText(texts)

export async function askAboutDraft(): Promise<'keep' | 'discard' | 'stay'> {
  const result = await choose({
    title: t('cancelPublishTitle'),
    text: t('cancelPublishDesc'),
    cancel: t('discardDraft'),
    confirm: t('keepDraft'),
  })
  return ({ confirmed: 'keep', cancelled: 'discard', dismissed: 'stay' } as const)[result]
}

export async function askToDiscardChanges(): Promise<boolean> {
  const result = await choose({
    title: t('cancelEditPostTitle'),
    text: t('cancelEditPostDesc'),
    cancel: t('discardChanges'),
    confirm: t('continueEditing'),
  })
  return result === 'cancelled'
}
