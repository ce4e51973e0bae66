import { ask, tell } from '@/app/dialogs'
import { useText } from '@/i18n/useText'
import texts from './texts/updateModule'

const t = useText(texts)

/** Asks whether to take an update now. One that nobody may do without leaves no other answer. */
export async function offerUpdate(
  question: { title: string; text: string; confirm: string },
  enforced: boolean,
): Promise<boolean> {
  if (!enforced) return ask({ ...question, cancel: t('updateLater') })
  await tell(question)
  return true
}
