import { Refusal } from '../../routes'
import { saveUpload } from '../../uploads'

const MOST_BYTES = 10 * 2 ** 20
/** By their first bytes: a file's name and type are the sender's word. */
const FORMATS = { jpeg: /^\xff\xd8\xff/, png: /^\x89PNG/, gif: /^GIF8/, webp: /^RIFF.{4}WEBP/s }

/** The picture of an upload; refuses what is none. */
export async function checkedPicture(form: FormData | undefined): Promise<File> {
  const file = form?.get('file')
  if (!file || typeof file === 'string') throw new Refusal('No file was uploaded')
  if (file.size > MOST_BYTES)
    throw new Refusal({ 'ja-JP': '画像は10MB以内にしてください', 'en-US': 'An image must be 10MB or less' })
  const head = Buffer.from(await file.slice(0, 12).arrayBuffer()).toString('latin1')
  const format = Object.entries(FORMATS).find(([, start]) => start.test(head))?.[0]
  if (!format) throw new Refusal('unsupported image format')
  return new File([file], `picture.${format.replace('jpeg', 'jpg')}`, { type: `image/${format}` })
}

/** Keeps the picture of an upload and returns its path. */
export const savePicture = async (form: FormData | undefined): Promise<string> => saveUpload(await checkedPicture(form))
