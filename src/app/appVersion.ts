import { systemInfo } from '@/platform/device'

/** The version of this build; also the last resort where a native shell doesn't tell its own. */
const MANIFEST_VERSION = { versionName: '1.5.61', versionCode: '1249' }

export interface AppVersionInfo {
  version: string
  versionCode: string
}

/** Some shells tell only a name that ends in the code: "2.0.1-315". */
const codeInName = (name: string) => /[_+-](\d{2,})$/.exec(name)?.[1]

export function getAppVersionInfo(): AppVersionInfo {
  const { appVersion, appVersionCode } = systemInfo()
  const version = appVersion.trim()
  const code = appVersionCode.trim()
  return {
    version: version || MANIFEST_VERSION.versionName,
    versionCode: code || codeInName(version) || MANIFEST_VERSION.versionCode,
  }
}

export const appVersion = () => getAppVersionInfo().version
