// The one way to pick pictures: a native album picker where the shell has one, else the browser's file chooser.

import { Camera, Images } from '@lucide/vue'
import texts from '@/app/texts/pictures'
import { currentLang } from '@/i18n/catalog'
import { useText } from '@/i18n/useText'
import { firstText } from '@/lib/fields'
import { systemInfo } from '@/platform/device'
import { showActionSheet } from '@/platform/dialogs'
import { normalizeAndroidUploadPath, pickedFileName, randomSuffix, readLocalFile } from '@/platform/localFiles'
import { chooseFiles, type Picked } from '@/platform/media'
import { callNative, hasNative } from '@/platform/native'
import { findPushPlugin } from '@/platform/push'
import { isChooseImageCancelError, readPickerAnswer } from './pickerAnswer'

export type ImageSource = 'album' | 'camera'
export type ChooseImageResult = Picked<{ files: File[] }>

export interface ChooseImageOptions {
  /** 1 by default. A browser's chooser knows no limit, and may give more. */
  count?: number
  /** The album by default. */
  sourceType?: readonly ImageSource[]
  /** For `cancelChooseImageCompat`. */
  requestId?: string
}

interface ImagePick extends ChooseImageOptions {
  count: number
  sourceType: readonly ImageSource[]
  requestId: string
}

const SYSTEM_PICKER = 'KOBANEST System Media Picker'
const IOS_MOST_IMAGES = 30

const t = useText(texts)
const failed = (message: string, code?: string): ChooseImageResult => ({ is: 'failed', message, code })

/** Album and camera in the Android app, the album elsewhere: there the album's own screen offers the camera. */
export const usualImageSources = (): ImageSource[] => (systemInfo().os === 'android' ? ['album', 'camera'] : ['album'])

/**
 * Keeps ids apart that are made within the same millisecond.
 */
let requestCounter = 0
export const createChooseImageRequestId = (): string => `image-${Date.now()}-${++requestCounter}-${randomSuffix()}`

/**
 * The camera is asked for only when the album is not among the sources; with both, the ordinary
 * chooser opens.
 */
const openFileChooser = ({ count, sourceType }: ImagePick): Promise<ChooseImageResult> =>
  chooseFiles({ kind: 'image', multiple: count > 1, camera: !sourceType.includes('album') })

/** The one native pick that is open, and its plug-in once the album shows. */
let active: { requestId: string; plugin?: string; cancel: () => void } | undefined

/**
 * Holds the single slot while `run` works, and answers with whichever comes first, its result or a
 * cancellation. A second call meanwhile fails at once with `IMAGE_PICKER_BUSY` and never starts
 * its `run`.
 */
async function asActivePick(requestId: string, run: () => Promise<ChooseImageResult>): Promise<ChooseImageResult> {
  if (active) return failed('An image picker is already open', 'IMAGE_PICKER_BUSY')
  // A promise's executor runs at once, so the slot is taken before `run()` starts and `askPlugin`
  // can note its plug-in there.
  const cancelled = new Promise<ChooseImageResult>((resolve) => {
    active = { requestId, cancel: () => resolve({ is: 'cancelled' }) }
  })
  const result = await Promise.race([cancelled, run()])
  // After a cancellation another pick may already hold the slot; clearing it without the id check
  // would free it under that pick.
  if (isActive(requestId)) active = undefined
  return result
}

const isActive = (requestId: string) => active?.requestId === requestId

/** Closes the native picker of this pick. False when it is not the open one. */
export function cancelChooseImageCompat(requestId: string): boolean {
  if (active?.requestId !== requestId) return false
  const { plugin, cancel } = active
  // The slot is freed first, so a new pick can start without waiting for the plug-in to close.
  active = undefined
  cancel()
  // No plug-in is noted while the iOS action sheet shows; then settling the pick is all there is
  // to do.
  if (plugin) void callNative(plugin, 'cancelImages', { requestId })
  return true
}

/**
 * Calls the plug-in and turns its answer into files, a cancellation or a failure. Both callers run
 * it inside `asActivePick`, whose cancellation ends the wait even when this promise never settles.
 */
