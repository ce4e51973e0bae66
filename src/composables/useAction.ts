import { getCurrentScope, shallowReactive } from 'vue'
import { type AskOptions, ask, whileLoading } from '@/app/dialogs'
import { type Failure, type Result, tellFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import { noteUser } from '@/stores/stored'
import { settle } from './settle'

type Key = string | number

export interface ActionSteps<T> {
  /** A row's id, or a button's name: actions with different keys run side by side. */
  key?: Key
  /** Asks first. */
  confirm?: AskOptions
  /** Blocks the whole app with this text while the call runs. */
  loading?: string
  call: () => Promise<Result<T>>
  /** After a success, even if the page has closed meanwhile: for stores, caches and other pages. */
  sync?: (data: T) => void
  /** The toast after a success; `msg` is the server's text. */
  success?: string | ((data: T, msg: string) => string)
  /** After a success, on a page that is still open. The action stays busy until this has settled. */
  done?: (data: T) => unknown
  /** The toast after a failure for which the server gives no reason. */
  failure?: string
  /** In place of that toast on a page that is still open: to put the reason under a field, or to undo a change. */
  failed?: (result: Failure) => unknown
  /** After a failure, on a page that is still open: loads what the call may have changed all the same. */
  lookAgain?: () => unknown
  /** Nobody has tapped for it: a failure is told by `failed`, or not at all. */
  unbidden?: boolean
}

/**
 * What a tap does on the server: `action.run({ confirm, call, done })`. It runs once however often the user taps, and
 * tells a failure once, also when the page has closed meanwhile. Of a former user's action nothing is left to do.
 */
export function useAction() {
  const scope = getCurrentScope()
  const running = shallowReactive(new Map<string, 'confirming' | 'busy'>())

  async function perform<T>(key: string, steps: ActionSteps<T>): Promise<boolean> {
    const { confirm, loading, success } = steps
    const isOpen = () => scope?.active !== false
    const sameUser = noteUser()
    if (!isOpen() || (confirm && !((await ask(confirm)) && isOpen() && sameUser()))) return false
    running.set(key, 'busy')
    const request = settle(steps.call)
    const result = await (loading === undefined ? request : whileLoading(loading, request))
    if (result.ok) steps.sync?.(result.data)
    else if (result.why === 'dropped') return false
    const tell = () => steps.unbidden || tellFailure(result, steps.failure)
    if (!isOpen()) {
      tell()
      return false
    }

    if (result.ok) {
      const text = typeof success === 'function' ? success(result.data, result.msg) : success
      if (text) void toast(text, { icon: 'success' })
      await steps.done?.(result.data)
    } else {
      if (steps.failed) await steps.failed(result)
      else tell()
      void steps.lookAgain?.()
    }
    return result.ok
  }

  /** True when the call has succeeded and `done` has run. */
  async function run<T>(steps: ActionSteps<T>): Promise<boolean> {
    const key = String(steps.key ?? '')
    if (running.has(key)) return false
    running.set(key, 'confirming')
    try {
      return await perform(key, steps)
    } finally {
      running.delete(key)
    }
  }

  /** Whether the action with this key is waiting for the server; without a key, whether any is. */
  const busy = (key?: Key): boolean =>
    key === undefined ? [...running.values()].includes('busy') : running.get(String(key)) === 'busy'

  return { run, busy }
}
