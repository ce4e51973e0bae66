/*
 * Drives picking through a fake shell whose services stand for the native plug-ins, with the
 * browser's chooser and `fetch` replaced. Since a file's content is the path it came from, one
 * text shows which picker won, which files were read and in which order. The single open native
 * pick is module state that lasts until that pick ends or is cancelled, so a test must not leave
 * one open.
 */
import { flushPromises } from '@vue/test-utils'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { currentDialog } from '@/platform/dialogs'
import { pathNeedsAndroidAlbumCompat } from '@/platform/localFiles'
import * as media from '@/platform/media'
import { noAnswer } from '../../../tests/fakeNetwork'
import { fakeShell } from '../../../tests/fakeShell'
import { type ChooseImageOptions, cancelChooseImageCompat, chooseImageCompat } from './chooseImage'
import { readPickerAnswer } from './pickerAnswer'

const PUSH = 'Kobanest-Push.chooseImages'
const SYSTEM = 'KOBANEST System Media Picker.chooseSystemMedia'
/**
 * On iOS a plug-in without `cancelImages` counts as unavailable, so cases that should get past
 * that check add it.
 */
const canCancel = { 'Kobanest-Push.cancelImages': () => {} }

// Each file holds the path that it was read from.
beforeEach(() => {
  vi.stubGlobal('fetch', async (path: string) => ({ ok: true, blob: async () => new Blob([path]) }))
  vi.spyOn(media, 'chooseFiles').mockImplementation(async ({ camera }) => ({
    is: 'chosen',
    files: [new File([camera ? 'camera' : 'chooser'], 'a.jpg')],
  }))
})
afterEach(() => void vi.restoreAllMocks())

/**
 * Boils a result down to one text: the files' contents joined by commas, the failure's code or
 * else its message, or `cancelled`.
 */
async function outcomeOf(options: ChooseImageOptions = { count: 2 }) {
  const picked = await chooseImageCompat(options)
  if (picked.is === 'chosen') return (await Promise.all(picked.files.map((file) => file.text()))).join()
  return picked.is === 'failed' ? picked.code || picked.message : picked.is
}

// A text that is no JSON counts as one path. Entries without a path are dropped, and a `tempFiles`
// that yields none falls through to `tempFilePaths`.
test.each([
  ['_doc/a.png', ['_doc/a.png']],
  ['["/a", {"localPath": " /b "}, {}]', ['/a', '/b']],
  [{ data: { files: [{ filePath: '/a' }] } }, ['/a']],
  [{ tempFiles: [{}], tempFilePaths: ['/a'] }, ['/a']],
  [{ file: { url: '/a' } }, ['/a']],
])('the picker’s answer %j', (raw, paths) => {
  expect(readPickerAnswer(raw).entries.map(({ path }) => path)).toEqual(paths)
})

test.each([
  ['content://media/7', true],
  ['file:///storage/emulated/0/DCIM/a.JPG', true],
  ['/data/data/app/files/a.jpg', true],
  ['file://data/user/0/app/cache/kobanest-photo-picker/a.jpg', false],
  ['/storage/emulated/0/Android/data/app/a.jpg', false],
  ['_doc/a.jpg', false],
])('%s needs a copy on Android: %s', (path, needed) => {
  expect(pathNeedsAndroidAlbumCompat(path)).toBe(needed)
})

// The count is 2, so `/c` is cut off. On Android a failing plug-in falls back to the chooser, but
// a cancelled one does not; on iOS the failure is returned.
test.each<['ios' | 'android', Parameters<typeof fakeShell>[1], string]>([
  ['ios', { [PUSH]: () => ['/a', '/b', '/c'], ...canCancel }, '/a,/b'],
  ['ios', { [PUSH]: () => ['/a'] }, 'IOS_IMAGE_PICKER_UNAVAILABLE'],
  ['ios', { [PUSH]: () => ({ success: true }), ...canCancel }, 'IMAGE_PICKER_EMPTY_RESULT'],
  ['ios', { [PUSH]: () => ({ success: false, errMsg: '未选择图片' }), ...canCancel }, 'cancelled'],
  ['android', { 'KobanestNativePush.chooseImages': () => '/a', [SYSTEM]: () => '/b' }, '/a'],
  ['android', { [SYSTEM]: () => '/b' }, '/b'],
  ['android', { [PUSH]: () => Promise.reject(new Error('denied')), [SYSTEM]: () => '/b' }, 'chooser'],
  ['android', { [PUSH]: () => Promise.reject({ errCode: 1101001 }) }, 'cancelled'],
  [
    'android',
    { [PUSH]: () => '/sdcard/a', 'files.copy': () => Promise.reject(), 'files.save': () => '/kept' },
    '/kept',
  ],
  ['android', {}, 'chooser'],
])('case %#: on %s', async (os, services, expected) => {
  fakeShell({ os }, services)
  expect(await outcomeOf()).toBe(expected)
})

test('an album file on Android is read from its copy', async () => {
  fakeShell(
    { os: 'android' },
    {
      [PUSH]: () => ['content://media/7', '/sdcard/a.PNG'],
      'files.copy': ({ folder, name }: Record<string, string>) => `${folder}/${name}`,
    },
  )
  // The number before the random part is the picture's index. The first path has no extension and
  // becomes `.jpg`; the second's `.PNG` is lowered.
  expect(await outcomeOf()).toMatch(/^_doc\/kobanest-choose-image\/pick_\d+_0_\w{6}\.jpg,.*_1_\w{6}\.png$/)
})

test('one native pick at a time, until its caller cancels it; another pick’s answer is ignored', async () => {
  const calls = fakeShell({ os: 'ios' }, { [PUSH]: () => ({ requestId: 'old', files: ['/a'] }), ...canCancel })
  const first = outcomeOf({ count: 45, requestId: 'mine' })
  // Lets the answer with the foreign `requestId` arrive; the first pick must still be open
  // afterwards.
  await flushPromises()
  expect(await outcomeOf()).toBe('IMAGE_PICKER_BUSY')
  expect([cancelChooseImageCompat('old'), cancelChooseImageCompat('mine')]).toEqual([false, true])
  expect(await first).toBe('cancelled')
  // 45 was lowered to 30, and the busy pick in between never reached the plug-in.
  expect(calls.map(({ argument }) => argument)).toEqual([
    { count: 30, language: 'en-US', requestId: 'mine' },
    { requestId: 'mine' },
  ])
})

test.each([
  [1, 'camera'],
  [-1, 'cancelled'],
])('row %i of the camera sheet on iOS', async (row, expected) => {
  // With a plug-in that gives no answer, the outcome can come only from the sheet.
  fakeShell({ os: 'ios' }, { [PUSH]: noAnswer, ...canCancel })
  const outcome = outcomeOf({ sourceType: ['album', 'camera'] })
  currentDialog()?.settle(row as never)
  expect(await outcome).toBe(expected)
})
