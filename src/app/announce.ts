import { ref } from 'vue'

/** What `QuelToast` holds for screen readers alone. */
export const announced = ref('')
let timer: ReturnType<typeof setTimeout> | undefined

/** Tells a screen reader what has changed on the page: nothing was found, a line is gone, another video plays. */
export function announce(text: string): void {
  clearTimeout(timer)
  announced.value = ''
  // The same words are only read again after a pause, and somebody who walks over the page later must not find them.
  timer = setTimeout(() => {
    announced.value = text
    timer = setTimeout(() => {
      announced.value = ''
    }, 1000)
  }, 100)
}
