import { expect, test, vi } from 'vitest'
import { h } from 'vue'
import { mountInPage } from '../../../tests/mountInPage'
import CarouselBox from './CarouselBox.vue'

const touch = (type: string, clientX = 100, buttons = 1) =>
  new PointerEvent(type, { pointerId: 1, clientX, buttons, bubbles: true })

test.each<[string, Event[], string]>([
  ['go on after a scroll of the page that began on them', [touch('pointerdown'), touch('pointercancel')], '2/3'],
  ['go on after a tap', [touch('pointerdown'), touch('pointerup'), new FocusEvent('focusin')], '2/3'],
  ['rest after a swipe', [touch('pointerdown'), touch('pointermove', 250), touch('pointerup', 250)], '3/3'],
  ['leave a mouse that has let go elsewhere', [touch('pointerdown'), touch('pointermove', 250, 0)], '2/3'],
  ['rest once the Tab key has come to them', [new KeyboardEvent('keyup', { key: 'Tab' })], '1/3'],
])('slides %s', async (_, events, shown) => {
  vi.stubGlobal('matchMedia', () => ({ matches: false }))
  vi.useFakeTimers()
  const page = await mountInPage({
    render: () => h(CarouselBox<number>, { items: [1, 2, 3], label: 'Slides', counter: true }, { default: () => null }),
  })
  const box = page.get('.carousel').element as HTMLElement
  Object.assign(box, { setPointerCapture() {} })
  Object.defineProperty(box, 'offsetWidth', { value: 300 })
  for (const event of events) {
    await vi.advanceTimersByTimeAsync(100)
    box.dispatchEvent(event)
  }
  await vi.advanceTimersByTimeAsync(4300)
  expect(page.get('.counter').text()).toBe(shown)
})
