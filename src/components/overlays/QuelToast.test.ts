import { mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { defineComponent, h, ref } from 'vue'
import { hideToast, toast } from '@/app/toast'
import QuelToast from './QuelToast.vue'
import SheetBox from './SheetBox.vue'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  hideToast()
  vi.useRealTimers()
})

/** What screen readers are told: with a sheet open, those of phones hear only what comes from inside it. */
const heard = () =>
  [...document.querySelectorAll('[role=status]')]
    .filter((place) => place.textContent && !place.querySelector('.k-toast[aria-hidden]'))
    .map((place) => [place.closest('[aria-modal]') ? 'inside' : 'outside', place.textContent])

test('a toast is heard once: inside an open sheet, outside when the sheet closes with it', async () => {
  const open = ref(true)
  const app = defineComponent(() => () => [open.value && h(SheetBox, { title: 'Options' }), h(QuelToast)])
  mount(app, { attachTo: document.body })

  void toast('Choose all')
  await vi.advanceTimersByTimeAsync(200)
  expect(heard()).toEqual([['inside', 'Choose all']])
  await vi.advanceTimersByTimeAsync(2000)

  void toast('Added')
  open.value = false
  await vi.advanceTimersByTimeAsync(200)
  expect(heard()).toEqual([['outside', 'Added']])
})
