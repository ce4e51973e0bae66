// After a tap that got no answer, nobody knows what it has done. All that its page shows of the server is asked for again
// as soon as the server can be reached, and another try waits for that.

import { onScopeDispose } from 'vue'
import { callRaw } from '@/app/http/request'
import { onNetworkChange } from '@/platform/device'
import { pageHere, topPage, type Visit } from '@/platform/pages'

/** Whether the server has something new; undefined without an answer. */
type Look = () => Promise<boolean | undefined>

const PROBE_LIMIT = 10_000
const FIRST_PAUSE = 2000
const LONGEST_PAUSE = 5000

/** In place of the page's own requests, which would tell each time that there is no connection. */
async function isReachable(): Promise<boolean> {
  const { status } = await callRaw('GET', '/kobanest/notice/getUnreadCounts', undefined, { timeout: PROBE_LIMIT })
  return status > 0 && status < 500
}

/** Ends early when the phone has a connection again. */
const pause = (ms: number) =>
  new Promise<void>((goOn) => {
    const end = () => {
      clearTimeout(timer)
      stop()
      goOn()
    }
    const timer = setTimeout(end, ms)
    const stop = onNetworkChange((type) => type !== 'none' && end())
  })

function createPageView(page: Visit) {
  const looks = new Set<Look>()
  /** How many taps got no answer. */
  let lost = 0
  /** After how many of these the page has loaded anew. */
  let settled = 0
  let looking: ReturnType<Look> | undefined
  let following: Promise<void> | undefined

  /** The last first: tabs drop the lists that are out of sight. */
  const refresh = () => Promise.all([...looks].reverse().map((run) => run()))

  async function look(): ReturnType<Look> {
    const upTo = lost
    if (!(await isReachable())) return undefined
    const found = await refresh()
    if (found.includes(undefined)) return undefined
    settled = upTo
    return found.includes(true)
  }

  async function lookAgain(): ReturnType<Look> {
    if (settled === lost) return false
    looking ??= look().finally(() => {
      looking = undefined
    })
    return looking
  }

  /** Until the page shows what the server has, or is left. */
  async function follow(): Promise<void> {
    for (let ms = FIRST_PAUSE; page.isOpen() && settled < lost; ms = Math.min(2 * ms, LONGEST_PAUSE)) {
      const rest = pause(ms)
      if ((await lookAgain()) === undefined) await rest
    }
  }

  function noteLostAnswer(): Promise<void> {
    lost += 1
    following ??= follow().finally(() => {
      following = undefined
    })
    return following
  }

  return { looks, refresh, lookAgain, noteLostAnswer }
}

const views = new WeakMap<Visit, ReturnType<typeof createPageView>>()

function viewOf(page: Visit) {
  const view = views.get(page) ?? createPageView(page)
  views.set(page, view)
  return view
}

/** What the page at hand shows of the server; undefined outside a page. */
export function usePageView() {
  const page = pageHere()
  return page && viewOf(page)
}

/** For a tap that no `useAction` carries out. Settles once the page on top shows what the server has. */
export async function afterLostAnswer(): Promise<void> {
  const page = topPage()
  if (!page) return
  await viewOf(page).noteLostAnswer()
  // The next page may show the same.
  if (!page.isOpen()) await afterLostAnswer()
}

/**
 * Differs when the server has something new. Numbers say nothing: how often a page was seen moves with each look, and
 * other users' likes come all the time.
 */
export const newsIn = (data: unknown): string | undefined =>
  JSON.stringify(data, (_name, value) => (typeof value === 'number' ? undefined : value))

/** For a load that is neither a `useRecord` nor a `usePagedList`. It shows neither that it runs nor that it has failed. */
export function onLostAnswer(look: Look): void {
  const view = usePageView()
  if (!view) return
  view.looks.add(look)
  onScopeDispose(() => view.looks.delete(look))
}
