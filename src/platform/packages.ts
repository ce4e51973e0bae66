// Packages of the app's own pages and scripts: files that a native shell downloads, keeps and installs. What is installed
// shows after a restart.

import { callNative } from './native'

/** The path of the file, which gets the given name. */
export const downloadPackage = (url: string, name: string) => callNative<string>('package', 'download', { url, name })
/** Bytes */
export const packageSize = (path: string) => callNative<number>('package', 'size', { path })
/** A part of the file as base64. */
export const readPackage = (path: string, offset: number, length: number) =>
  callNative<string>('package', 'read', { path, offset, length })
export const removePackage = (path: string) => callNative('package', 'remove', { path })
/** Settles when the installer has done its work. */
export const installPackage = (path: string) => callNative('package', 'install', { path })
/** Settles when the restart begins, if at all: nothing of the running app is left then. */
export const restartApp = () => callNative('app', 'restart')