async function askPlugin(
  plugin: string,
  operation: string,
  options: object,
  pick: ImagePick,
): Promise<ChooseImageResult> {
  if (active) active.plugin = plugin
  const answer = await callNative(plugin, operation, options)
  if (answer.is === 'unavailable') return failed('Native photo picker unavailable')
  if (answer.is === 'failed') return isChooseImageCancelError(answer) ? { is: 'cancelled' } : answer
  if (!answer.value) return failed('Invalid image picker result')

  const { fields, entries } = readPickerAnswer(answer.value)
  // Another pick's answer: this one stays open until its caller cancels it.
  if (fields.requestId && fields.requestId !== pick.requestId) return new Promise(() => {})
  // Comes before the `success` check: `{ success: false, errMsg: '未选择图片' }` is a cancellation, not
  // a failure.
  if (isChooseImageCancelError(fields)) return { is: 'cancelled' }
  if (fields.success === false) return failed(firstText(fields.errMsg, fields.message), firstText(fields.errCode))
  if (!entries.length) return failed('Image picker returned no files', 'IMAGE_PICKER_EMPTY_RESULT')

  // A picker may give more than was asked for: with a count of 2, `/a`, `/b`, `/c` is cut to the
  // first two. They are read together but keep their order, and one unreadable file fails the
  // whole pick.
  const reading = entries
    .slice(0, pick.count)
    .map(async ({ path, name }, index) =>
      readLocalFile(await normalizeAndroidUploadPath(path, index, name), name || pickedFileName(index, path)),
    )
  return Promise.all(reading).then(
    (files) => ({ is: 'chosen', files }),
    (error) => failed(String(error)),
  )
}

async function pickOnIos(pick: ImagePick): Promise<ChooseImageResult> {
  const { requestId } = pick
  if (pick.sourceType.includes('camera')) {
    const chosen = await showActionSheet({
      actions: [
        { name: t('fromAlbum'), icon: Images },
        { name: t('fromCamera'), icon: Camera },
      ],
    })
    // The pick may have been cancelled while the sheet was open; without this check the album
    // would still open afterwards.
    if (chosen < 0 || !isActive(requestId)) return { is: 'cancelled' }
    if (chosen === 1) return openFileChooser({ ...pick, sourceType: ['camera'] })
  }
  const plugin = findPushPlugin('chooseImages')
  // Without `cancelImages`, a cancelled pick would leave the native screen open.
  if (!plugin || !hasNative(plugin, 'cancelImages'))
    return failed('Native photo picker unavailable; update the app', 'IOS_IMAGE_PICKER_UNAVAILABLE')
  // The lowered count also goes into the pick, so no more than this are read from the answer.
  const count = Math.min(IOS_MOST_IMAGES, pick.count)
  return askPlugin(plugin, 'chooseImages', { count, language: currentLang.value, requestId }, { ...pick, count })
}

/**
 * A failure other than a busy slot falls back to the browser's chooser, while a cancellation is
 * returned as it is. By then the slot is free, so `cancelChooseImageCompat` can't reach that
 * chooser.
 */
async function pickOnAndroid(plugin: string, operation: string, pick: ImagePick): Promise<ChooseImageResult> {
  const { count, sourceType } = pick
  const options = { count, mediaType: ['image'], sizeType: ['compressed'], sourceType, pageOrientation: 'portrait' }
  const result = await asActivePick(pick.requestId, () => askPlugin(plugin, operation, options, pick))
  return result.is === 'failed' && !isPickerBusy(result) ? openFileChooser(pick) : result
}

/** The second tap on a button whose picker is opening: nothing to tell the user. */
export const isPickerBusy = (result: ChooseImageResult): boolean =>
  result.is === 'failed' && result.code === 'IMAGE_PICKER_BUSY'

/** Call it within the tap. It never rejects and shows no message. */
export function chooseImageCompat(options: ChooseImageOptions = {}): Promise<ChooseImageResult> {
  // A count of 2.7 becomes 2, while 0, negative numbers and `NaN` become 1. An empty `sourceType`
  // means the album.
  const pick: ImagePick = {
    ...options,
    count: Number.isFinite(options.count) ? Math.max(1, Math.floor(options.count ?? 1)) : 1,
    sourceType: options.sourceType?.length ? options.sourceType : ['album'],
    requestId: options.requestId || createChooseImageRequestId(),
  }
  const { os } = systemInfo()
  if (os === 'ios' && pick.sourceType.includes('album')) return asActivePick(pick.requestId, () => pickOnIos(pick))
  // With the camera among the sources, Android goes to the chooser below; so does iOS with the
  // camera alone.
  if (os === 'android' && !pick.sourceType.includes('camera')) {
    const plugin = findPushPlugin('chooseImages')
    if (plugin) return pickOnAndroid(plugin, 'chooseImages', pick)
    if (hasNative(SYSTEM_PICKER, 'chooseSystemMedia')) return pickOnAndroid(SYSTEM_PICKER, 'chooseSystemMedia', pick)
  }
  return openFileChooser(pick)
}
