import { currentDialog, type DialogResult } from '@/platform/dialogs'

/** What a dialog asks at the moment, if any. */
export function question() {
  const open = currentDialog()
  return open?.kind === 'dialog' ? open.request : undefined
}

export function answer(result: DialogResult): void {
  const open = currentDialog()
  if (open?.kind === 'dialog') open.settle(result)
}
