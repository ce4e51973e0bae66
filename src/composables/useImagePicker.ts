import { getCurrentScope, onScopeDispose } from 'vue'
import { tell } from '@/app/dialogs'
import {
  type ChooseImageOptions,
  cancelChooseImageCompat,
  chooseImageCompat,
  createChooseImageRequestId,
  isPickerBusy,
} from '@/app/media/chooseImage'
import texts from '@/app/texts/pictures'
import { toast } from '@/app/toast'
import { useText } from '@/i18n/useText'

/**
 * The picker for a page: `const files = await pickImages({ count: 9 })`, within the tap. It tells a failure, and closes
 * with its page. No files come after a cancel or a failure, or once the page is gone. `tellFailure` takes
 * the picker's own message, in place of the usual toast.
 */
export function useImagePicker(tellFailure?: (message: string) => unknown) {
  const t = useText(texts)
  const scope = getCurrentScope()
  const open = new Set<string>()
  onScopeDispose(() => {
    for (const requestId of open) cancelChooseImageCompat(requestId)
  })

  return async (options: Omit<ChooseImageOptions, 'requestId'> = {}): Promise<File[]> => {
    const requestId = createChooseImageRequestId()
    open.add(requestId)
    const picked = await chooseImageCompat({ ...options, requestId })
    open.delete(requestId)
    if (scope?.active === false) return []
    if (picked.is === 'failed' && !isPickerBusy(picked))
      void (tellFailure ? tellFailure(picked.message) : toast(t('imageSelectFailed')))
    if (picked.is !== 'chosen') return []
    const { count = 1 } = options
    const chosen = picked.files.length
    // A toast would give way to the sign that the upload runs.
    if (chosen > count) await tell({ text: t('onlyFirst', { chosen, count }) })
    return picked.files.slice(0, count)
  }
}
