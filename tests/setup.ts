import { enableAutoUnmount } from '@vue/test-utils'
import { createPinia, setActivePinia } from 'pinia'
import { afterAll, afterEach, beforeEach, vi } from 'vitest'

// This file runs before each test file, but with isolate: false the globals and modules stay: set them up once.
const shared = globalThis as { __timers?: Set<NodeJS.Timeout> }
if (!shared.__timers) {
  const timers = new Set<NodeJS.Timeout>()
  shared.__timers = timers
  const setTimer = globalThis.setTimeout
  globalThis.setTimeout = Object.assign((...args: Parameters<typeof setTimer>) => {
    const timer = setTimer(...args)
    timers.add(timer)
    return timer
  }, setTimer)
  enableAutoUnmount(afterEach)
}

// The back-end of the tests: a page without it would take one on port 8787, which has neither settings nor adverts.
localStorage.setItem('kobanest:api_origin', 'http://back-end.test')

beforeEach(() => setActivePinia(createPinia()))
afterEach(() => void vi.unstubAllGlobals())

// Vant measures fixed bars up to 300 ms after they are mounted. When the page is gone by then, "window is not
// defined" fails the whole run, now and then.
afterAll(() => {
  for (const timer of shared.__timers ?? []) clearTimeout(timer)
  shared.__timers?.clear()
})
