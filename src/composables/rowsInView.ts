// Which rows of a long list are on the screen, for work that is too costly to do for a thousand. It is measured when
// somebody asks: an observer on every row would slow each frame of scrolling.

import { onScopeDispose } from 'vue'

interface DrawnList {
  /** Has one child for each group. */
  element: HTMLElement | undefined
  groups: readonly (readonly unknown[])[]
}

const lists = new Set<() => DrawnList>()

/** For the component that draws the rows. */
export function reportRows(list: () => DrawnList): void {
  lists.add(list)
  onScopeDispose(() => lists.delete(list))
}

/** A binary search for the first child that reaches below `y`. */
function childAt({ children }: HTMLElement, y: number): number {
  let [low, high] = [0, children.length]
  while (low < high) {
    const middle = (low + high) >> 1
    if (children[middle].getBoundingClientRect().bottom > y) high = middle
    else low = middle + 1
  }
  return low
}

/** Those of the rows that are within one screen of the visible part of a page, or that no `LongRows` draws there. */
export function rowsInView<Row>(rows: readonly Row[], scroller: HTMLElement | undefined): Row[] {
  const far = new Set<unknown>()
  for (const list of lists) {
    const { element, groups } = list()
    if (!element || !scroller?.contains(element)) continue
    const [first, last] = [childAt(element, -innerHeight), childAt(element, 2 * innerHeight)]
    for (const [i, group] of groups.entries()) if (i < first || i > last) for (const row of group) far.add(row)
  }
  return rows.filter((row) => !far.has(row))
}
