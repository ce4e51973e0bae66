import { getResourceDeviceId } from '@/app/installId'
import { systemInfo } from '@/platform/device'
import { storedInstalled } from './resourcePackage'
import { selectNewestResourceVersion } from './versions'

/** What the running app is, as the server wants to know it. The platform is empty in a browser. */
export function getResourceRuntimeInfo() {
  const { os, appVersion, appVersionCode, packageVersion, runtimeVersion } = systemInfo()
  return {
    platform: os === 'browser' ? '' : os,
    appVersion,
    appVersionCode,
    wgtVersion: selectNewestResourceVersion(packageVersion, storedInstalled.read()?.wgtVersion ?? ''),
    runtimeVersion,
    deviceId: getResourceDeviceId(),
  }
}
