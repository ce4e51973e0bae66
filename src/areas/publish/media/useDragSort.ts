import type Sortable from 'sortablejs'
import { type Ref, shallowRef, watch } from 'vue'
import { isYounger } from '@/lib/time'
import { vibrate } from '@/platform/device'

interface DragSortOptions {
  /** Selects the children that can be dragged. */
  items: string
  enabled: () => boolean
  move: (from: number, to: number) => void
}

/** Sorting by a long press or with the mouse. Returns whether a click is only the end of a drag. */
export function useDragSort(container: Ref<HTMLElement | undefined>, { items, enabled, move }: DragSortOptions) {
  const library = shallowRef<typeof Sortable>()
  let dragging = false
  let draggedAt = 0
  let formerNext: Node | null = null

  const options: Sortable.Options = {
    draggable: items,
    filter: '.remove',
    preventOnFilter: false,
    delay: 220,
    delayOnTouchOnly: true,
    touchStartThreshold: 12,
    // The same ghost for finger and mouse, outside the page that would clip it.
    forceFallback: true,
    fallbackOnBody: true,
    fallbackTolerance: 4,
    animation: 140,
    onChoose: vibrate,
    onStart({ item }) {
      dragging = true
      formerNext = item.nextSibling
    },
    onEnd({ item, from, oldDraggableIndex = 0, newDraggableIndex = 0 }) {
      dragging = false
      draggedAt = Date.now()
      // Vue moves the element itself, and must find it where it left it.
      from.insertBefore(item, formerNext)
      if (oldDraggableIndex !== newDraggableIndex) move(oldDraggableIndex, newDraggableIndex)
    },
  }

  watch(
    [container, enabled, library],
    async ([element, wanted, loaded], _, onCleanup) => {
      if (!element || !wanted) return
      if (!loaded) {
        // Offline the photos stay in their order; the next change tries again.
        library.value = (await import('sortablejs').catch(() => undefined))?.default
        return
      }
      const sortable = loaded.create(element, options)
      onCleanup(() => {
        sortable.destroy()
        dragging = false
      })
    },
    { immediate: true },
  )

  return () => dragging || isYounger(draggedAt, 400)
}
