import { computed, onScopeDispose, type Ref, ref } from 'vue'
import { type Keyboard, keyboardOverWindow, onKeyboardChange } from '@/platform/keyboard'

export function useKeyboard(): Readonly<Ref<Keyboard>> {
  const keyboard = ref(keyboardOverWindow())
  onScopeDispose(
    onKeyboardChange(() => {
      keyboard.value = keyboardOverWindow()
    }),
  )
  return keyboard
}

/** The `bottom`, in pixels, at which something fixed stands on the keyboard. 0 without one. */
export function useKeyboardInset(): Readonly<Ref<number>> {
  const keyboard = useKeyboard()
  return computed(() => keyboard.value.inset)
}
