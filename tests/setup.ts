import { enableAutoUnmount } from '@vue/test-utils'
import { createPinia, setActivePinia } from 'pinia'
import { afterEach, beforeEach, vi } from 'vitest'
import { currentLang } from '@/i18n/catalog'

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
enableAutoUnmount(afterEach)
afterEach(() => void vi.unstubAllGlobals())
