import { expect, test, vi } from 'vitest'
import { h } from 'vue'
import { mountInPage } from '../../../tests/mountInPage'
import CarouselBox from './CarouselBox.vue'

const touch = (type: string, clientX = 100, buttons = 1) =>
  new PointerEvent(type, { pointerId: 1, clientX, buttons, bubbles: true })

async function showSlides() {
  vi.stubGlobal('matchMedia', () => ({ matches: false }))
  vi.useFakeTimers()
  const page = await mountInPage({
    render: () => h(CarouselBox<number>, { items: [1, 2, 3], label: 'Slides', counter: true }, { default: () => null }),
  })
  return { box: page.get('.carousel').element as HTMLElement, shown: () => page.get('.counter').text() }
}

test.each<[string, Event[], string]>([
  ['go on after a scroll of the page that began on them', [touch('pointerdown'), touch('pointercancel')], '2/3'],
  ['go on after a tap', [touch('pointerdown'), touch('pointerup'), new FocusEvent('focusin')], '2/3'],
  ['rest after a swipe', [touch('pointerdown'), touch('pointermove', 250), touch('pointerup', 250)], '3/3'],
  ['leave a mouse that has let go elsewhere', [touch('pointerdown'), touch('pointermove', 250, 0)], '2/3'],
  ['rest once the Tab key has come to them', [new KeyboardEvent('keyup', { key: 'Tab' })], '1/3'],
])('slides %s', async (_, events, expected) => {
  const { box, shown } = await showSlides()
  Object.assign(box, { setPointerCapture() {} })
  Object.defineProperty(box, 'offsetWidth', { value: 300 })
  for (const event of events) {
    await vi.advanceTimersByTimeAsync(100)
    box.dispatchEvent(event)
  }
  await vi.advanceTimersByTimeAsync(4300)
  expect(shown()).toBe(expected)
})

test('slides stand still while they are scrolled out of sight', async () => {
  const { box, shown } = await showSlides()
  const rect = vi.spyOn(box, 'getBoundingClientRect')
  for (const top of [-500, innerHeight + 100]) {
    rect.mockReturnValue(new DOMRect(0, top, 300, 200))
    await vi.advanceTimersByTimeAsync(10_000)
    expect(shown()).toBe('1/3')
  }
  rect.mockReturnValue(new DOMRect(0, -100, 300, 200))
  await vi.advanceTimersByTimeAsync(4200)
  expect(shown()).toBe('2/3')
})
