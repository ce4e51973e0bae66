/*
 * Checks the seam to the native shell at both extremes: a fake shell that emits events and reports
 * its system, and a browser with no shell or an empty one, where calls and subscriptions must
 * still end quietly.
 */
import { expect, it, vi } from 'vitest'
import { effectScope } from 'vue'
import { emitNative, fakeShell } from '../../tests/fakeShell'
import { systemInfo } from './device'
import { callNative, type NativeShell, onNativeEvent } from './native'

it('hears the events of the shell, earlier ones too, until its component ends', () => {
  fakeShell({ os: 'android' }, {})
  const listener = vi.fn()
  const component = effectScope()
  // Nobody listens yet, so the shell has to hold this event and deliver it first.
  emitNative('push.tap', 'at launch')
  component.run(() => onNativeEvent('push', 'tap', listener))
  emitNative('push.token', 'another event')
  emitNative('push.tap', 'later')
  // Ending the scope unsubscribes by itself, through `onScopeDispose`.
  component.stop()
  emitNative('push.tap', 'too late')
  expect(listener.mock.calls).toEqual([['at launch'], ['later']])
})

it('may give versions as numbers, and leave out what it does not know', () => {
  fakeShell({ os: 'ios', appVersionCode: 1135, packageVersion: null }, {})
  expect(systemInfo()).toMatchObject({ os: 'ios', appVersionCode: '1135', packageVersion: '', statusBarHeight: 0 })
})

it('can be started and stopped in a browser, which has no shell', () => {
  expect(onNativeEvent('push', 'tap', () => {})).not.toThrow()
})

it('goes without a shell that lacks its functions', async () => {
  // The object exists but has neither `has` nor `on`, so only the optional calls in `native.ts`
  // prevent a throw.
  vi.stubGlobal('kobanestShell', {} as NativeShell)
  expect(await callNative('app', 'leave')).toEqual({ is: 'unavailable' })
  expect(onNativeEvent('push', 'tap', () => {})).not.toThrow()
  vi.unstubAllGlobals()
})
