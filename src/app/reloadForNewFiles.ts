import { sendRequest } from '@/platform/network'

/**
 * For a file of the app that fails to load a second time. After a release the server has other files, and browsers
 * remember a failed import: a reload cures both, and comes back to the open pages. Offline it would lose the app.
 * The answer may take a while: `isMissing` says whether the file is still wanted then, `timeout` how long it may take.
 */
export async function reloadForNewFiles(isMissing = () => true, timeout?: number): Promise<void> {
  // The whole page, not just word that it hasn't changed: that would be quick on the slowest line.
  const headers = { 'Cache-Control': 'no-cache' }
  const { status } = await sendRequest({ url: location.pathname, headers, timeout })
  if (status === 200 && isMissing()) location.reload()
}
