// The device facts that travel with every feedback and report.

import { getAppVersionInfo } from '@/app/appVersion'
import { getResourceRuntimeInfo } from '@/areas/update/runtimeInfo'
import { deviceLanguages, type SystemInfo, systemInfo } from '@/platform/device'

/** How many characters of each fact the server keeps. */
const MAX_LENGTH = {
  language: 30,
  platform: 30,
  appVersion: 40,
  appVersionCode: 40,
  wgtVersion: 40,
  runtimeVersion: 40,
  osName: 40,
  osVersion: 80,
  brand: 60,
  model: 100,
  browserName: 60,
  browserVersion: 40,
}

export type FeedbackDeviceInfo = Record<keyof typeof MAX_LENGTH, string>

type RuntimeInfo = ReturnType<typeof getResourceRuntimeInfo>

const OS_NAMES: Record<string, string> = { ios: 'iOS', android: 'Android' }

/** Most browsers also carry the marks of those further down. */
const BROWSERS: [name: string, mark: RegExp][] = [
  ['WeChat', /MicroMessenger\/([\d.]+)/i],
  ['Edge', /Edg(?:iOS|A)?\/([\d.]+)/i],
  ['Opera', /(?:OPR|Opera)\/([\d.]+)/i],
  ['Firefox', /(?:Firefox|FxiOS)\/([\d.]+)/i],
  ['Chrome', /(?:Chrome|CriOS)\/([\d.]+)/i],
  ['Safari', /Version\/([\d.]+).*Safari/i],
]

function detectFeedbackBrowser(system: Partial<SystemInfo>, userAgent: string, platform: string) {
  const reported = system.browserVersion ?? ''
  const versionAt = (mark: RegExp) => mark.exec(userAgent)?.[1]?.replaceAll('_', '.') ?? ''
  if (platform === 'android')
    return { name: 'Android System WebView', version: reported || versionAt(/(?:Chrome|Version)\/([\d.]+)/i) }
  if (platform === 'ios') return { name: 'WKWebView', version: reported || versionAt(/(?:Version\/|OS[ _])([\d._]+)/i) }
  if (system.browserName) return { name: system.browserName, version: reported }
  const known = BROWSERS.find(([, mark]) => mark.test(userAgent))
  return known ? { name: known[0], version: versionAt(known[1]) } : { name: userAgent && 'Other browser', version: '' }
}

/** What a browser tells of the phone or computer in its name. */
const SYSTEMS: [name: string, mark: RegExp][] = [
  ['Android', /Android ?([\d.]*)(?:;(?: [a-z]{2}-[a-z]{2};)? ([^;)]+?)(?: Build\/[^;)]*)?[;)])?/i],
  ['iOS', /(?=iPhone|iPad|iPod)(\w+);.* OS ([\d_]+)/i],
  ['Windows', /Windows NT ([\d.]+)/i],
  ['macOS', /Mac OS X ([\d_.]+)/i],
  ['Linux', /Linux/i],
]

function detectSystem(userAgent: string): Pick<SystemInfo, 'osName' | 'osVersion' | 'model'> {
  for (const [osName, mark] of SYSTEMS) {
    const found = mark.exec(userAgent)
    if (!found) continue
    const [version = '', model = ''] = osName === 'iOS' ? [found[2], found[1]] : found.slice(1)
    // Chrome says "K" for every phone; its name comes by `askForModel`.
    return { osName, osVersion: version.replaceAll('_', '.'), model: /^(K|Mobile|Tablet)$/.test(model) ? '' : model }
  }
  return {}
}

export function buildFeedbackDeviceInfo(
  system: Partial<SystemInfo>,
  runtime: Partial<RuntimeInfo>,
  { userAgent = navigator.userAgent } = {},
): FeedbackDeviceInfo {
  const agent = userAgent.trim().slice(0, 500)
  const platform = (runtime.platform || (agent ? 'h5' : system.os || system.osName) || '').toLowerCase()
  const browser = detectFeedbackBrowser(system, agent, platform)
  const told = detectSystem(agent)
  const build = getAppVersionInfo()
  const facts: Partial<FeedbackDeviceInfo> = {
    language: system.languages?.[0],
    platform,
    appVersion: runtime.appVersion || system.appVersion || build.version,
    appVersionCode: runtime.appVersionCode || system.appVersionCode || build.versionCode,
    wgtVersion: runtime.wgtVersion || system.packageVersion,
    runtimeVersion: runtime.runtimeVersion || system.runtimeVersion,
    osName: system.osName || OS_NAMES[platform] || told.osName,
    osVersion: system.osVersion || told.osVersion,
    brand: system.brand,
    model: system.model || told.model,
    browserName: browser.name,
    browserVersion: browser.version,
  }
  const clipped = Object.entries(MAX_LENGTH).map(([name, length]) => [
    name,
    String(facts[name as keyof FeedbackDeviceInfo] ?? '')
      .trim()
      .slice(0, length),
  ])
  return Object.fromEntries(clipped)
}

interface AgentHints {
  getHighEntropyValues(names: string[]): Promise<{ model?: string; platformVersion?: string }>
}

/** Browsers that keep a phone's name out of their own give it when they are asked. */
async function askForModel(): Promise<Pick<SystemInfo, 'osVersion' | 'model'>> {
  const { userAgentData } = navigator as { userAgentData?: AgentHints }
  const hints = await userAgentData?.getHighEntropyValues(['model', 'platformVersion']).catch(() => undefined)
  return hints?.model ? { osVersion: hints.platformVersion, model: hints.model } : {}
}

/** The `device` field of a feedback or report, as it is when the form is sent. */
export const collectFeedbackDeviceInfo = async (): Promise<FeedbackDeviceInfo> =>
  buildFeedbackDeviceInfo(
    { ...(await askForModel()), ...systemInfo(), languages: deviceLanguages() },
    getResourceRuntimeInfo(),
  )
