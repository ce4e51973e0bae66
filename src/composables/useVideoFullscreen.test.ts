/*
 * Runs the composable in a mounted page against a fake Android shell that lists its orientation
 * locks, with the document's fullscreen state set by hand. `mountPlayer` prepares this for each
 * test and leaves fake timers on, which the hook after each test takes back. The tests change
 * fullscreen, the app's visibility or `active`, then look at locks, pauses and `onExit`.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { h, nextTick, ref } from 'vue'
import { resumeVideosAfterAppShow, suspendVideosForAppHide } from '@/app/videoFullscreen'
import { lockAppPortraitOrientation } from '@/platform/device'
import { fakeShell } from '../../tests/fakeShell'
import { mountInPage } from '../../tests/mountInPage'
import { useVideoFullscreen } from './useVideoFullscreen'

afterEach(() => {
  vi.useRealTimers()
})

async function mountPlayer() {
  const locks = fakeShell({ os: 'android' }, { 'screen.lockOrientation': () => {} })
  const [element, active, onExit] = [ref<HTMLVideoElement>(), ref(true), vi.fn()]
  const page = await mountInPage({
    setup() {
      useVideoFullscreen(element, { active: () => active.value, onExit })
      return () => h('video', { ref: element })
    },
  })
  const video = element.value as HTMLVideoElement
  const pause = vi.spyOn(video, 'pause').mockImplementation(() => {})
  function setFullscreen(on: boolean): void {
    // `configurable` lets the next call define the property again. The event must start at the
    // video, because the composable listens there and compares the event's target with
    // `fullscreenElement`.
    Object.defineProperty(document, 'fullscreenElement', { configurable: true, value: on ? video : null })
    video.dispatchEvent(new Event('fullscreenchange'))
  }
  // As in a browser, the change comes after the call has returned.
  document.exitFullscreen = () => Promise.resolve().then(() => setFullscreen(false))
  vi.useFakeTimers()
  return { page, video, locks, active, onExit, pause, setFullscreen }
}

test('the portrait lock rests during fullscreen, and holds again once after it', async () => {
  const { page, locks, onExit, setFullscreen } = await mountPlayer()
  setFullscreen(true)
  lockAppPortraitOrientation()
  expect(locks).toEqual([])
  setFullscreen(false)
  expect(locks).toEqual([{ operation: 'screen.lockOrientation', argument: 'portrait-primary' }])
  expect(onExit).toHaveBeenCalledOnce()
  page.unmount()
})

test('a player comes back from the background paused and inline, and none goes fullscreen meanwhile', async () => {
  const { page, onExit, pause, setFullscreen } = await mountPlayer()
  setFullscreen(true)
  suspendVideosForAppHide()
  expect(pause).toHaveBeenCalledOnce()
  // The exit that the hide asked for arrives during this tick. `onExit` stays silent, as the hide
  // has already set `videoFullscreen` to false; it is called on the return instead.
  await nextTick()
  setFullscreen(true)
  await nextTick()
  expect(document.fullscreenElement).toBeNull()
  expect(onExit).not.toHaveBeenCalled()
  resumeVideosAfterAppShow()
  expect(onExit).toHaveBeenCalledOnce()
  page.unmount()
})

test('portrait is locked three times after a return, unless the app is hidden again', async () => {
  const { page, locks } = await mountPlayer()
  resumeVideosAfterAppShow()
  expect(locks).toHaveLength(0)
  // The first round sees two of its three locks within 300 ms, and the next hide cancels the
  // third. The second round gets all three, so 2 + 3 = 5; a surviving timer would make it more.
  for (const [wait, total] of [
    [300, 2],
    [800, 5],
  ]) {
    suspendVideosForAppHide()
    resumeVideosAfterAppShow()
    vi.advanceTimersByTime(wait)
    expect(locks).toHaveLength(total)
  }
  page.unmount()
})

test.each([
  ['turns inactive', true],
  ['goes', true],
  ['fails', false],
])('a player that %s leaves fullscreen', async (what, pauses) => {
  const { page, video, active, pause, setFullscreen } = await mountPlayer()
  setFullscreen(true)
  if (what === 'goes') page.unmount()
  else if (what === 'fails') video.dispatchEvent(new Event('error'))
  else active.value = false
  // The watcher of `active` waits for Vue's next flush, and `exitFullscreen` for a microtask after
  // that. An error takes the path without `pause`, hence the one false in the table.
  await vi.advanceTimersByTimeAsync(0)
  expect([document.fullscreenElement, pause.mock.calls.length > 0]).toEqual([null, pauses])
  if (what !== 'goes') page.unmount()
})
