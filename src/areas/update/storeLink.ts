// Where a new build of the app can be had.

import { flagOf, isRecord, textOf } from '@/lib/fields'
import { parseUrl } from '@/lib/query'

/** What the server tells of the newest build. */
export interface AppUpdateInfo {
  versionName?: string
  versionCode?: string
  content?: string
  iosLink?: string
  androidLink?: string
  googlePlayLink?: string
  /** Nobody may go on with an older build. */
  enforce?: boolean
}

/** Nothing when no build is published. */
export function readUpdateInfo(data: unknown): AppUpdateInfo | undefined {
  if (!isRecord(data)) return undefined
  return {
    versionName: textOf(data.versionName),
    versionCode: (data.versionCode ?? null) === null ? undefined : textOf(data.versionCode),
    content: textOf(data.content),
    iosLink: textOf(data.iosLink),
    androidLink: textOf(data.androidLink),
    googlePlayLink: textOf(data.googlePlayLink),
    enforce: flagOf(data.enforce),
  }
}

const STORE_HOST = /^(play\.google|apps\.apple|itunes\.apple)\.com\//i

/** Links are typed in by hand: without a scheme, as a path on our own server, or as a mere package name, which is none. */
function linkOf(text: string | undefined, filesOrigin: string): string {
  const link = text?.trim() ?? ''
  if (STORE_HOST.test(link)) return `https://${link}`
  return /^(\/|[a-z][a-z\d+.-]*:)/i.test(link) ? (parseUrl(link, filesOrigin)?.href ?? '') : ''
}

/** The address that brings the user to the new build; empty when there is none for this phone. */
export function storeLinkOf(info: AppUpdateInfo, os: string, filesOrigin: string): string {
  if (os === 'ios') return linkOf(info.iosLink, filesOrigin)
  const direct = linkOf(info.androidLink, filesOrigin)
  if (direct) return direct
  const play = linkOf(info.googlePlayLink, filesOrigin)
  const app = /[?&]id=([\w.]+)/.exec(play)?.[1]
  return app ? `market://details?id=${app}` : play
}
