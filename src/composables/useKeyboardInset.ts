import { onScopeDispose, type Ref, ref } from 'vue'
import { keyboardInset, onKeyboardChange } from '@/platform/keyboard'

/** The `bottom`, in pixels, at which something fixed stands on the keyboard. 0 without one. */
export function useKeyboardInset(): Readonly<Ref<number>> {
  const inset = ref(keyboardInset())
  onScopeDispose(
    onKeyboardChange(() => {
      inset.value = keyboardInset()
    }),
  )
  return inset
}
