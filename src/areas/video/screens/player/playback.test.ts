import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createGestures } from './gestures'
import { createSteadyPlayback } from './steadyPlayback'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

test.each([
  { right: 10, up: 10, lasts: 500, tap: true },
  { right: 0, up: 0, lasts: 501 },
  { right: 0, up: 44 },
  { right: 50, up: 60 },
  { right: 40, up: 60, swipe: 1 },
  { right: 0, up: -45, swipe: -1 },
  { right: 0, up: 0, videoChanges: true },
  { right: 0, up: 60, videoChanges: true },
])('a gesture of %j', ({ right, up, lasts = 100, tap = false, swipe, videoChanges }) => {
  let serial = 1
  const onSwipe = vi.fn()
  const { events, isTap, blockPlaybackClick } = createGestures({ serial: () => serial, onSwipe })
  const at = (clientX: number, clientY: number) => ({ isPrimary: true, clientX, clientY }) as PointerEvent
  blockPlaybackClick()
  events.onPointerdown(at(0, 0))
  vi.advanceTimersByTime(lasts)
  if (videoChanges) serial += 1
  events.onPointerup(at(right, -up))
  expect(isTap()).toBe(tap)
  expect(onSwipe.mock.calls[0]?.[0]).toBe(swipe)
  vi.advanceTimersByTime(500)
  expect(isTap()).toBe(true)
})

test.each([
  ['steady', [0, 1, 2, 3, 4], ['stable']],
  ['too slow', [0, 0.8, 1.6, 2.4], []],
  ['a jump starts anew', [0, 1, 3, 4, 5], []],
  ['a jump ends a stable run', [0, 1, 2, 3, 9], ['stable', 'stall']],
  ['standing still', [0, 1, 1, 1, 1], ['stall']],
])('playback, second by second: %s', (_name, times, signals) => {
  const report = vi.fn()
  const steady = createSteadyPlayback(report)
  for (const [i, time] of times.entries()) {
    if (time === times[i - 1]) steady.standsStill()
    else steady.trackStablePlayback(time)
    vi.advanceTimersByTime(1000)
  }
  expect(report.mock.calls.flat()).toEqual(signals)
})
