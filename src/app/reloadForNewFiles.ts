import { sendRequest } from '@/platform/network'

/**
 * For a file of the app that fails to load a second time. After a release the server has other files, and browsers
 * remember a failed import: a reload cures both, and comes back to the open pages. Offline it would lose the app.
 */
export async function reloadForNewFiles(): Promise<void> {
  if ((await sendRequest({ url: location.pathname })).status === 200) location.reload()
}
