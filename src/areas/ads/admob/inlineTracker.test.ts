/*
 * Checks what the tracker calls visible and when it reports, by collecting its frames in a stubbed
 * window of 375 by 800 px. Fake timers drive the animation frames.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { type AdMobInlineFrame, type AdMobInlineRequest, createAdMobInlineTracker } from './inlineTracker'

const REQUEST = { active: true, token: 'a', height: 50, bottomInset: 100, clipTop: 44 }

/**
 * The slot keeps returning the same `box`, so a test moves the slot by changing `box.y`.
 */
function track(place: Partial<DOMRect>, request: AdMobInlineRequest = REQUEST) {
  const box = { x: 0, y: 200, width: 375, height: 50, ...place }
  const frames: AdMobInlineFrame[] = []
  const tracker = createAdMobInlineTracker({
    slot: () => ({ getBoundingClientRect: () => box }) as Element,
    onFrame: (frame) => frames.push(frame),
  })
  tracker.update(request)
  return { box, frames, tracker }
}

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('innerWidth', 375)
  vi.stubGlobal('innerHeight', 800)
})
afterEach(() => void vi.useRealTimers())

// With 100 of the 800 px covered at the foot, a 50 px slot fits down to y = 650. A height may fall
// short by 0.5, so 49.6 still holds the banner.
test.each([
  [{ y: 44 }, true],
  [{ y: 43 }, false],
  [{ y: 650 }, true],
  [{ y: 651 }, false],
  [{ height: 49.6 }, true],
  [{ height: 49.4 }, false],
  [{ x: 1 }, false],
  [{ width: 0 }, false],
])('a slot with %o is visible: %s', (place, visible) => expect(track(place).frames).toMatchObject([{ visible }]))

test.each([{ active: false }, { token: '' }, { height: 0 }])('a request with %o is not tracked', (change) => {
  expect(track({}, { ...REQUEST, ...change }).frames).toEqual([])
  expect(vi.getTimerCount()).toBe(0)
})

// `update` has already reported 200, so the loop's first step adds nothing. Both 20 and 10 lie
// above the clip of 44 and give one hidden report between them.
test('each move of a visible slot is reported, a hidden slot once', () => {
  const { box, frames, tracker } = track({})
  for (const y of [200, 100, 20, 10, 60]) {
    box.y = y
    vi.advanceTimersToNextFrame()
  }
  tracker.update({ ...REQUEST, blocked: true })
  tracker.update(REQUEST)
  tracker.dispose()
  expect(frames.map(({ y, visible }) => visible && y)).toEqual([200, 100, false, 60, false, 60])
  expect(vi.getTimerCount()).toBe(0)
})
