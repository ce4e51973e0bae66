/*
 * Runs the page stack in a mounted `PageStack` over the real history object and checks what pages
 * are told, and in which order. `start` sets the address, registers three routes and mounts the
 * stack. The pages write their hooks to a shared log, which `said` reads and empties once pending
 * promises are done. `press` travels through the history as the browser's own keys do. A test that
 * needs a special page fills `setups` or `slow` before it opens that page.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest'
import { type Component, h, ref } from 'vue'
import PageStack from '@/components/frame/PageStack.vue'
import type { PageLink } from '@/lib/pageLink'
import { mountInPage } from '../../tests/mountInPage'
import { showApp } from '../../tests/showApp'
import * as pages from './pages'
import {
  closePages,
  departing,
  expectBackKey,
  guardNavigation,
  holdBackKey,
  onAnyPageShow,
  onBackKey,
  onPageHide,
  onPageLoad,
  onPageShow,
  pageBelow,
  startPages,
  topPage,
  visits,
} from './pages'

/** The routes here are made up, so the compiler must not check them. */
const { openPage, relaunch, replacePage } = pages as unknown as Record<string, (address: string) => boolean>

/** What the pages were told, such as "b show". */
let log: string[] = []
/**
 * Extra set-up by page name. It runs inside the page's own `setup`, so it can register hooks such
 * as `onBackKey`.
 */
let setups: Record<string, () => void> = {}
/** Pages whose file is on its way. */
let slow: Record<string, Promise<void>> = {}

/**
 * `/b?id=5` logs "b load 5"; without an id the trim leaves "b load". Any show after the first is
 * logged as "show again".
 */
const page = (path: string): Component => ({
  setup() {
    const name = path.slice(1)
    onPageLoad(({ id = '' }) => log.push(`${name} load ${id}`.trim()))
    onPageShow((first) => log.push(`${name} show${first ? '' : ' again'}`))
    onPageHide(() => log.push(`${name} hide`))
    setups[name]?.()
    return () => h('p', name)
  },
})

async function load(path: string) {
  // Undefined for most pages, which then load without delay; a promise that rejects makes the
  // loading fail.
  await slow[path.slice(1)]
  return page(path)
}

const paths = () => visits.value.map(({ path }) => path.slice(1)).join()
const said = async () => {
  await flushPromises()
  // Emptying the log makes each call report only what has happened since the one before.
  return log.splice(0).join(', ')
}

async function start(address = '') {
  // The address must stand before `startPages`, which opens the first page from it. The null state
  // clears what an earlier test left in the history entry.
  history.replaceState(null, '', `/${address}`)
  startPages({ routes: ['/a', '/b', '/c'].map((path) => ({ path, bar: 'own' })), entry: '/a' as PageLink, load })
  departing.value = []
  mount(PageStack)
  return said()
}

async function press(way: 'back' | 'forward'): Promise<void> {
  // `history.go` returns before the move is made, so the listener is set first and the test waits
  // for `popstate`.
  const moved = new Promise((done) => addEventListener('popstate', done, { once: true }))
  history.go(way === 'back' ? -1 : 1)
  await moved
  // The app may take steps of its own. Counted in turns, as a busy machine lets any time pass before them.
  for (let turn = 0; turn < 10; turn += 1) await new Promise((done) => setTimeout(done))
  await flushPromises()
}

beforeEach(() => {
  log = []
  setups = {}
  slow = {}
})
afterEach(() => vi.restoreAllMocks())

