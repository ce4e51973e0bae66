/*
 * Checks the AdMob code from the parsing of a state up to the banner and privacy controllers,
 * against a fake shell and a fake clock. A test sets up bridge() with the answers it wants, drives
 * a client or a page, lets time pass, and compares the commands that reached the shell with the
 * states that were reported. Many cases delay one answer, to see what happens when the page or a
 * newer call has moved on meanwhile.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { emitAppEvent } from '@/platform/events'
import { fakeShell } from '../../../../tests/fakeShell'
import { createAdMobClient } from './adMobClient'
import { type AdMobState, emptyAdMobState, parseAdMobState } from './adMobState'
import { ADMOB_APP_HIDE_EVENT, ADMOB_APP_SHOW_EVENT } from './appEvents'
import { createAdMobBannerController } from './bannerController'
import type { AdMobInlineFrame } from './inlineTracker'
import { createAdMobPrivacyController } from './privacyController'

const LOADED = { available: true, status: 'loaded', height: 50, privacyOptionsRequired: true, errorCode: '' }
/**
 * The operations that change something on screen. Questions such as isAvailable and getState are
 * left out of commands(), so polling doesn't clutter the expected order.
 */
const COMMANDS = ['showBanner', 'showInlineBanner', 'setInlineBannerFrame', 'hideBanner', 'showPrivacyOptions']

/**
 * Even with 0 ms this lets pending promises settle, which the chain of awaited bridge answers
 * needs before a command goes out.
 */
const pass = (ms = 0) => vi.advanceTimersByTimeAsync(ms)
const answerIn = (ms: number, answer?: unknown) => new Promise((resolve) => setTimeout(resolve, ms, answer))
const frameFor = (token = '', y = 0) => ({ token, y }) as AdMobInlineFrame

/**
 * Each operation has a willing answer by default; changes are spread last and replace single ones.
 * A command that returns nothing still counts as done.
 */
function bridge(changes: Record<string, () => unknown> = {}) {
  const operations = {
    ...Object.fromEntries(COMMANDS.map((name) => [name, () => {}])),
    // Deliberately 1 and not true: the number has to pass as agreement too, while 'yes' is refused
    // further down.
    isAvailable: () => 1,
    supportsInlineBanner: () => true,
    getState: () => JSON.stringify(LOADED),
    ...changes,
  }
  const named = Object.entries(operations).map(([name, run]) => [`KobanestAdMobBridge.${name}`, run])
  const calls = fakeShell({ os: 'android' }, Object.fromEntries(named))
  const nameOf = ({ operation }: (typeof calls)[0]) => operation.split('.')[1]
  return {
    commands: () => calls.map(nameOf).filter((name) => COMMANDS.includes(name)),
    argumentsOf: (name: string) => calls.filter((call) => nameOf(call) === name).map(({ argument }) => argument),
  }
}

const created: { dispose(): void }[] = []

function page(inline = true) {
  const seen = { states: [] as AdMobState[], token: '' }
  const controller = createAdMobBannerController({
    inline,
    onState(state, { token = '' }) {
      seen.states.push(state)
      seen.token = token
    },
  })
  created.push(controller)
  // The controller's methods are copied onto seen, which stays live. The states array can be
  // destructured, but token is a string that changes, so it must be read from the page when
  // needed.
  return Object.assign(seen, controller)
}

// The width is set anew before each test, since the resize test leaves it at 800.
beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('innerWidth', 375)
})
afterEach(() => {
  // splice(0) empties the list as it hands it over, so no controller is disposed twice. This comes
  // before the real timers return, while timers still belong to the fake clock.
  for (const controller of created.splice(0)) controller.dispose()
  vi.useRealTimers()
})

// A height above 512 or without a loaded status becomes 0, and an error code is cut to 160
// characters. An unknown status or an available that isn't agreement, such as the text '1',
// discards the whole state.
test.each([
  [{ ...LOADED, available: 1 }, LOADED],
  [{ ...LOADED, height: 600 }, { height: 0 }],
  [{ ...LOADED, status: 'loading' }, { height: 0 }],
  [{ ...LOADED, errorCode: 'e'.repeat(200) }, { errorCode: 'e'.repeat(160) }],
  [{ ...LOADED, status: 'ready' }, emptyAdMobState()],
  [{ ...LOADED, available: '1' }, emptyAdMobState()],
  ['no JSON', emptyAdMobState()],
])('reads state %#', (input, state) => expect(parseAdMobState(input)).toMatchObject(state))

describe('the client', () => {
  test('only hides while ads are off', async () => {
    const { commands } = bridge()
    const client = createAdMobClient({ enabled: false })
    expect([await client.showBanner(10), await client.showInlineBanner('a')]).toEqual([false, false])
    client.hideBanner()
    expect(commands()).toEqual(['hideBanner'])
  })

  test('drops a frame that a later one has overtaken', async () => {
    // The first frame waits 50 ms for isAvailable and the second 10 ms. So frame 2 is sent first,
    // and frame 1 then finds its number below the last one sent.
    const delays = [50, 10]
    const { argumentsOf } = bridge({ isAvailable: () => answerIn(delays.shift() ?? 0, true) })
    // Without a config the client follows VITE_ADS_ENABLED, which has to be '1' here or no frame
    // would go out.
    const client = createAdMobClient()
    for (const y of [1, 2]) void client.setInlineBannerFrame(frameFor('a', y))
    await pass(50)
    expect(argumentsOf('setInlineBannerFrame')).toEqual(['{"token":"a","y":2}'])
  })
})

