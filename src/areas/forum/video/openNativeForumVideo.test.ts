/*
 * Drives the player's opener through a mounted page stack, in which the player's route loads its
 * actual page and the others draw nothing. A started call yields a promise that settles only once
 * the visit has closed, so the tests keep it, change the pages and await it last. The stack is
 * mounted anew for each test and unmounted after it, with the browser's address put back to the
 * root first.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import PageStack from '@/components/frame/PageStack.vue'
import type { PageLink } from '@/lib/pageLink'
import NativeVideo from '@/pages/forum/nativeVideo.vue'
import { addressOf, closePages, openPage, relaunch, startPages, topPage, type Visit } from '@/platform/pages'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { fakeShell } from '../../../../tests/fakeShell'
import { openNativeForumVideo } from './openNativeForumVideo'

const PLAYER = '/pages/forum/nativeVideo'
const POST = '/pages/forum/v2/postDetails'
let stack: ReturnType<typeof mount>

beforeEach(() => {
  history.replaceState(null, '', '/')
  startPages({
    routes: ['/pages/index', POST, PLAYER].map((path) => ({ path, bar: 'own' })),
    entry: '/pages/index',
    load: async (path) => (path === PLAYER ? NativeVideo : { render: () => null }),
  })
  stack = mount(PageStack)
  // Autoplay is refused the way browsers do it, so the player has to show its disc and wait for a
  // tap.
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockRejectedValue(new DOMException('', 'NotAllowedError'))
  for (const method of ['pause', 'load'] as const) vi.spyOn(HTMLMediaElement.prototype, method).mockReturnValue()
})
afterEach(() => stack.unmount())

test('a picked file plays alone and waits for a tap where the browser wants one; the status bar is given back', async () => {
  const requests = fakeNetwork(() => undefined)
  const services = { 'navigator.getStatusBarStyle': () => 'dark', 'navigator.setStatusBarStyle': () => {} }
  const calls = fakeShell({}, { ...services, 'screen.lockOrientation': () => {} })
  const argumentsOf = (name: string) =>
    calls.filter(({ operation }) => operation.endsWith(name)).map((call) => call.argument)
  // No post is given, hence no rail. Nothing plays either, so the position stays at the initial
  // 4.5 and is what the promise gives on closing.
  const closed = openNativeForumVideo({ src: 'blob:picked', initialTime: 4.5 })
  await flushPromises()
  expect(stack.get('video').attributes('src')).toBe('blob:picked')
  expect(['play-disc', 'rail'].map((name) => stack.find(`[data-test=${name}]`).exists())).toEqual([true, false])
  closePages()
  expect(await closed).toBe(4.5)
  await flushPromises()
  expect(argumentsOf('setStatusBarStyle')).toEqual(['light', 'dark'])
  expect(argumentsOf('lockOrientation')).toContain('portrait-primary')
  expect(requests).toEqual([])
})

test('the call settles when the page goes before it was drawn, and fails without a video', async () => {
  const closed = openNativeForumVideo({ src: 'blob:picked', initialTime: -1 })
  // Nothing is awaited between opening and relaunching, so the player is gone before it could
  // draw. The initial time of -1 was raised to 0 when the opening was stored.
  relaunch('/pages/index')
  expect(await closed).toBe(0)
  await expect(openNativeForumVideo({ src: '' })).rejects.toThrow('video_unavailable')
})

// Opened by address, the player has no stored opening. With an id it gives way to the post's page,
// and a post already below is returned to with its own query, `comments=1` included. Without an id
// only the page below is left.
test.each([
  ['/pages/index', `${PLAYER}?id=5`, `${POST}?id=5`],
  [`${POST}?id=5&comments=1`, `${PLAYER}?id=5`, `${POST}?id=5&comments=1`],
  ['/pages/index', PLAYER, '/pages/index'],
])('opened by its address over %s, %s leads to %s', async (below, link, end) => {
  relaunch(below as PageLink)
  openPage(link as PageLink)
  await flushPromises()
  expect(addressOf(topPage() as Visit)).toBe(end)
})
