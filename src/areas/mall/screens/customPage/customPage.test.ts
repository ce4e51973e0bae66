/*
 * Covers the custom page from the link's id to the message or page that is shown. `openCustomPage`
 * mounts an empty page just to run the composable, and each test calls `loadData` itself.
 * Responses come from a fake network, which the last test holds open to control their order.
 */
import { flushPromises } from '@vue/test-utils'
import { afterEach, expect, test, vi } from 'vitest'
import { type FakeResponse, fakeNetwork } from '../../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../../tests/mountInPage'
import { customPageId } from './customPage'
import { useCustomPage } from './useCustomPage'

afterEach(() => void vi.useRealTimers())

/**
 * "white" isn't the exact "#ffffff" that marks a dark bar, so the ink stays #333333.
 */
const PAGE = { code: 1, data: { page: { style: { navigationBarTextStyle: 'white' } }, item: [] } }

async function openCustomPage(id = '1') {
  let page!: ReturnType<typeof useCustomPage>
  await mountInPage({
    setup() {
      page = useCustomPage(id)
      return () => null
    },
  })
  return page
}

// The second scene decodes to "id=2&qr=p" and beats the id 1. A scene without an id gives an empty
// one, with no return to the query's. A stray percent sign must not stop the reading.
test.each<[Record<string, string>, string]>([
  [{ id: '1' }, '1'],
  [{ id: '1', scene: 'id%3D2%26qr%3Dp' }, '2'],
  [{ id: '1', scene: 'qr=p' }, ''],
  [{ scene: 'x=%&id=3' }, '3'],
])('the id of %j', (query, id) => {
  expect(customPageId(query)).toBe(id)
})

test.each<[FakeResponse, RegExp]>([
  [{ code: 1, data: { page: {} } }, /can’t be read/],
  [{ code: 0, message: 'Ended' }, /^Ended$/],
  [{ code: 4 }, /doesn’t exist/],
  [{ status: 502 }, /right now/],
  [undefined, /Network/],
])('the reason for %j', async (response, reason) => {
  fakeNetwork(() => response)
  const page = await openCustomPage()
  await page.loadData()
  expect(page.errorMessage.value).toMatch(reason)
})

test('without an id nothing is requested', async () => {
  const calls = fakeNetwork(() => PAGE)
  const page = await openCustomPage('')
  await page.loadData()
  expect([page.errorMessage.value, calls]).toEqual(['This link is incomplete', []])
})

test("the latest load counts even after the wait, and an older one's failure doesn't", async () => {
  // Only the two timer functions are faked; the rest of the clock stays real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
  const respond: ((response: FakeResponse) => void)[] = []
  fakeNetwork(() => new Promise((done) => respond.push(done)))
  const page = await openCustomPage()
  for (const _ of [1, 2]) {
    void page.loadData()
    await vi.advanceTimersByTimeAsync(5000)
    expect(page.errorMessage.value).toMatch(/too long/)
  }
  // The second load is answered first and clears the timeout message. The first one's failure
  // comes later and must not bring a message back.
  respond[1](PAGE)
  await flushPromises()
  respond[0](undefined)
  await flushPromises()
  expect(page.errorMessage.value).toBe('')
  expect(page.pageData.value?.barStyle['--ink']).toBe('#333333')
})
