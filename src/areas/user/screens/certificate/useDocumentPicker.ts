// Choosing the photos of a document, with a question after each pick that leaves room for more.

import { ask, choose } from '@/app/dialogs'
import { type ImageSource, usualImageSources } from '@/app/media/chooseImage'
import { toast } from '@/app/toast'
import { rulesOf } from '@/areas/user/documents/userDocument'
import texts from '@/areas/user/texts/certificate'
import { useImagePicker } from '@/composables/useImagePicker'
import { useText } from '@/i18n/useText'
import { openAppSettings } from '@/platform/device'

const t = useText(texts)

/**
 * The camera is tested first, so a message that names both sources counts as the camera. One that
 * names neither gives the usual sources.
 */
function sourcesNamedIn(message: string): ImageSource[] {
  if (/camera/i.test(message)) return ['camera']
  return /album|gallery/i.test(message) ? ['album'] : usualImageSources()
}

async function handleChooseImageFail(message: string): Promise<void> {
  // A failure without a message is passed over in silence.
  if (!message) return
  const typeText = sourcesNamedIn(message)
    .map((source) => t(`sourceType.${source}`))
    .join(' / ')
  // Only a message that speaks of permission leads to the offer to open the settings. Any other
  // failure is just a toast.
  if (!/deny|denied|permission|auth/i.test(message)) return toast(t('invokeFailed', { typeText }))
  const question = { title: t('permissionTitle'), text: t('permissionContent', { typeText }), confirm: t('goSetting') }
  if (await ask(question)) await openAppSettings()
}

/** Returns `chooseDocumentImages`, which gives the photos to send: none when the user gives up. */
export function useDocumentPicker() {
  const pickImages = useImagePicker(handleChooseImageFail)

  // Calls itself with everything chosen so far as `before`, until the limit is reached or the user
  // submits or gives up. Giving up in a later round returns an empty list too, so the photos of
  // earlier rounds are dropped with it.
  return async function chooseDocumentImages(kind: string, title: string, before: File[] = []): Promise<File[]> {
    const { most, required } = rulesOf(kind)
    // Asks only for the room that is left: with a limit of 5 and 2 photos chosen, the count is 3.
    const picked = await pickImages({ count: most - before.length, sourceType: usualImageSources() })
    if (!picked.length) return []
    const chosen = [...before, ...picked]
    // Tested before the questions, as a full set leaves nothing to ask.
    if (chosen.length >= most) return chosen

    // Below the minimum there is no way to submit: with 2 required and 1 chosen, the text asks for
    // 1 more, and declining gives no photos.
    if (chosen.length < required) {
      const text = t('continueSelectContent', { title, required, remain: required - chosen.length })
      if (await ask({ title: t('continueSelectTitle'), text, confirm: t('continueAdd') }))
        return chooseDocumentImages(kind, title, chosen)
      void toast(t('requiredUpload', { title, required }))
      return []
    }

    const answer = await choose({
      title: t('passportSelectionTitle'),
      text: t('passportSelectionContent', { selected: chosen.length, max: most }),
      confirm: t('continueAdd'),
      cancel: t('submitNow'),
    })
    if (answer === 'confirmed') return chooseDocumentImages(kind, title, chosen)
    // Only the button submits; Escape and the back key don't.
    return answer === 'cancelled' ? chosen : []
  }
}
