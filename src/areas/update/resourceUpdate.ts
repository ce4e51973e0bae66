// The life of a resource package: offered by the server, downloaded in silence, agreed to, verified, installed, and
// applied by a restart. What is stored of it tells the next check how far the last one got.

import { hideLoading, showLoading, tell } from '@/app/dialogs'
import { get } from '@/app/http/request'
import { toast } from '@/app/toast'
import { config } from '@/config'
import { useText } from '@/i18n/useText'
import { unwrapPayload } from '@/lib/fields'
import { parseUrl } from '@/lib/query'
import { isYounger, pause } from '@/lib/time'
import { downloadPackage, installPackage, removePackage, restartApp } from '@/platform/packages'
import { nativeValue } from './nativeValue'
import { offerUpdate } from './offerUpdate'
import {
  isSamePackage,
  type ResourceCandidate,
  readResourceCandidate,
  storedAttempt,
  storedInstalled,
  storedStaged,
} from './resourcePackage'
import { getResourceRuntimeInfo } from './runtimeInfo'
import texts from './texts/updateModule'
import { verifyPackage } from './verifyPackage'
import { compareResourceVersions } from './versions'

const SHOW_EVERY = 60_000
const VERIFY_LIMIT = 45_000
const INSTALL_LIMIT = 60_000
const RESTART_LIMIT = 2500

const t = useText(texts)

let checking = false
let asking = false
let installing = false
let lastCheckAt = 0

/** `ready`: the package is on the phone, and the user has been asked. */
type ResourceCheck = 'busy' | 'throttled' | 'unsupported' | 'none' | 'failed' | 'ready'

export async function checkResourceUpdate({ source }: { source?: 'show' } = {}): Promise<ResourceCheck> {
  if (checking || installing) return 'busy'
  if (source === 'show' && isYounger(lastCheckAt, SHOW_EVERY)) return 'throttled'
  const runtime = getResourceRuntimeInfo()
  if (!runtime.platform) return 'unsupported'
  checking = true
  lastCheckAt = Date.now()
  try {
    await settleAttempt(runtime.wgtVersion)
    const result = await get('/kobanest/common/resourceUpdate', {
      platform: runtime.platform,
      app_version_code: runtime.appVersionCode,
      wgt_version: runtime.wgtVersion,
      runtime_version: runtime.runtimeVersion,
      device_id: runtime.deviceId,
    })
    if (!result.ok) return 'failed'
    const candidate = readResourceCandidate(unwrapPayload(result.data))
    if (!candidate || compareResourceVersions(candidate.wgtVersion, runtime.wgtVersion) <= 0) {
      await dropStaged()
      return 'none'
    }
    if (!(await stage(candidate))) return 'failed'
    void offerInstallation()
    return 'ready'
  } finally {
    checking = false
  }
}

/** An installation that took effect although the app ended before it could be noted. */
async function settleAttempt(runningVersion: string): Promise<void> {
  const attempt = storedAttempt.read()
  if (!attempt?.wgtVersion || compareResourceVersions(runningVersion, attempt.wgtVersion) < 0) return
  const { wgtVersion, resourceId, startedAt } = attempt
  storedInstalled.write({ wgtVersion, resourceId: Number(resourceId) || 0, installedAt: startedAt || Date.now() })
  storedAttempt.remove()
  await dropStaged()
}

async function dropStaged(): Promise<void> {
  const path = storedStaged.read()?.path
  storedStaged.remove()
  if (path) await removePackage(path)
}

/** Puts the package on the phone, unless it is there already. False when it could not be downloaded. */
async function stage(candidate: ResourceCandidate): Promise<boolean> {
  const { id, wgtVersion, sha256 } = candidate
  const attempt = storedAttempt.read()
  storedAttempt.remove()
  // The file of an interrupted installation is not to be trusted.
  const interrupted =
    attempt?.wgtVersion === wgtVersion && (Number(attempt.resourceId) === id || attempt.sha256 === sha256)
  const staged = storedStaged.read()
  if (!interrupted && staged?.path && isSamePackage(staged.candidate, candidate)) {
    storedStaged.write({ ...staged, candidate })
    return true
  }
  await dropStaged()
  const url = parseUrl(candidate.wgtUrl, config.cdnurl)?.href ?? ''
  // The installer takes files of this ending only.
  const name = `kobanest_${wgtVersion.replace(/[^\w.-]+/g, '_')}_${Date.now()}.wgt`
  const download = await downloadPackage(url, name)
  if (download.is !== 'done' || !download.value) return false
  storedStaged.write({ candidate, path: download.value, deferredUntil: 0, downloadedAt: Date.now(), verified: false })
  return true
}