describe('a banner', () => {
  test('docks above the tab bar, and is asked after less often from 30 s on', async () => {
    const { argumentsOf } = bridge()
    const { show, states } = page(false)
    show()
    await pass(30_000)
    expect(argumentsOf('showBanner')).toEqual([78 + 16])
    // One state at the start and one per 500 ms make 1 + 60 in 30 s. The next 4 s add just two,
    // one per 2 s.
    expect(states).toHaveLength(61)
    await pass(4000)
    expect(states).toHaveLength(63)
  })

  test.each([
    { isAvailable: () => 'yes' },
    { supportsInlineBanner: () => false },
    { showInlineBanner: () => Promise.reject(new Error('broken')) },
    { getState: () => '{' },
  ] as Record<string, () => unknown>[])('that is refused reports the empty state once: %o', async (changes) => {
    bridge(changes)
    const { show, states } = page()
    show()
    await pass(5000)
    expect(states).toEqual([emptyAdMobState()])
  })

  test('comes back with a new token after the app was hidden or the window got wider', async () => {
    const { commands, argumentsOf } = bridge()
    // The first resize leaves the width at 375 and must cause no command; the one to 800 hides and
    // shows again. stubGlobal returns vi, which is truthy, so the event after && is sent.
    for (const step of [
      page().show,
      () => emitAppEvent(ADMOB_APP_HIDE_EVENT, undefined),
      () => emitAppEvent(ADMOB_APP_SHOW_EVENT, undefined),
      () => dispatchEvent(new Event('resize')),
      () => vi.stubGlobal('innerWidth', 800) && dispatchEvent(new Event('resize')),
    ]) {
      step()
      await pass()
    }
    expect(commands()).toEqual(['showInlineBanner', 'hideBanner', 'showInlineBanner', 'hideBanner', 'showInlineBanner'])
    expect(new Set(argumentsOf('showInlineBanner')).size).toBe(3)
  })

  test('belongs to the page that showed it last', async () => {
    const { commands } = bridge()
    const [first, second] = [page(), page()]
    for (const { show } of [first, second]) {
      show()
      await pass()
    }
    // Of these three frames only the last goes out: it comes from the page that holds the banner
    // and carries that page's token. The hide of the first page sends nothing, as it would take
    // down the second page's banner.
    first.updateFrame(frameFor(first.token))
    second.updateFrame(frameFor(first.token))
    second.updateFrame(frameFor(second.token))
    first.hide()
    await pass()
    expect(commands()).toEqual(['showInlineBanner', 'showInlineBanner', 'setInlineBannerFrame'])
    expect(first.states.at(-1)).toEqual(emptyAdMobState())
  })

  // A hide before isAvailable answers means no show is sent at all. If the show is already on its
  // way, a second hideBanner follows once it settles, because the first may have come too early. A
  // late LOADED state isn't reported.
  test.each([
    ['isAvailable', true, ['hideBanner']],
    ['showInlineBanner', undefined, ['showInlineBanner', 'hideBanner', 'hideBanner']],
    ['getState', LOADED, ['showInlineBanner', 'hideBanner']],
  ])('stays hidden when the page hides before %s has answered', async (slow, answer, expected) => {
    const { commands } = bridge({ [slow]: () => answerIn(100, answer) })
    const { show, hide, states } = page()
    show()
    await pass(50)
    hide()
    await pass(5000)
    expect(commands()).toEqual(expected)
    expect(states).toEqual([emptyAdMobState()])
  })

  // Here the second hideBanner must not follow when the first show settles at 100 ms: by then it
  // would remove the banner of the new page.
  test("that was under way doesn't take the next page's along", async () => {
    const { commands } = bridge({ showInlineBanner: () => answerIn(100) })
    const first = page()
    first.show()
    await pass(50)
    first.hide()
    page().show()
    await pass(500)
    expect(commands()).toEqual(['showInlineBanner', 'hideBanner', 'showInlineBanner'])
  })
})

// The options open only because LOADED says they are required. After hide the same request gives
// false and sends no command.
test('the privacy options are followed and opened only while their page shows', async () => {
  const { commands } = bridge()
  const onState = vi.fn()
  const privacy = createAdMobPrivacyController({ onState })
  privacy.show()
  await pass(2000)
  expect(await privacy.openPrivacyOptions()).toBe(true)
  privacy.hide()
  await pass(4000)
  expect(await privacy.openPrivacyOptions()).toBe(false)
  expect(onState).toHaveBeenCalledTimes(2)
  expect(commands()).toEqual(['showPrivacyOptions'])
})
