// Questions over the page. One shows at a time; a further one waits until it is answered.
import { shallowRef } from 'vue'
import { holdBackKey } from './pages'

export interface DialogRequest {
  title: string
  text: string
  confirm: string
  /** Without it there is only one way out. */
  cancel?: string
  /** The act can't be undone. */
  danger?: boolean
}

export interface ActionSheetRequest {
  title?: string
  actions: { name: string; danger?: boolean }[]
}

type Open =
  | { kind: 'dialog'; request: DialogRequest; settle: (confirmed: boolean) => void }
  | { kind: 'actions'; request: ActionSheetRequest; settle: (chosen: number) => void }

const queue = shallowRef<readonly Open[]>([])

/** What `DialogHost` draws. */
export const openDialog = () => queue.value[0]

function ask(open: Open): void {
  queue.value = [...queue.value, open]
}

function next(): void {
  queue.value = queue.value.slice(1)
}

export function showDialog(request: DialogRequest): Promise<'confirmed' | 'cancelled'> {
  return new Promise((answer) =>
    ask({
      kind: 'dialog',
      request,
      settle(confirmed) {
        next()
        answer(confirmed ? 'confirmed' : 'cancelled')
      },
    }),
  )
}

/** The position of the chosen action, or -1. */
export function showActionSheet(request: ActionSheetRequest): Promise<number> {
  return new Promise((answer) =>
    ask({
      kind: 'actions',
      request,
      settle(chosen) {
        next()
        answer(chosen)
      },
    }),
  )
}

/** The back key, the mask and Escape dismiss what can be dismissed. */
export function dismissDialog(): void {
  const open = openDialog()
  if (open?.kind === 'actions') open.settle(-1)
  else if (open?.request.cancel !== undefined) open.settle(false)
}

holdBackKey(() => {
  if (!openDialog()) return false
  dismissDialog()
  return true
})
