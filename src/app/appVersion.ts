import { systemInfo } from '@/platform/device'
// biome-ignore lint/style/noRestrictedImports: it lies beside src
import { versionCode as ownCode, version as ownVersion } from '../../package.json'

export interface AppVersionInfo {
  version: string
  versionCode: string
}

/** Some shells tell only a name that ends in the code: "2.0.1-315". */
const codeInName = (name: string) => /[_+-](\d{2,})$/.exec(name)?.[1]

/** What the native shell tells of its build, or else that of these pages. */
export function getAppVersionInfo(): AppVersionInfo {
  const { appVersion, appVersionCode } = systemInfo()
  const version = appVersion.trim()
  const code = appVersionCode.trim()
  return {
    version: version || ownVersion,
    versionCode: code || codeInName(version) || String(ownCode),
  }
}

export const appVersion = () => getAppVersionInfo().version
