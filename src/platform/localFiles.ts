// Files that a native picker names by path. The shell's "files" plug-in copies them and lets the web view read them.

import { systemInfo } from './device'
import { callNative } from './native'

const COPY_FOLDER = '_doc/kobanest-choose-image'
const READABLE = [
  /^\/data\/(user\/\d+|data)\/[^/]+\/cache\/kobanest-photo-picker\//,
  /^\/(storage\/emulated\/0|sdcard|mnt\/sdcard)\/android\/data\//,
]
const OUT_OF_REACH = /^(content:|\/(data|storage|sdcard|mnt\/sdcard)\/)/

export const randomSuffix = (): string => Math.random().toString(36).slice(2, 8).padEnd(6, '0')

const extensionOf = (path: string) => /\.[a-z\d]{1,8}$/i.exec(path.split(/[?#]/)[0])?.[0].toLowerCase()

/** A name for a picked file that has none, or for its copy. */
export const pickedFileName = (index: number, path: string, name = ''): string =>
  `pick_${Date.now()}_${index}_${randomSuffix()}${extensionOf(name) ?? extensionOf(path) ?? '.jpg'}`

/** Whether the file lies where Android won't let an upload read it. */
export function pathNeedsAndroidAlbumCompat(path: string): boolean {
  const plain = path
    .trim()
    .toLowerCase()
    .replace(/^file:\/\/\/?/, '/')
  return OUT_OF_REACH.test(plain) && !READABLE.some((folder) => folder.test(plain))
}

async function askForPath(operation: string, argument: object): Promise<string> {
  const answer = await callNative('files', operation, argument)
  return answer.is === 'done' && typeof answer.value === 'string' ? answer.value : ''
}

/** The path of a copy that can be read, where one is needed and can be made; else the path itself. */
export async function normalizeAndroidUploadPath(given: string, index = 0, name = ''): Promise<string> {
  const path = given.trim()
  if (systemInfo().os !== 'android' || !pathNeedsAndroidAlbumCompat(path)) return path
  const copy = { path, folder: COPY_FOLDER, name: pickedFileName(index, path, name) }
  return (await askForPath('copy', copy)) || (await askForPath('save', { path })) || path
}

export const absolutePathOf = async (path: string): Promise<string> =>
  (await askForPath('absolutePath', { path })) || path

/** The address under which the web view can load a file of the phone. */
export const webAddressOf = async (path: string): Promise<string> => (await askForPath('webAddress', { path })) || path

/** Rejects when the file can't be read. */
export async function readLocalFile(path: string, name: string): Promise<File> {
  const response = await fetch(await webAddressOf(path))
  if (!response.ok) throw new Error(`Can not read ${name}`)
  const content = await response.blob()
  return new File([content], name, { type: content.type })
}
