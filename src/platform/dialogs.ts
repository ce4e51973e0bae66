// Dialogs and action sheets. One shows at a time; the others wait in a queue.

import { type Component, shallowRef } from 'vue'
import { holdBackKey } from './pages'

export interface DialogRequest {
  title: string
  text: string
  confirm: string
  /** Without it there is only one way out. */
  cancel?: string
  /** The act can't be undone. */
  danger?: boolean
  /** When this settles, the question is no longer one, and the dialog is dismissed. */
  until?: Promise<unknown>
}

/** "cancelled" is a tap on the cancel button; "dismissed" is the back key, Escape or a tap beside the dialog. */
export type DialogResult = 'confirmed' | 'cancelled' | 'dismissed'

export interface ActionSheetRequest {
  title?: string
  actions: { name: string; icon?: Component; danger?: boolean }[]
}

type Open =
  | { kind: 'dialog'; request: DialogRequest; settle: (result: DialogResult) => void }
  | { kind: 'actions'; request: ActionSheetRequest; settle: (chosen: number) => void }

const queue = shallowRef<readonly Open[]>([])

/** What `DialogHost` draws. */
export const currentDialog = () => queue.value[0]

/** Asks when its turn comes. A second tap on a closing dialog must not answer the next one. */
function ask<T>(make: (settle: (answer: T) => void) => Open): Promise<T> {
  return new Promise((answer) => {
    const open = make((chosen) => {
      queue.value = queue.value.filter((other) => other !== open)
      answer(chosen)
    })
    queue.value = [...queue.value, open]
  })
}

export function showDialog(request: DialogRequest): Promise<DialogResult> {
  return ask((settle) => {
    void request.until?.then(() => settle('dismissed'))
    return { kind: 'dialog', request, settle }
  })
}

/** The position of the chosen action, or -1. */
export function showActionSheet(request: ActionSheetRequest): Promise<number> {
  return ask((settle) => ({ kind: 'actions', request, settle }))
}

function dismiss(open?: Open): void {
  if (open?.kind === 'actions') open.settle(-1)
  else if (open?.request.cancel !== undefined) open.settle('dismissed')
}

/** The back key, the mask and Escape dismiss what can be dismissed. */
export const dismissDialog = (): void => dismiss(currentDialog())

/** Dismisses every question, also those in the queue. A notice with one button stays. */
export function dismissAllDialogs(): void {
  for (const open of queue.value) dismiss(open)
}

holdBackKey(() => {
  if (!currentDialog()) return false
  dismissDialog()
  return true
})
