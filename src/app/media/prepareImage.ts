// Whether a picked picture may be uploaded as it is, and its compression where not.

import { compressToJpeg } from '@/platform/media'
import { clearPosition } from './photoPosition'

const forumImageCompressionConfig = Object.freeze({
  thresholdBytes: 1_048_576,
  maxUploadBytes: 1_572_864,
  firstPassQuality: 76,
  firstPassMaxDimension: 1920,
  secondPassQuality: 56,
  secondPassMaxDimension: 1600,
})

const avatarImageCompressionConfig = Object.freeze({
  dimension: 128,
  maxBytes: 131_072,
  qualities: [82, 64, 48],
})

const PASS_TIMEOUT = 15_000
const WEB_FORMAT = /^(gif|jpe?g|png|webp)$/

type NamedFile = Pick<File, 'name' | 'type'>

/** By the extension, and by the type where the name has none. */
const formatOf = ({ name, type }: NamedFile): string =>
  (/\.([a-z\d]{1,10})$/i.exec(name)?.[1] ?? /^image\/([^;]*)/i.exec(type)?.[1] ?? '').toLowerCase()

export const shouldNormalizeForumImageFormat = (file: NamedFile): boolean => !WEB_FORMAT.test(formatOf(file))

/** Compression would stop its animation. */
const isGif = (file: NamedFile) => formatOf(file) === 'gif' || file.type === 'image/gif'

function compress(file: File, quality: number, longSide: number): Promise<File> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('image compression timeout')), PASS_TIMEOUT)
    compressToJpeg(file, { quality, longSide })
      .finally(() => clearTimeout(timer))
      .then(resolve, reject)
  })
}

const forum = forumImageCompressionConfig
const firstPass = (file: File) => compress(file, forum.firstPassQuality, forum.firstPassMaxDimension)

const mayStay = (file: File) => file.size <= forum.thresholdBytes && !shouldNormalizeForumImageFormat(file)

/**
 * What a phone's picker does for "compressed"; a small picture of an iPhone (HEIC) that others couldn't see counts as
 * large. One that can't be compressed stays as it is.
 */
export async function shrinkPickedImage(file: File): Promise<File> {
  return mayStay(file) || isGif(file) ? file : firstPass(file).catch(() => file)
}

/** The same picture, but it doesn't tell where it was taken. */
export async function withoutPosition(file: File): Promise<File> {
  try {
    const bytes = new Uint8Array(await file.arrayBuffer())
    if (!clearPosition(bytes)) return file
    // A PNG's checksums no longer fit.
    return bytes[0] === 0x89 ? await firstPass(file) : new File([bytes], file.name, { type: file.type })
  } catch {
    return file
  }
}

export class AnimatedImageTooLarge extends Error {
  override message = 'animated image is too large'
}

/** A file in a web format within 1.5 MiB. Rejects when there can be none. */
export async function prepareForumUploadImage(file: File): Promise<File> {
  const fits = ({ size }: File) => size <= forum.maxUploadBytes
  if (isGif(file)) {
    if (fits(file)) return file
    throw new AnimatedImageTooLarge()
  }
  if (file.size > 0 && mayStay(file)) return file
  const first = await firstPass(file)
  const last = fits(first) ? first : await compress(first, forum.secondPassQuality, forum.secondPassMaxDimension)
  if (fits(last)) return last
  throw new Error('compressed image is still too large')
}

/** A small JPEG where possible, else the best there is. Never rejects. */
export async function prepareAvatarUploadImage(file: File): Promise<File> {
  if (isGif(file)) return file
  const { dimension, maxBytes, qualities } = avatarImageCompressionConfig
  let best = file
  for (const quality of qualities) {
    const smaller = await compress(best, quality, dimension).catch(() => undefined)
    best = smaller ?? best
    if (!smaller || smaller.size <= maxBytes) break
  }
  return best
}
