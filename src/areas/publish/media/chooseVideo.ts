// Picks one video and makes its cover: through the shell's plug-in where there is one, else in the browser.

import { isChooseImageCancelError } from '@/app/media/pickerAnswer'
import { currentLang } from '@/i18n/catalog'
import { firstText, numberOf, recordOf, textOf } from '@/lib/fields'
import { systemInfo } from '@/platform/device'
import { absolutePathOf, readLocalFile, webAddressOf } from '@/platform/localFiles'
import { chooseFiles, type Picked, videoCover, videoDuration } from '@/platform/media'
import { callNative, hasNative } from '@/platform/native'

const PLUGIN = 'Kobanest-Push'
const COVER_TIMEOUT = 10_000

interface VideoFacts {
  /** Bytes */
  size: number
  /** Seconds; 0 when unknown. */
  duration: number
}

/** A video on the phone; it is read only once its size has been accepted. */
export interface NativeVideoFile extends VideoFacts {
  tempFilePath: string
  thumbTempFilePath: string
}

export type SelectedVideo = NativeVideoFile | (VideoFacts & { file: File })

/** Android gives the app's private folders without their scheme. */
const repairPath = (path: unknown) => textOf(path).replace(/^(?=\/data\/|\/mnt\/expand\/)/, 'file://')

export function normalizeNativeVideoFile(answer: unknown): NativeVideoFile {
  const { tempFilePath, thumbTempFilePath, size, tempFile, duration } = recordOf(answer)
  return {
    tempFilePath: repairPath(tempFilePath),
    thumbTempFilePath: repairPath(thumbTempFilePath),
    size: numberOf(size || recordOf(tempFile).size),
    duration: numberOf(duration),
  }
}

let choosingVideo = false

async function chooseOnPhone(): Promise<Picked<{ video: SelectedVideo }>> {
  if (choosingVideo) return { is: 'cancelled' }
  choosingVideo = true
  const answer = await callNative(PLUGIN, 'chooseVideo', { language: currentLang.value })
  choosingVideo = false
  const fields = recordOf(answer.is === 'done' ? answer.value : answer)
  const video = normalizeNativeVideoFile(fields)
  if (fields.success === true && video.tempFilePath) return { is: 'chosen', video }
  if (isChooseImageCancelError(fields)) return { is: 'cancelled' }
  return { is: 'failed', message: firstText(fields.errMsg, fields.message), code: textOf(fields.videoReason) }
}

/** Call it within the tap. A failure's `code` is a key of the video texts, or empty. */
export async function chooseVideoCompat(): Promise<Picked<{ video: SelectedVideo }>> {
  if (systemInfo().os !== 'browser' && hasNative(PLUGIN, 'chooseVideo')) return chooseOnPhone()
  const picked = await chooseFiles({ kind: 'video' })
  if (picked.is !== 'chosen') return picked
  const [file] = picked.files
  return { is: 'chosen', video: { file, size: file.size, duration: await videoDuration(file) } }
}

export async function readVideoFile(video: SelectedVideo): Promise<File | undefined> {
  if ('file' in video) return video.file
  return readLocalFile(video.tempFilePath, video.tempFilePath.replace(/.*\//, '')).catch(() => undefined)
}

let coverCounter = 0

async function coverFromPlugin(localPath: string, signal: AbortSignal): Promise<string> {
  if (systemInfo().os !== 'ios' || !/^(file:\/\/|\/|_doc\/|_downloads\/)/.test(localPath)) return ''
  const requestId = `video-cover-${Date.now()}-${++coverCounter}`
  const path = await absolutePathOf(localPath)
  if (signal.aborted) return ''
  return new Promise((resolve) => {
    signal.addEventListener('abort', () => {
      resolve('')
      void callNative(PLUGIN, 'cancelVideoThumbnail', { requestId })
    })
    void callNative(PLUGIN, 'getVideoThumbnail', { path, requestId }).then((answer) => {
      const { success, dataUrl } = recordOf(answer.is === 'done' && answer.value)
      resolve(success === true && textOf(dataUrl).startsWith('data:image/jpeg;base64,') ? textOf(dataUrl) : '')
    })
  })
}

/** A picture to show until the server has made a cover: its address or content, or nothing within 10 s. */
export function createLocalVideoThumbnail(video: SelectedVideo) {
  const work = new AbortController()
  const cancel = () => work.abort()
  const timer = setTimeout(cancel, COVER_TIMEOUT)

  async function make(): Promise<string | Blob | undefined> {
    if ('file' in video) return videoCover(video.file, work.signal)
    if (video.thumbTempFilePath) return webAddressOf(video.thumbTempFilePath)
    return coverFromPlugin(video.tempFilePath, work.signal)
  }

  return { promise: make().finally(() => clearTimeout(timer)), cancel }
}
