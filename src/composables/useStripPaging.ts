import { watch } from 'vue'
import type { PagedRows } from './usePagedList'

/** Fewer cards may not fill the strip, and then nobody could scroll to its end. */
const FULL = 5

/** Loads more of a list in a sideways strip when its end is within `distance` px. Returns the strip's scroll handler. */
export function useStripPaging<Row>(list: () => PagedRows<Row>, distance: number): (event: Event) => void {
  watch(
    () => list().rows,
    ({ length }) => {
      if (length && length < FULL && list().state === 'idle') void list().loadMore()
    },
  )

  /** Once for each time that the end comes near: what has failed is tried again, but not without a pause. */
  let near = false
  return ({ currentTarget }) => {
    const { scrollLeft, scrollWidth, clientWidth } = currentTarget as HTMLElement
    const before = near
    near = scrollWidth - clientWidth - scrollLeft < distance
    if (near && !before && list().state !== 'paused') void list().loadMore()
  }
}
