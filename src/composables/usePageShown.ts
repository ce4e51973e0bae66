import { type Ref, readonly, ref } from 'vue'
import { onPageHide, onPageShow } from '@/platform/pages'

/** Whether the page is in sight, for parts of it that load or poll only then. */
export function usePageShown(): Readonly<Ref<boolean>> {
  const shown = ref(false)
  onPageShow(() => {
    shown.value = true
  })
  onPageHide(() => {
    shown.value = false
  })
  return readonly(shown)
}
