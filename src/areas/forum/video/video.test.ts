/*
 * Covers the limits for picked files, the form of an upload address, the polling of a published
 * video and the reloading of comments after the player. Polling runs on fake timers with a queue
 * of prepared answers, so the number of requests shows where it stopped. Real timers are restored
 * after each test.
 */
import { flushPromises } from '@vue/test-utils'
import { afterEach, expect, test, vi } from 'vitest'
import { h } from 'vue'
import { readPostDetails } from '@/areas/forum/details/postDetails'
import { openPage, topPage } from '@/platform/pages'
import { type FakeResponse, fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import ForumVideoMedia from './ForumVideoMedia.vue'
import { useForumVideoPost } from './useForumVideoPost'
import { isVideoStorageUploadUrl, validateSelectedVideo } from './videoRules'

afterEach(() => void vi.useRealTimers())

// 104,857,600 bytes and 300 seconds are the last accepted values. The second row breaks both
// limits and gets "size", which is checked first; 300.4 is refused because the duration isn't
// rounded.
test.each([
  [104_857_600, 300, ''],
  [104_857_601, 301, 'size'],
  [0, 1, 'unreadable'],
  [1, 300.4, 'duration'],
])('%i bytes and %d s: "%s"', (size, duration, refusal) => {
  expect(validateSelectedVideo({ size, duration })).toBe(refusal)
})

test('only a regional bucket is a storage', () => {
  const host = 'my.bucket.s3.ap-northeast-1.amazonaws.com'
  const accepted = [`https://${host}`, `HTTPS://${host}/`]
  const refused = [`http://${host}`, `https://a@${host}`, 'https://b.s3.amazonaws.com']
  // Whatever follows the host, apart from a single slash, breaks the match, and so does a longer
  // host name.
  refused.push(...[':443', '/a', '//', '?a', '.evil.test'].map((end) => `https://${host}${end}`))
  expect([...accepted, ...refused].filter(isVideoStorageUploadUrl)).toEqual(accepted)
})

const answer = (status: string, video_id = '7') => ({
  code: 1,
  data: { media: [{ type: 2, video_id, status, url: '/v' }] },
})

async function follow(responses: FakeResponse[]) {
  vi.useFakeTimers()
  const calls = fakeNetwork(() => responses.shift())
  // The id is a number here and a string in the answers; they match because both go through
  // `idOf`.
  const media = { type: 2, video_id: 7, status: 'queued', url: '' }
  const page = await mountInPage({ render: () => h(ForumVideoMedia, { media, postId: '1' }) })
  // Just short of the 5,000 ms interval: the first request isn't sent on mounting.
  await vi.advanceTimersByTimeAsync(4900)
  expect(calls).toEqual([])
  // Room for about twelve polls, far more than the answers prepared, so polling that failed to
  // stop would show up as extra calls.
  await vi.advanceTimersByTimeAsync(60_000)
  return { page, calls }
}

// In the first case a success between the failures resets their count, so the fourth request's
// failure is only the first again and "failed" is still reached. In the second the answer holds
// video 8 only, so video 7 counts as deleted after one request.
test.each([
  [[undefined, undefined, answer('processing'), undefined, answer('failed')], 'Video processing failed'],
  [[answer('ready', '8')], 'Video unavailable'],
])('a published video is polled until it is settled, case %#', async (responses, text) => {
  // Passes a copy, since `follow` empties its queue and the full length is needed below.
  const { page, calls } = await follow([...responses])
  expect(page.text()).toContain(text)
  expect(calls).toHaveLength(responses.length)
})

test('after three failures polling waits for a retry', async () => {
  const { page } = await follow([undefined, { code: 0 }, undefined, answer('ready')])
  expect(page.text()).toContain('Connection failed')
  await page.get('[data-test="post-video"] button').trigger('click')
  // A retry polls at once, so no time has to pass.
  await vi.advanceTimersByTimeAsync(0)
  expect(page.get('[data-test="post-video"] button').attributes('aria-label')).toBe('Video')
})

test('comments that were changed in the player are loaded anew once the page shows, or at once if it does', async () => {
  let update!: ReturnType<typeof useForumVideoPost>['onShortVideoPostUpdate']
  const reloadComments = vi.fn()
  await mountInPage({
    setup() {
      const post = readPostDetails({ id: 5 })
      update = useForumVideoPost({ id: '5', post }, reloadComments).onShortVideoPostUpdate
      return () => null
    },
  })
  const change = () => update({ id: '5', commentsChanged: true })
  // Covers the post's page, which makes it invisible: the change is only noted until the page
  // shows again.
  openPage('/pages/user')
  await flushPromises()
  change()
  expect(reloadComments).not.toHaveBeenCalled()
  topPage()?.close()
  await flushPromises()
  expect(reloadComments).toHaveBeenCalledTimes(1)
  // The answer to the last one has come late.
  change()
  expect(reloadComments).toHaveBeenCalledTimes(2)
})
