import { disableAutoUnmount, enableAutoUnmount } from '@vue/test-utils'
import { createPinia, setActivePinia } from 'pinia'
import { afterAll, afterEach, beforeEach, vi } from 'vitest'
import { currentLang } from '@/i18n/catalog'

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
}

// The back-end of the tests: a page without it would take one on port 8787, which has neither settings nor adverts.
localStorage.setItem('kobanest:api_origin', 'http://back-end.test')

// Imported only now: the configuration reads that address when it loads.
const { provideRequestContext } = await import('@/app/http/request')
provideRequestContext((await import('@/start/requestContext')).requestContext)

// Each test starts on a fresh phone that speaks English.
beforeEach(() => {
  localStorage.clear()
  currentLang.value = 'en-US'
  setActivePinia(createPinia())
})
disableAutoUnmount()
enableAutoUnmount(afterEach)
afterEach(() => void vi.unstubAllGlobals())

// Vant measures fixed bars up to 300 ms after they are mounted. When the page is gone by then, "window is not
// defined" fails the whole run, now and then.
afterAll(() => {
  for (const timer of shared.__timers ?? []) clearTimeout(timer)
  shared.__timers?.clear()
})
