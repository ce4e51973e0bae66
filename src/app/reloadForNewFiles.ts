import { sendRequest } from '@/platform/network'

/**
 * For a file of the app that fails to load a second time. After a release the server has other files, and browsers
 * remember a failed import: a reload cures both, and comes back to the open pages. Offline it would lose the app.
 * The answer may take a while: `isMissing` says whether the file is still wanted then.
 */
export async function reloadForNewFiles(isMissing = () => true): Promise<void> {
  if ((await sendRequest({ url: location.pathname })).status === 200 && isMissing()) location.reload()
}
