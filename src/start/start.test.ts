import { flushPromises } from '@vue/test-utils'
import { createPinia, setActivePinia } from 'pinia'
import { afterEach, beforeAll, beforeEach, describe, expect, it, test, vi } from 'vitest'
import { hideLoading, showLoading, shownLoading } from '@/app/dialogs'
import { currentLang } from '@/i18n/catalog'
import { nowInSeconds } from '@/lib/nowInSeconds'
import { openPage, pageMounted, startPages, topPage } from '@/platform/pages'
import { useCommonStore } from '@/stores/common'
import { createUserInitialState, type UserState } from '@/stores/records'
import { storedUser } from '@/stores/stored'
import { useUserStore } from '@/stores/user'
import { type FakeCall, fakeNetwork } from '../../tests/fakeNetwork'
import { showApp } from '../../tests/showApp'
import { languageOf } from './launchLanguage'
import { launchApp, silenceConsoleForRelease, startApp } from './start'

const user: UserState = {
  ...createUserInitialState(),
  id: 7,
  token: 't',
  account_refresh_token: `asr1_${'a'.repeat(64)}`,
  account_refresh_expires_at: nowInSeconds() + 99_999,
}

function open(address: string) {
  history.replaceState(null, '', address)
  reload()
}

function reload() {
  const load = () => new Promise<never>(() => {})
  startPages({ routes: [{ path: '/pages/index', bar: 'own' }], entry: '/pages/index', load })
}

const ask = (launch: string) =>
  dispatchEvent(new MessageEvent('message', { origin: location.origin, data: { launch } }))

beforeAll(() => {
  setActivePinia(createPinia())
  startApp()
})

beforeEach(() => {
  vi.useFakeTimers()
  currentLang.value = 'ja-JP'
  window.kobanestSystem = { languages: ['ja'] }
  open('/')
})
afterEach(() => {
  showApp(false)
  vi.useRealTimers()
  showApp(true)
  window.kobanestSystem = undefined
  hideLoading()
})

describe('the session in the foreground', () => {
  /** Renewals are due whenever one is asked for. */
  function server(answer: () => unknown = () => undefined) {
    const calls: FakeCall[] = fakeNetwork(
      async ({ path }) => (path.endsWith('/exchange') ? answer() : undefined) as never,
    )
    Object.assign(useUserStore(), user, { expiretime: 1 }).save()
    return () => calls.filter(({ path }) => path.endsWith('/exchange')).length / 2
  }

  it('is renewed on show and every five minutes, once, until the app hides', async () => {
    const renewals = server()
    showApp(false)
    showApp(true)
    showApp(false)
    showApp(true)
    await vi.advanceTimersByTimeAsync(300_000)
    const twice = renewals()
    await vi.advanceTimersByTimeAsync(300_000)
    expect(renewals() - twice).toBe(1)
    showApp(false)
    await vi.advanceTimersByTimeAsync(900_000)
    expect(renewals() - twice).toBe(1)
  })

  it('runs no timers when the app was hidden while the session was renewed', async () => {
    let answer = () => {}
    const renewals = server(() => new Promise<void>((done) => (answer = done)))
    showApp(false)
    showApp(true)
    await vi.advanceTimersByTimeAsync(10)
    showApp(false)
    answer()
    await vi.advanceTimersByTimeAsync(10)
    answer()
    const before = renewals()
    await vi.advanceTimersByTimeAsync(900_000)
    expect(renewals()).toBe(before)
  })
})

describe('the language of a launch', () => {
  test.each([
    ['app://open?path=x&LANG=en', 'en'],
    ['#lang=%20vi%20&lang=ko', 'vi'],
    ['lang=&lang=ko', 'ko'],
    ['app://open?language=en', ''],
    ['', ''],
  ])('%s asks for "%s"', (text, lang) => {
    expect(languageOf(text)).toBe(lang)
  })

  it('counts once, then the user’s own choice stands', async () => {
    fakeNetwork(() => undefined)
    ask('app://open?lang=en')
    await vi.advanceTimersByTimeAsync(0)
    expect([currentLang.value, localStorage.getItem('kobanest:lang')]).toEqual(['en-US', '"en-US"'])

    localStorage.setItem('kobanest:lang', 'vi-VN')
    showApp(false)
    showApp(true)
    await vi.advanceTimersByTimeAsync(0)
    expect(currentLang.value).toBe('vi-VN')
  })

  it('can stand in the address of the first page, where a reload finds it again', async () => {
    fakeNetwork(() => undefined)
    open('/#/pages/index?lang=ko')
    launchApp()
    await vi.advanceTimersByTimeAsync(0)
    expect(currentLang.value).toBe('ko-KR')

    await useCommonStore().setLang('vi')
    reload()
    launchApp()
    await vi.advanceTimersByTimeAsync(0)
    expect(currentLang.value).toBe('vi-VN')
  })

  it('is nothing that another site may ask for', async () => {
    dispatchEvent(new MessageEvent('message', { origin: 'https://evil.example', data: { launch: '?lang=ne' } }))
    await vi.advanceTimersByTimeAsync(0)
    expect(currentLang.value).toBe('ja-JP')
  })
})

it('follows a sign-in and a sign-out in another tab', async () => {
  fakeNetwork(() => undefined)
  const changed = (value: UserState | null) => {
    if (value) storedUser.write(value)
    else storedUser.remove()
    dispatchEvent(new StorageEvent('storage', { key: 'kobanest:user', storageArea: localStorage }))
    return useUserStore().isLogin
  }
  expect([changed(user), changed(null)]).toEqual([true, false])
  await flushPromises()
})

it('leaves the loading overlay that a page’s own load has opened, and closes any other', () => {
  const drawNext = () => {
    openPage('/pages/index')
    return () => pageMounted(topPage() as never)
  }
  const draw = drawNext()
  showLoading('Its own')
  draw()
  expect(shownLoading.value).toBeDefined()
  drawNext()()
  expect(shownLoading.value).toBeUndefined()
})

it('closes a forgotten loading overlay after 15 s', () => {
  showLoading('One')
  vi.advanceTimersByTime(10_000)
  showLoading('Two')
  vi.advanceTimersByTime(14_999)
  expect(shownLoading.value?.title).toBe('Two')
  vi.advanceTimersByTime(1)
  expect(shownLoading.value).toBeUndefined()
})

it('silences a release build’s console, once, and keeps its functions', () => {
  const written: string[] = []
  const write = (text: string) => void written.push(text)
  const target = { log: write, info: write, warn: write, debug: write, error: write } as unknown as Console
  silenceConsoleForRelease(target)
  silenceConsoleForRelease(target)
  target.log('lost')
  ;(target as unknown as { __kobanestOriginals: Console }).__kobanestOriginals.log('kept')
  expect(written).toEqual(['kept'])
})