describe('the stack', () => {
  test('pages load, show and hide in order; lower ones stay', async () => {
    expect(await start()).toBe('a load, a show')
    // Decoded once, `%2525` is `%25`; a second decoding would turn it into `%`.
    openPage('/b?id=%2525')
    expect(await said()).toBe('a hide, b load %25, b show')
    expect(location.hash).toBe('#/b?id=%2525')
    // The leading slash may be missing, and the same route may lie on the stack twice: this makes
    // a, b, b.
    openPage('b')
    expect(await said()).toBe('b hide, b load, b show')
    replacePage('/c')
    expect(await said()).toBe('b hide, c load, c show')
    expect(paths()).toBe('a,b,c')
    // The page below is the first `b`, still with its own query; the replacement took away only
    // the second.
    expect(pageBelow(topPage() as never)?.query.id).toBe('%25')
    // With three pages open, closing three would leave none, so it is refused; closing two leaves
    // `a`.
    expect(closePages(3)).toBe(false)
    closePages(2)
    expect(await said()).toBe('c hide, a show again')
    relaunch('/b')
    expect(await said()).toBe('a hide, b load, b show')
    expect([paths(), closePages()]).toEqual(['b', false])
  })

  test('a page closes and replaces itself only, and only while it is on top', async () => {
    await start()
    openPage('/b')
    const [a, b] = visits.value
    // `a` is covered by `b`, so both of its calls are refused and the stack stays as it is.
    expect([a.close(), a.replace('/c' as PageLink), paths()]).toEqual([false, false, 'a,b'])
    openPage('/c')
    topPage()?.close()
    // With `c` closed, `b` is on top again and may replace itself. After that it is no longer on
    // the stack, so its `close` is refused.
    expect([b.replace('/c' as PageLink), b.close(), b.isOpen(), paths()]).toEqual([true, false, false, 'a,c'])
    relaunch('/b')
    // `b` is the only page but not the entry page, so closing it puts the entry page in its place.
    topPage()?.close()
    expect(paths()).toBe('a')
  })

  test('only known routes open, wherever the address comes from', async () => {
    expect([await start('#/nowhere?x=1'), location.hash]).toEqual(['a load, a show', '#/a'])
    // Every plain object inherits `constructor`, so a careless lookup of routes by name would find
    // this one.
    expect([openPage('/constructor'), replacePage('/'), relaunch('https://a.example/b')]).toEqual([false, false, false])
  })

  test('the address opens the first page', async () => {
    expect([await start('#/b?id=5'), paths()]).toEqual(['b load 5, b show', 'b'])
  })

  test('a page that was covered before it was drawn shows when it comes to the top', async () => {
    await start()
    let arrive = () => {}
    slow.b = new Promise((done) => {
      arrive = done
    })
    openPage('/b')
    // The file of `b` is still held back, so `b` gets covered without having been drawn, and
    // neither shows nor hides.
    openPage('/c')
    expect(await said()).toBe('a hide, c load, c show')
    arrive()
    expect(await said()).toBe('b load')
    closePages()
    // It says "show" and not "show again", since loading under a cover did not count as showing.
    expect(await said()).toBe('c hide, b show')
  })

  test('a page whose file can not be had stays closed until it is asked for again', async () => {
    await start()
    vi.spyOn(console, 'error').mockReturnValue()
    slow.b = Promise.reject(new Error('offline'))
    openPage('/b')
    await said()
    expect([topPage()?.failed, topPage()?.component]).toEqual(['lost', undefined])
  })

  test('a page whose file hangs can be asked for again, and still shows when it comes', async () => {
    await start()
    vi.useFakeTimers()
    let arrive = () => {}
    slow.b = new Promise((done) => {
      arrive = done
    })
    openPage('/b')
    await vi.advanceTimersByTimeAsync(15_000)
    expect(topPage()?.failed).toBe('late')
    arrive()
    // The late file clears the failure, and another 15 seconds do not bring it back.
    await vi.advanceTimersByTimeAsync(15_000)
    expect([topPage()?.failed, !!topPage()?.component]).toEqual([undefined, true])
    vi.useRealTimers()
  })

  test('a page that throws while it is drawn has a bar and can be tried again', async () => {
    const logged = vi.spyOn(console, 'error').mockImplementation(() => {})
    const broken = ref(false)
    // `JSON.parse('{')` throws, so setting `broken` makes the next drawing of a page that already
    // stands fail.
    const stack = await mountInPage(() => (broken.value ? JSON.parse('{') : h('p', 'well')))
    broken.value = true
    await flushPromises()
    expect([stack.find('.k-bar').exists(), stack.text()]).toEqual([true, expect.stringContaining('couldn’t be loaded')])
    broken.value = false
    await stack.get('.k-state button').trigger('click')
    await flushPromises()
    expect(stack.text()).toBe('well')
    logged.mockRestore()
  })

  test('one failing hook keeps neither the others nor the stack from their work', async () => {
    await start()
    vi.spyOn(console, 'error').mockReturnValue()
    setups.b = () => {
      // Registered before the other hook, so that its error comes while that one still has to run.
      onPageShow(() => {
        throw new Error('broken')
      })
      onPageShow(() => log.push('b goes on'))
    }
    openPage('/b')
    expect(await said()).toBe('a hide, b load, b show, b goes on')
  })

  test('a guard can lead elsewhere, and what watches all pages is told first', async () => {
    await start()
    // A guard returns the link to follow. Opening `/b` thus becomes `/c?id=b`, which the log shows
    // as "c load b"; other links pass unchanged.
    const stopGuard = guardNavigation((link, kind) =>
      kind === 'open' && link.endsWith('/b') ? ('/c?id=b' as PageLink) : link,
    )
    const stopWatch = onAnyPageShow(({ path }, first) => log.push(`watch ${path} ${first}`))
    openPage('/b')
    expect(await said()).toBe('a hide, c load b, watch /c true, c show')
    stopGuard()
    stopWatch()
  })

  test('the app hides and shows its top page', async () => {
    await start()
    showApp(false)
    // Opened while the app is hidden, `b` loads but has to wait with its show until the app is
    // back.
    openPage('/b')
    expect(await said()).toBe('a hide, b load')
    showApp(true)
    expect(await said()).toBe('b show')
  })
})

