// The browser's own media services: the file chooser, JPEG compression, and what a video file tells about itself.

import { drawJpeg, encodeJpeg, type JpegJob, type JpegOptions } from './jpeg'
// Inline, so that it starts without a connection too.
import JpegWorker from './jpegWorker?worker&inline'

export type Picked<T> =
  | ({ is: 'chosen' } & T)
  | { is: 'cancelled' }
  /** `code` names the cause, where the picker gives one. */
  | { is: 'failed'; message: string; code?: string }

export interface ChooserOptions {
  kind: 'image' | 'video'
  multiple?: boolean
  /** Opens the camera instead of the album. */
  camera?: boolean
}

let cancelOpenChooser: (() => void) | undefined

/**
 * Call it within the tap. Older browsers say nothing when their chooser is dismissed, so never disable a button until
 * this settles: the next call cancels the one before.
 */
export function chooseFiles({ kind, multiple = false, camera }: ChooserOptions): Promise<Picked<{ files: File[] }>> {
  cancelOpenChooser?.()
  return new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept: `${kind}/*`, multiple })
    if (camera) input.setAttribute('capture', 'environment')
    const settle = (files: File[] = []) => {
      input.remove()
      resolve(files.length ? { is: 'chosen', files } : { is: 'cancelled' })
    }
    cancelOpenChooser = settle
    input.onchange = () => settle([...(input.files ?? [])])
    input.oncancel = () => settle()
    // iOS drops the choice of an input that is not in the document.
    input.hidden = true
    document.body.append(input)
    input.click()
  })
}

/** Scaling a camera's photo takes long enough to hold up typing. */
function compressInWorker(job: JpegJob): Promise<Blob> {
  const worker = new JpegWorker()
  return new Promise<Blob>((resolve, reject) => {
    worker.onmessage = ({ data }) => (data instanceof Blob ? resolve(data) : reject(new Error(data)))
    worker.onerror = () => reject(new Error('image worker failed'))
    worker.postMessage(job)
  }).finally(() => worker.terminate())
}

/** The picture as a JPEG, upright as it was taken. Rejects when it can't be decoded. */
export async function compressToJpeg(file: File, options: JpegOptions): Promise<File> {
  const jpeg = await (typeof OffscreenCanvas === 'function' ? compressInWorker : encodeJpeg)({ file, ...options })
  return new File([jpeg], `${file.name.replace(/\.[^.]*$/, '')}.jpg`, { type: 'image/jpeg' })
}

/** In pixels, upright as it was taken; 0 by 0 when it can't be decoded. */
export async function imageSize(file: Blob): Promise<{ width: number; height: number }> {
  try {
    const bitmap = await createImageBitmap(file)
    const { width, height } = bitmap
    bitmap.close()
    return { width, height }
  } catch {
    return { width: 0, height: 0 }
  }
}

/** Reads something from a video file. `fallback` stands in when the browser can't, or not in time. */
function readVideo<T>(
  file: Blob,
  fallback: T,
  signal: AbortSignal,
  read: (video: HTMLVideoElement) => T | Promise<T>,
): Promise<T> {
  const video = Object.assign(document.createElement('video'), { muted: true, playsInline: true, preload: 'metadata' })
  const address = URL.createObjectURL(file)
  return new Promise<T>((resolve) => {
    const giveUp = () => resolve(fallback)
    signal.addEventListener('abort', giveUp)
    video.onerror = giveUp
    video.onloadedmetadata = () => Promise.resolve(read(video)).then(resolve, giveUp)
    video.src = address
  }).finally(() => {
    video.removeAttribute('src')
    video.load()
    URL.revokeObjectURL(address)
  })
}

/** In seconds; 0 when it can't be read. */
export const videoDuration = (file: Blob): Promise<number> =>
  readVideo(file, 0, AbortSignal.timeout(5000), ({ duration }) => (Number.isFinite(duration) ? duration : 0))

/** One of the first frames as a small JPEG. */
export const videoCover = (file: Blob, signal: AbortSignal): Promise<Blob | undefined> =>
  readVideo<Blob | undefined>(file, undefined, signal, async (video) => {
    await new Promise((resolve) => {
      video.onseeked = resolve
      // The very first frame is often black.
      video.currentTime = 0.1
    })
    return drawJpeg(video, video.videoWidth, video.videoHeight, { quality: 76, longSide: 720 })
  })
