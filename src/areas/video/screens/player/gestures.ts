// Tells taps from swipes. A finger on the video scrolls the slides by itself; the caption and a mouse need help.

import { isYounger } from '@/lib/time'

const SLOP = 10
const LONGEST_TAP = 500
/** So long after a drag, a click is taken as part of it. */
const BLOCK = 500
const SWIPE = { travel: 45, steepness: 1.3 }
/** A wheel that has rested so long begins a new turn. */
const WHEEL_REST = 200

interface Options {
  /** Changes with the video or its element; a gesture that has seen it change is void. */
  serial: () => number
  onSwipe: (by: 1 | -1) => void
}

export function createGestures({ serial, onSwipe }: Options) {
  let gesture: { x: number; y: number; serial: number; startedAt: number; moved: boolean } | undefined
  let blockedAt = 0
  let turn = { travel: 0, lastAt: 0 }

  function blockPlaybackClick(): void {
    blockedAt = Date.now()
  }

  function onPointercancel(): void {
    gesture = undefined
    blockPlaybackClick()
  }

  function onPointermove({ clientX, clientY }: PointerEvent): void {
    if (gesture && Math.max(Math.abs(clientX - gesture.x), Math.abs(clientY - gesture.y)) > SLOP) gesture.moved = true
  }

  function onPointerdown({ isPrimary, button, target, pointerId, clientX, clientY }: PointerEvent): void {
    if (!isPrimary || button) return onPointercancel()
    ;(target as Element | null)?.setPointerCapture(pointerId)
    gesture = { x: clientX, y: clientY, serial: serial(), startedAt: Date.now(), moved: false }
  }

  function onPointerup(event: PointerEvent): void {
    onPointermove(event)
    const ended = gesture
    onPointercancel()
    if (ended?.serial !== serial()) return
    if (!ended.moved && Date.now() - ended.startedAt <= LONGEST_TAP) blockedAt = 0
    const [across, down] = [event.clientX - ended.x, event.clientY - ended.y]
    if (Math.abs(down) >= Math.max(SWIPE.travel, SWIPE.steepness * Math.abs(across))) onSwipe(down < 0 ? 1 : -1)
  }

  /** One video for each turn, however long a touchpad runs on. Left to itself, a short turn would snap back. */
  function onWheel(event: WheelEvent): void {
    if (event.ctrlKey) return
    event.preventDefault()
    const before = isYounger(turn.lastAt, WHEEL_REST) ? turn.travel : 0
    // Some wheels count lines.
    const travel = before + event.deltaY * (event.deltaMode ? SWIPE.travel : 1)
    turn = { travel, lastAt: Date.now() }
    if (Math.abs(before) < SWIPE.travel && Math.abs(travel) >= SWIPE.travel) onSwipe(travel > 0 ? 1 : -1)
  }

  return {
    events: { onWheel, onPointerdown, onPointermove, onPointerup, onPointercancel },
    blockPlaybackClick,
    /** Whether the click that has just come is one. */
    isTap: () => !gesture && !isYounger(blockedAt, BLOCK),
  }
}