describe('the back key', () => {
  // Imitates the browser's sign of a recent user gesture. It is configurable so that it can be
  // deleted after each test.
  const tap = (isActive: boolean) =>
    Object.defineProperty(navigator, 'userActivation', { configurable: true, value: { isActive } })
  afterEach(() => Reflect.deleteProperty(navigator, 'userActivation'))

  // The last number counts the calls of `pushState` until both pages are closed again: one for
  // each page opened with a tap, but a single one for the two opened without.
  it.each([
    ['with a tap', true, 2],
    ['by itself', false, 1],
  ])('closes one page at a time and leaves the app from the last: opened %s', async (_, tapped, entries) => {
    await start()
    const add = vi.spyOn(history, 'pushState')
    tap(tapped)
    openPage('/b')
    openPage('/c')
    // Browsers pass over what is added without a tap.
    tap(false)
    await press('back')
    expect([paths(), location.hash]).toEqual(['a,b', '#/b'])
    await press('back')
    expect([paths(), location.hash]).toEqual(['a', '#/a'])
    expect(add).toHaveBeenCalledTimes(entries)

    openPage('/b')
    closePages()
    // Mocked, so that leaving is only counted and the history of the test run stays where it is.
    const leave = vi.spyOn(history, 'back').mockReturnValue()
    await press('back')
    expect(leave).toHaveBeenCalledOnce()
  })

  it('asks what lies over the page, then the page, and stays when one wants it to', async () => {
    await start()
    let dialog = true
    let draft = true
    // Returning true keeps the press from the page. The dialog closes with the first press, so the
    // second one reaches the page.
    holdBackKey(() => {
      const open = dialog
      dialog = false
      return open
    })
    setups.b = () =>
      onBackKey(() => {
        log.push('asked')
        // While this is true the page stays open, and the address must still be that of `b`
        // afterwards.
        return draft
      })
    openPage('/b')
    await press('back')
    expect([paths(), log.includes('asked')]).toEqual(['a,b', false])
    await press('back')
    expect([paths(), log.includes('asked'), location.hash]).toEqual(['a,b', true, '#/b'])
    draft = false
    await press('back')
    expect(paths()).toBe('a')
  })

  it('finds the entry of a tap again after a page has stayed', async () => {
    await start()
    openPage('/b')
    tap(false)
    let sheets = 2
    // Compares before it counts down: 2 and 1 hold the key, 0 lets the third press close `b`.
    holdBackKey(() => sheets-- > 0)
    const add = vi.spyOn(history, 'pushState')
    for (const open of ['a,b', 'a,b', 'a']) {
      await press('back')
      expect([paths(), location.hash]).toEqual([open, open === 'a' ? '#/a' : '#/b'])
    }
    // Browsers would pass over an entry added without a tap, so staying has to reuse the one that
    // the tap made.
    expect(add).not.toHaveBeenCalled()
  })

  it('closes a dialog over the first page before it leaves the app', async () => {
    await start()
    let dialog = true
    holdBackKey(() => {
      const open = dialog
      dialog = false
      return open
    })
    expectBackKey()
    await press('back')
    expect([paths(), dialog]).toEqual(['a', false])
  })

  it.each(['', '#/c'])(
    'leads from another tab to the entry page, and out from there (opened at "%s")',
    async (address) => {
      await start(address)
      // `b` is now the only page, yet the first press must lead to the entry page and only the
      // second out of the app.
      relaunch('/b')
      await press('back')
      expect(paths()).toBe('a')
      expectBackKey()
      const leave = vi.spyOn(history, 'back').mockReturnValue()
      await press('back')
      expect(leave).toHaveBeenCalledOnce()
      // Where nothing lies before the app, a reload opens the page that shows.
      expect(location.hash).toBe('#/a')
    },
  )

  it.each([
    ['leaves a page that a link from outside has opened', null, 'c', 1],
    ['leads on from a page to which another site has sent the user back', '#/a', 'b', 0],
  ])('%s', async (_, left, open, leaves) => {
    // With this value stored, the back key leads to the page's `backTo`. Without it the key leaves
    // the app, although `backTo` is set in both cases.
    if (left) sessionStorage.setItem('kobanest:left_page', left)
    setups.c = () => {
      pages.usePage().backTo = '/b' as PageLink
    }
    await start('#/c')
    openPage('/b')
    closePages()
    const leave = vi.spyOn(history, 'back').mockReturnValue()
    await press('back')
    expect([paths(), leave.mock.calls.length]).toEqual([open, leaves])
  })

  it('knows links and the forward key', async () => {
    await start()
    const moved = new Promise((done) => addEventListener('popstate', done, { once: true }))
    // Changing the hash directly is what following a plain link does; the page is put on top of
    // `a`.
    location.hash = '#/b?id=1'
    await moved
    expect(paths()).toBe('a,b')
    await press('back')
    await press('forward')
    // The forward key does not reopen the closed page: `a` stays, and the address is set back to
    // it.
    expect([paths(), location.hash]).toEqual(['a', '#/a'])
  })
})
