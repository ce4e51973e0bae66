import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { h, ref } from 'vue'
import { shownToast } from '@/app/toast'
import type { ForumVideoAttachment } from '@/areas/forum/posts/forumMedia'
import { currentDialog } from '@/platform/dialogs'
import { type FakeResponse, fakeNetwork, noAnswer } from '../../../../tests/fakeNetwork'
import { fakeShell } from '../../../../tests/fakeShell'
import { mountInPage } from '../../../../tests/mountInPage'
import ComposeMedia from './ComposeMedia.vue'
import { createLocalVideoThumbnail, normalizeNativeVideoFile } from './chooseVideo'
import { type ComposeMediaState, useComposeMedia } from './useComposeMedia'

const STORAGE = 'https://bucket.s3.ap-northeast-1.amazonaws.com/'
const ticket = (url = STORAGE) => ({ code: 1, data: { id: 7, upload: { url, fields: { key: 'k' } } } })
const record = (status: string, cover_url = '') => ({ code: 1, data: { id: 7, video_id: 7, status, cover_url } })
const clip = { success: true, tempFilePath: '/data/a.mp4', tempFile: { size: 900 }, duration: 65 }
const wait = (ms = 0) => vi.advanceTimersByTimeAsync(ms)

beforeEach(() => {
  vi.useFakeTimers()
  vi.stubGlobal('fetch', async () => ({
    ok: true,
    blob: async () => new Blob(['\0\0\0\x19moov\0\0\0\x11udtathe place']),
  }))
  vi.spyOn(URL, 'createObjectURL').mockReturnValue('blob:local')
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
})

/** The grid on an Android phone, with a server that gives these responses in turn. */
async function openGrid(responses: (FakeResponse | Promise<never>)[], restored: ForumVideoAttachment[] = []) {
  const calls = fakeNetwork(() => responses.shift())
  let media!: ComposeMediaState
  const page = await mountInPage({
    setup() {
      media = useComposeMedia({ images: ref([]), videos: ref(restored) })
      return () => h(ComposeMedia, { media })
    },
  })
  async function pickVideo(answer: object = clip) {
    fakeShell({ os: 'android' }, { 'Kobanest-Push.chooseVideo': () => answer })
    void media.chooseMedia()
    currentDialog()?.settle(1 as never)
    await wait()
  }
  async function retry() {
    await page.get('.problem button').trigger('click')
    await wait()
  }
  const steps = () => calls.map(({ path }) => path.replace('/bbs/video/', '').replace(/^\/$/, 'storage')).join(' ')
  return { page, media, calls, steps, pickVideo, retry }
}

test('a video goes to the storage without our headers or its place, and is polled, more slowly once it has a cover', async () => {
  const grid = await openGrid([
    ticket(),
    { status: 200 },
    record('queued'),
    record('processing', '/c'),
    record('ready'),
  ])
  await grid.pickVideo()
  expect(grid.calls[0].body).toEqual({ size: 900 })
  expect([grid.calls[1].headers, Object.keys(grid.calls[1].body)]).toEqual([{}, ['key', 'file']])
  expect(await (grid.calls[1].body.file as File).text()).not.toContain('the place')
  await wait(5900)
  expect(grid.steps()).toBe('prepare storage complete status')
  await wait(60_000)
  expect(grid.steps()).toBe('prepare storage complete status status')
  expect(grid.page.get('[data-test="video-tile"]').text()).toBe('1:05Ready')
})

test.each([
  ['a refused ticket', [{ code: 0, msg: 'Too many videos' }], 'Too many videos'],
  ['a foreign storage', [ticket('https://evil.test/')], 'Connection failed'],
  ['a status other than 200', [ticket(), { status: 204 }], 'Connection failed'],
])('after %s the same file is tried again', async (_, failing, reason) => {
  const grid = await openGrid([...failing, ticket(), { status: 200 }, record('ready')])
  await grid.pickVideo()
  expect(grid.page.get('.problem').text()).toContain(reason)
  await grid.retry()
  expect(grid.media.videos).toMatchObject([{ video_id: 7, status: 'ready' }])
})

test('a lost confirmation is sent again, and a video that the server gives up offers no retry', async () => {
  const grid = await openGrid([ticket(), { status: 200 }, undefined, record('uploading'), record('failed')])
  await grid.pickVideo()
  await grid.retry()
  expect(grid.steps()).toBe('prepare storage complete status complete')
  expect(grid.page.get('.problem').text()).toBe('Processing failed. Remove the video and select it again.')
})

test('removing a video ends its upload', async () => {
  const grid = await openGrid([ticket(), noAnswer()])
  await grid.pickVideo()
  await grid.page.get('.remove').trigger('click')
  await wait(700_000)
  expect([grid.media.videos, grid.steps()]).toEqual([[], 'prepare storage'])
})

test('a draft’s video is checked once, the finished video of a post never', async () => {
  const grid = await openGrid(
    [record('ready')],
    [
      { id: 7, status: 'ready' },
      { id: 8, status: 'ready', post_id: 1 },
    ],
  )
  await wait(60_000)
  expect(grid.calls.map(({ body }) => body)).toEqual([{ id: 7 }])
})

test.each([
  [{ ...clip, duration: 300.4 }, 'Video must be 300 seconds or less'],
  [{ videoReason: 'size' }, 'Video must be 100MB or less'],
  [{}, 'Connection failed. Please retry.'],
  [{ errCode: 1101001 }, undefined],
])('the picker’s answer %j adds no video', async (answer, message) => {
  const grid = await openGrid([])
  shownToast.value = undefined
  await grid.pickVideo(answer)
  expect([grid.media.videos, (shownToast.value as { message?: string } | undefined)?.message]).toEqual([[], message])
})

test('retries wait for the two workers, and stay listed where the post is full', async () => {
  const { page, media, calls } = await openGrid([undefined, undefined, undefined, undefined, noAnswer(), noAnswer()])
  await media.uploadImagesBatch([...'abcd'].map((name) => new File(['x'], `${name}.jpg`)))
  media.images = Array.from({ length: 27 }, (_, i) => `/${i}`)
  media.retryFailedUploads(media.uploadFails.slice(0, 2))
  media.retryFailedUploads(media.uploadFails)
  await wait()
  expect([calls.length, media.uploadingCount, media.uploadFails.length]).toEqual([6, 3, 1])
  page.unmount()
  await wait()
  expect(calls).toHaveLength(6)
})

test('the cover that iOS owes for 10 s is cancelled', async () => {
  const calls = fakeShell(
    { os: 'ios' },
    { 'Kobanest-Push.getVideoThumbnail': noAnswer, 'Kobanest-Push.cancelVideoThumbnail': () => {} },
  )
  const { promise } = createLocalVideoThumbnail(normalizeNativeVideoFile(clip))
  await wait(10_000)
  expect(await promise).toBe('')
  const requestId = expect.stringMatching(/^video-cover-\d+-\d+$/)
  expect(calls.map(({ argument }) => argument)).toEqual([{ path: 'file:///data/a.mp4', requestId }, { requestId }])
})
