// What a benchmark is written with. Each file *.bench.ts here adds its rows to the table of `npm run bench`:
//   bench('the cart', async ({ page }) => { …; await slowToPhone(page); record('Open the cart', await timeTap(…)) })

import { test as base, type Locator, type Page } from '@playwright/test'

export interface Sample {
  row: string
  value: number
  unit: string
  aim?: number
}

/** Starts as somebody who comes back to the app, with a region. */
export const bench = base.extend({
  context: async ({ context }, use) => {
    await context.addInitScript(() => {
      // Release builds write nothing.
      console.log = () => {}
      localStorage.regionId ??= '"19557"'
      localStorage['kobanest:index_region'] ??= '"東京都コアエリア"'
      localStorage['kobanest:index_region_lang'] ??= '"ja-JP"'
    })
    await use(context)
  },
})

/** A row that is recorded several times shows its median. */
export function record(row: string, value: number, { unit = 'ms', aim }: { unit?: string; aim?: number } = {}): void {
  const sample: Sample = { row, value, unit, aim }
  bench.info().annotations.push({ type: 'sample', description: JSON.stringify(sample) })
}

/** From a tap to the first frame in which the page of `route` is on top and has laid out `selector`. */
export async function timeTap(target: Locator, route: string, selector: string): Promise<number> {
  const page = target.page()
  await target.scrollIntoViewIfNeeded()
  // The page before has arrived and is at rest.
  await page.waitForTimeout(700)
  const watch = await page.evaluateHandle((selector) => {
    const time = new Promise<number>((resolve) => {
      const look = (tapped: number) =>
        requestAnimationFrame(() => {
          if (document.querySelector(selector)?.getBoundingClientRect().height) resolve(performance.now() - tapped)
          else look(tapped)
        })
      addEventListener('click', ({ timeStamp }) => look(timeStamp), { capture: true, once: true })
    })
    return { time }
  }, `.visit:not([inert], .page-leave-active)[data-page="${route}"] ${selector}`)
  await target.tap()
  return watch.evaluate(({ time }) => time)
}

/** The gaps between the frames drawn during an action, in ms. */
async function frameGaps(page: Page, action: () => Promise<unknown>): Promise<number[]> {
  const watch = await page.evaluateHandle(() => {
    const watch = { times: [performance.now()], running: true }
    const tick = () => {
      watch.times.push(performance.now())
      if (watch.running) requestAnimationFrame(tick)
    }
    requestAnimationFrame(tick)
    return watch
  })
  await action()
  return watch.evaluate((watch) => {
    watch.running = false
    return watch.times.slice(1).map((time, i) => time - watch.times[i])
  })
}

/** The longest that the screen stands still during an action and the second after it; 17 ms at best. */
export async function longestFrame(page: Page, action: () => Promise<unknown>): Promise<number> {
  return Math.max(...(await frameGaps(page, () => action().then(() => page.waitForTimeout(1000)))))
}

/** By how much all frames together came too late during an action and the second after it, beyond 50 ms each. */
export async function blockedTime(page: Page, action: () => Promise<unknown>): Promise<number> {
  const gaps = await frameGaps(page, () => action().then(() => page.waitForTimeout(1000)))
  return gaps.reduce((sum, gap) => sum + Math.max(0, gap - 50), 0)
}

/** The percentage of frames that come late during a fling over `distance` px; a positive one leads down the page. */
export async function lateFrames(page: Page, distance: number): Promise<number> {
  const devTools = await page.context().newCDPSession(page)
  const finger = { x: 180, y: 400, speed: 5000, gestureSourceType: 'touch' as const, yDistance: -distance }
  const gaps = await frameGaps(page, () => devTools.send('Input.synthesizeScrollGesture', finger))
  return (100 * gaps.filter((gap) => gap > 34).length) / gaps.length
}

/** What the script holds, in MB. */
export async function heap(page: Page): Promise<number> {
  const devTools = await page.context().newCDPSession(page)
  await devTools.send('HeapProfiler.collectGarbage')
  return (await devTools.send('Runtime.getHeapUsage')).usedSize / 2 ** 20
}
