import { getResourceDeviceId } from '@/app/installId'
import { systemInfo } from '@/platform/device'
import { storedInstalled } from './resourcePackage'
import { selectNewestResourceVersion } from './versions'

/**
 * What was installed since the start waits for the restart. Whether anything older took effect, the shell knows best.
 */
function installedVersion(packageVersion: string): string {
  const installed = storedInstalled.read()
  const waits = !packageVersion || Number(installed?.installedAt) >= performance.timeOrigin
  return (waits && installed?.wgtVersion) || ''
}

/** What the running app is, as the server wants to know it. The platform is empty in a browser. */
export function getResourceRuntimeInfo() {
  const { os, appVersion, appVersionCode, packageVersion, runtimeVersion } = systemInfo()
  return {
    platform: os === 'browser' ? '' : os,
    appVersion,
    appVersionCode,
    wgtVersion: selectNewestResourceVersion(packageVersion, installedVersion(packageVersion)),
    runtimeVersion,
    deviceId: getResourceDeviceId(),
  }
}
