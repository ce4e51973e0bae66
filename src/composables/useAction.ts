import { getCurrentScope, shallowReactive } from 'vue'
import { type AskOptions, ask, whileLoading } from '@/app/dialogs'
import { type Failure, failureOf, isUnanswered, type Result, successOf, tellFailure } from '@/app/http/results'
import requestTexts from '@/app/texts/request'
import { toast } from '@/app/toast'
import { useText } from '@/i18n/useText'
import { noteUser } from '@/stores/stored'
import { usePageView } from './lostAnswers'
import { settle } from './settle'

type Key = string | number

const t = useText(requestTexts)

export interface ActionSteps<T> {
  /** A row's id, or a button's name: actions with different keys run side by side. */
  key?: Key
  /** Asks first, or has a function ask. */
  confirm?: AskOptions | (() => Promise<boolean>)
  /** Blocks the whole app with this text while the call runs. */
  loading?: string
  call: () => Promise<Result<T>>
  /** After a success, even if the page has closed meanwhile: for stores, caches and other pages. */
  sync?: (data: T) => void
  /** The toast after a success, wherever the user is by then; `msg` is the server's text. */
  success?: string | ((data: T, msg: string) => string)
  /** After a success, on a page that is still open. The action stays busy until this has settled. */
  done?: (data: T) => unknown
  /** The toast after a failure for which the server gives no reason. */
  failure?: string
  /** In place of that toast on a page that is still open: to put the reason under a field, or to undo a change. */
  failed?: (result: Failure) => unknown
  /** Nobody has tapped for it: a failure is told by `failed`, or not at all. */
  unbidden?: boolean
}

/**
 * What a tap does on the server: `action.run({ confirm, call, done })`. It runs once however often the user taps, and
 * tells its outcome once, also when the page has closed meanwhile. Of a former user's action nothing is left to do.
 * Without an answer the page shows anew what the server has, and the next try waits for that.
 */
export function useAction() {
  const scope = getCurrentScope()
  const view = usePageView()
  const running = shallowReactive(new Map<string, 'confirming' | 'busy'>())
  /** For each key whose last call got no answer: whether it has done its work; undefined without an answer to this. */
  const unsure = new Map<string, () => Promise<boolean | undefined>>()
  const isOpen = () => scope?.active !== false

  async function conclude<T>(steps: ActionSteps<T>, result: Result<T>): Promise<boolean> {
    const { success } = steps
    if (result.ok) {
      steps.sync?.(result.data)
      const text = typeof success === 'function' ? success(result.data, result.msg) : success
      if (text) void toast(text, { icon: 'success' })
      if (isOpen()) await steps.done?.(result.data)
    } else if (isOpen() && steps.failed) await steps.failed(result)
    else if (!steps.unbidden) tellFailure(result, steps.failure)
    return result.ok && isOpen()
  }

  function noteLostAnswer<T>(key: string, steps: ActionSteps<T>, { hasArrived }: Failure): void {
    void view?.noteLostAnswer()
    if (hasArrived)
      unsure.set(key, async () => {
        const arrived = await hasArrived()
        if (arrived) await conclude<unknown>(steps as ActionSteps<unknown>, successOf(undefined))
        return arrived
      })
    else if (view)
      unsure.set(key, async () => {
        const news = await view.lookAgain()
        if (news) void toast(t('seeFirst'))
        return news
      })
  }

  /** False where the last try has arrived after all, or nobody can tell. */
  async function needsAnotherTry(key: string, lookUp: () => Promise<boolean | undefined>): Promise<boolean> {
    running.set(key, 'busy')
    const arrived = await lookUp()
    running.set(key, 'confirming')
    if (arrived === undefined) tellFailure(failureOf('unreachable', t('networkRetry')))
    else unsure.delete(key)
    return arrived === false
  }

  async function perform<T>(key: string, steps: ActionSteps<T>): Promise<boolean> {
    const { confirm, loading } = steps
    const sameUser = noteUser()
    const mayGoOn = () => isOpen() && sameUser()
    const agree = typeof confirm === 'object' ? () => ask(confirm) : confirm
    const lookUp = unsure.get(key)
    if (lookUp && !(await needsAnotherTry(key, lookUp))) return false
    if (!mayGoOn() || (agree && !((await agree()) && mayGoOn()))) return false
    running.set(key, 'busy')
    const request = settle(steps.call)
    const result = await (loading === undefined ? request : whileLoading(loading, request))
    if (!result.ok && result.why === 'dropped') return false
    const succeeded = await conclude(steps, result)
    if (!result.ok && !steps.unbidden && isUnanswered(result)) noteLostAnswer(key, steps, result)
    return succeeded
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
