import { afterDrawing } from '@/platform/device'
import { onPageScroll, onPageShow, usePage } from '@/platform/pages'
import { rowsInView } from './rowsInView'

/**
 * Spreads work on the rows of a long list over the scrolling. The function that is returned takes rows that need `work`:
 * up to `batch` rows get it at once; of more, a batch around the view gets it now and the others when they come near.
 */
export function useRowsInView<Row extends object>(
  rows: () => readonly Row[],
  batch: number,
  work: (rows: readonly Row[]) => void,
): (rows: readonly Row[]) => void {
  const page = usePage()
  const waiting = new WeakSet<Row>()
  let scheduled = false

  function workOn(some: readonly Row[]): void {
    for (const row of some) waiting.delete(row)
    if (some.length) work(some)
  }

  async function workNearView(): Promise<void> {
    if (scheduled) return
    scheduled = true
    // Measuring costs nothing once the browser has laid the page out.
    await afterDrawing()
    scheduled = false
    if (!page.isVisible()) return
    const due = rows().filter((row) => waiting.has(row))
    const near = due.length ? rowsInView(due, page.scroller) : []
    if (!near.length) return
    const from = Math.max(0, due.indexOf(near[0]) - Math.floor((batch - near.length) / 2))
    workOn(near.length >= batch ? near : [...new Set([...near, ...due.slice(from, from + batch)])])
  }

  onPageScroll(workNearView)
  onPageShow(workNearView)

  return (some) => {
    if (some.length <= batch) return workOn(some)
    for (const row of some) waiting.add(row)
    void workNearView()
  }
}
