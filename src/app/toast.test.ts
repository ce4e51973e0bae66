import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { showApp } from '../../tests/showApp'
import { hideLoading, showLoading } from './dialogs'
import { hideToast, shownToast, toast } from './toast'
import { buildNativeRichToastMessage, isLongerThanLine, toastLook } from './toastText'

it.each([
  ['14 letters', 'a'.repeat(14), 1500, false, false],
  ['15 letters', 'a'.repeat(15), 2800, true, false],
  ['7 wide letters', '字'.repeat(7), 1500, false, false],
  ['8 wide letters', '字'.repeat(8), 2800, true, false],
  ['14 emojis', '🙂'.repeat(14), 1500, false, false],
  ['19 letters', 'a'.repeat(19), 2800, true, true],
  ['a line break', 'a\nb', 2800, true, false],
])('%s', (_, text, duration, rich, large) => {
  expect(toastLook(text, {})).toEqual({ duration, rich, large })
})

it.each([
  ['See you on Sunday at 10!', false],
  ['キャンセル待ちに登録しました', false],
  ['集合は新宿駅南口の改札前、10時半です', true],
  ['南口\n10:30', true],
])('%j is longer than a line: %s', (text, expected) => {
  expect(isLongerThanLine(text)).toBe(expected)
})

it('shows as long as it is asked to, if that makes sense', () => {
  for (const nonsense of [0, -1, 'long', null]) expect(toastLook('a', { duration: nonsense }).duration).toBe(1500)
  expect(toastLook('a'.repeat(30), { duration: '2000' }).duration).toBe(2000)
})

it('gives the phone markup in which the text stays a text', () => {
  expect(buildNativeRichToastMessage('<b>&\r\n"')).toContain('>&lt;b&gt;&amp;<br/>&quot;<')
})

describe('one at a time', () => {
  const calls: string[] = []
  const shell = (works: boolean) => {
    window.kobanestShell = {
      has: (plugin) => plugin === 'toast',
      on: () => () => {},
      async call(_, operation) {
        calls.push(operation)
        if (!works) throw new Error('no')
      },
    }
  }
  beforeEach(() => {
    vi.useFakeTimers()
    calls.length = 0
  })
  afterEach(() => {
    hideToast()
    window.kobanestShell = undefined
    vi.useRealTimers()
  })

  it('gives a second toast its own full time, and leaves it alone when a third has nothing to say', async () => {
    void toast('first')
    await vi.advanceTimersByTimeAsync(1000)
    void toast('second', { icon: 'error' })
    void toast('  ')
    await vi.advanceTimersByTimeAsync(1499)
    expect(shownToast.value).toMatchObject({ message: 'second', type: 'error' })
    await vi.advanceTimersByTimeAsync(1)
    expect(shownToast.value).toBeUndefined()
  })

  it('waits with what comes while the app is hidden, and then shows it for its full time', async () => {
    void toast('Copied')
    showApp(false)
    await vi.advanceTimersByTimeAsync(1500)
    void toast('Not sent')
    await vi.advanceTimersByTimeAsync(60_000)
    expect(shownToast.value).toBeUndefined()
    showApp(true)
    await vi.advanceTimersByTimeAsync(1499)
    expect(shownToast.value?.message).toBe('Not sent')
    await vi.advanceTimersByTimeAsync(1)
    expect(shownToast.value).toBeUndefined()
  })

  it('says nothing more about a try once the next has begun', () => {
    void toast('No connection')
    showLoading()
    expect(shownToast.value).toBeUndefined()
    hideLoading()
  })

  it('closes a short one when a long one shows natively, and that one when its time is up', async () => {
    shell(true)
    void toast('short')
    await toast('a long text for the phone itself')
    expect(shownToast.value).toBeUndefined()
    await vi.advanceTimersByTimeAsync(2800)
    expect(calls).toEqual(['show', 'close'])
  })

  it('shows in the page what the phone refuses to show', async () => {
    shell(false)
    await toast('a long text for the phone itself')
    expect(shownToast.value?.large).toBe(true)
  })
})