async function offerInstallation(): Promise<void> {
  const candidate = storedStaged.read()?.candidate
  if (!candidate || asking || installing) return
  asking = true
  const ready = t('resourceInstallReadyContent')
  const question = {
    title: candidate.title || t('resourceInstallReadyTitle'),
    text: candidate.content ? `${candidate.content}\n\n${ready}` : ready,
    confirm: t('resourceInstallConfirm'),
  }
  const agreed = await offerUpdate(question, candidate.enforce)
  asking = false
  if (agreed && (await install())) await restart()
}

const showProgress = (key: 'resourceVerifying' | 'resourceInstalling', percent: number) =>
  showLoading(t(key, { progress: Math.round(percent) }))

async function install(): Promise<boolean> {
  const staged = storedStaged.read()
  if (!staged?.path || installing) return false
  const { candidate, path } = staged
  const { id: resourceId, wgtVersion, sha256 } = candidate
  installing = true
  showProgress('resourceVerifying', 0)
  try {
    await within(VERIFY_LIMIT, 'RESOURCE_VERIFY_TIMEOUT', (signal) =>
      verifyPackage(path, candidate, (percent) => showProgress('resourceVerifying', percent * 0.75), signal),
    )
    storedAttempt.write({ wgtVersion, resourceId, sha256, startedAt: Date.now() })
    await within(INSTALL_LIMIT, 'RESOURCE_INSTALL_TIMEOUT', (signal) => runInstaller(path, signal))
    storedInstalled.write({ wgtVersion, resourceId, installedAt: Date.now() })
    storedAttempt.remove()
    await dropStaged()
    return true
  } catch (error) {
    hideLoading()
    await giveUp(error instanceof Error ? error.message : String(error))
    return false
  } finally {
    installing = false
  }
}

/** The installer doesn't tell how far it is, so the figure only shows that the app is alive. */
async function runInstaller(path: string, signal: AbortSignal): Promise<void> {
  let percent = 80
  showProgress('resourceInstalling', percent)
  const ticks = setInterval(() => {
    percent = Math.min(95, percent + 1)
    showProgress('resourceInstalling', percent)
  }, 1500)
  signal.addEventListener('abort', () => clearInterval(ticks))
  nativeValue(await installPackage(path))
}

const reasons: Record<string, Parameters<typeof t>[0]> = {
  RESOURCE_VERIFY_TIMEOUT: 'resourceVerifyTimedOut',
  RESOURCE_INSTALL_TIMEOUT: 'resourceInstallTimedOut',
  RESOURCE_SIZE_MISMATCH: 'resourceIntegrityFailed',
  RESOURCE_HASH_MISMATCH: 'resourceIntegrityFailed',
}

/** What only took too long stays on the phone and is offered again; any other package is downloaded anew. */
async function giveUp(error: string): Promise<void> {
  const attempt = storedAttempt.read()
  if (error.endsWith('_TIMEOUT')) storedAttempt.remove()
  else {
    if (attempt) storedAttempt.write({ ...attempt, failedAt: Date.now(), error })
    await dropStaged()
  }
  void toast(t(reasons[error] ?? 'resourceInstallFailed'))
}

/** Nothing of the running app is left after a restart; who gets past it has to do it by hand. */
async function restart(): Promise<void> {
  showLoading(t('resourceRestarting'))
  await pause(150)
  const refused = restartApp().then(({ is }) => (is === 'done' ? new Promise<void>(() => {}) : undefined))
  await Promise.race([refused, pause(RESTART_LIMIT)])
  hideLoading()
  await tell({ title: t('resourceRestartTitle'), text: t('resourceRestartManually') })
}

/** Fails with the code when the limit runs out. Whatever of the work goes on by itself is told to stop. */
async function within<T>(limit: number, code: string, work: (signal: AbortSignal) => Promise<T>): Promise<T> {
  const stop = new AbortController()
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLate = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error(code)), limit)
  })
  try {
    return await Promise.race([work(stop.signal), tooLate])
  } finally {
    clearTimeout(timer)
    stop.abort()
  }
}
