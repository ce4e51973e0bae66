// Which rows of a long list are on the screen, for work that is too costly to do for a thousand. It is measured when
// somebody asks: an observer on every row would slow each frame of scrolling.
import { onScopeDispose } from 'vue'

interface DrawnList {
  /** Has a child for each block, and that a child for each group of rows. */
  element: HTMLElement | undefined
  blocks: unknown[][][]
}

const lists = new Set<() => DrawnList>()

/** For the component that draws the rows. */
export function reportRows(list: () => DrawnList): void {
  lists.add(list)
  onScopeDispose(() => lists.delete(list))
}

/** A binary search for the first child that reaches below `y`, else the last. */
function childAt({ children }: Element, y: number): number {
  let [low, high] = [0, children.length - 1]
  while (low < high) {
    const middle = (low + high) >> 1
    if (children[middle].getBoundingClientRect().bottom > y) high = middle
    else low = middle + 1
  }
  return low
}

/** The number of the group at `y`, counted through all blocks. */
function groupAt(list: Element, y: number): number {
  const block = childAt(list, y)
  return block * list.children[0].childElementCount + childAt(list.children[block], y)
}

/** Those of the rows that are within one screen of the visible part of a page, or that no `LongRows` draws there. */
export function rowsInView<Row>(rows: readonly Row[], scroller: HTMLElement | undefined): Row[] {
  const far = new Set<unknown>()
  for (const list of lists) {
    const { element, blocks } = list()
    if (!element?.firstElementChild || !scroller?.contains(element)) continue
    const [first, last] = [groupAt(element, -innerHeight), groupAt(element, 2 * innerHeight)]
    for (const [i, group] of blocks.flat().entries()) if (i < first || i > last) for (const row of group) far.add(row)
  }
  return rows.filter((row) => !far.has(row))
}
