// A package of the app's own pages and scripts that the server offers, and what is stored of its life on this phone.

import { isRecord, normalizeCounter, textOf } from '@/lib/fields'
import { stored } from '@/platform/storage'

export interface ResourceCandidate {
  id: number
  title: string
  wgtVersion: string
  wgtUrl: string
  sha256: string
  /** Bytes; 0 when the server doesn't tell. */
  packageSize: number
  content: string
  enforce: boolean
  // What the server has chosen by; kept along with the package.
  platform: string
  updateScope: string
  rolloutPercent: number
  minAppVersionCode: number
  maxAppVersionCode: number
  minRuntimeVersion: string
}

/** Nothing when there is no package, or none whose download could be checked. */
export function readResourceCandidate(data: unknown): ResourceCandidate | undefined {
  if (!isRecord(data)) return undefined
  const scope = textOf(data.updateScope).toLowerCase()
  const candidate = {
    id: Number(data.id) || 0,
    title: textOf(data.title),
    wgtVersion: textOf(data.wgtVersion),
    wgtUrl: textOf(data.wgtUrl),
    sha256: textOf(data.sha256).toLowerCase(),
    packageSize: normalizeCounter(data.packageSize),
    content: textOf(data.content),
    enforce: Number(data.enforce) === 1,
    platform: textOf(data.platform).toLowerCase() || 'all',
    updateScope: scope === 'content' ? scope : 'bugfix',
    rolloutPercent: Math.min(100, normalizeCounter(data.rolloutPercent)),
    minAppVersionCode: normalizeCounter(data.minAppVersionCode),
    maxAppVersionCode: normalizeCounter(data.maxAppVersionCode),
    minRuntimeVersion: textOf(data.minRuntimeVersion),
  }
  return candidate.wgtVersion && candidate.wgtUrl && /^[\da-f]{64}$/.test(candidate.sha256) ? candidate : undefined
}

export const isSamePackage = (a: ResourceCandidate | undefined, b: ResourceCandidate): boolean =>
  !!a && Number(a.id) === b.id && a.sha256 === b.sha256

interface StagedResource {
  candidate: ResourceCandidate
  path: string
  deferredUntil: number
  downloadedAt: number
  verified: boolean
}

interface InstallAttempt {
  wgtVersion: string
  resourceId: number
  sha256: string
  startedAt: number
  failedAt?: number
  error?: string
}

interface InstalledResource {
  wgtVersion: string
  resourceId: number
  installedAt: number
}

const record = <T extends object>(name: string) => stored<T | null>(`kobanest:resource-update:${name}`, null)

/** Downloaded, and waiting for the user's word. */
export const storedStaged = record<StagedResource>('staged')
/** Set while the installer runs: when it is found at a later start, the app ended meanwhile. */
export const storedAttempt = record<InstallAttempt>('install-attempt')
export const storedInstalled = record<InstalledResource>('installed')
