import { computed, inject, type Ref } from 'vue'
import { onBackKey, providedVisit } from '@/platform/pages'
import { useModal } from './useModal'

/**
 * For what lies over one page, such as a sheet: it is modal, and the back key closes it too. Teleport it to `pageBox`,
 * beside the page's scroller; outside a page there is none.
 */
export function usePageLayer(box: Ref<HTMLElement | undefined>, close: () => void) {
  const visit = inject(providedVisit, undefined)
  useModal(box, close)
  if (visit)
    onBackKey(() => {
      close()
      return true
    })
  return { pageBox: computed(() => visit?.scroller?.parentElement) }
}
