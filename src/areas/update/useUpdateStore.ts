// Whether a newer build of the app is published. It comes before a resource package, which only renews the pages.

import { defineStore } from 'pinia'
import { ref } from 'vue'
import { getAppVersionInfo } from '@/app/appVersion'
import { get } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { config } from '@/config'
import { useText } from '@/i18n/useText'
import { isYounger } from '@/lib/time'
import { openExternally, systemInfo } from '@/platform/device'
import { removePackage } from '@/platform/packages'
import { stored } from '@/platform/storage'
import { offerUpdate } from './offerUpdate'
import { checkResourceUpdate } from './resourceUpdate'
import { type AppUpdateInfo, readUpdateInfo, storeLinkOf } from './storeLink'
import texts from './texts/updateModule'
import { isNewerBuild } from './versions'

interface CheckOptions {
  /** "show": the app has come to the foreground, which may happen often. */
  source?: 'show' | 'manual'
  /** False: the caller tells the user. */
  prompt?: boolean
}

const SHOW_EVERY = 3000
const t = useText(texts)
/** `path`: a package that an earlier version of the app left behind. */
const storedChoice = stored<{ path?: string | null; ignore?: boolean } | null>('kobanest:update', null)

export const useUpdateStore = defineStore('update', () => {
  /** An update was offered, and the user has not gone to the store yet. */
  const update = ref(false)
  let offered: { info: AppUpdateInfo; link: string } | undefined
  let prompting = false
  let lastCheckAt = 0

  const enforced = () => !!offered?.info.enforce

  async function checkAll(options: { source?: 'show' } = {}): Promise<void> {
    const { hasUpdate } = await checkBuild(options)
    if (!hasUpdate) await checkResourceUpdate(options)
  }

  /** Settles in every case. In a browser there is nothing to update. */
  async function checkBuild({ source, prompt = true }: CheckOptions = {}) {
    const unchecked = { checked: false, hasUpdate: false }
    const { os } = systemInfo()
    if (os === 'browser') return unchecked
    if (source === 'show' && (prompting || isYounger(lastCheckAt, SHOW_EVERY))) return unchecked
    lastCheckAt = Date.now()
    const result = withData(await get('/kobanest/common/update'), readUpdateInfo)
    if (!result.ok) return unchecked

    const info = result.data
    const { version, versionCode } = getAppVersionInfo()
    const published = { name: String(info?.versionName ?? ''), code: info?.versionCode }
    if (!info || !isNewerBuild(published, { name: version, code: versionCode })) {
      await removeOldPackage()
      return { checked: true, hasUpdate: false }
    }
    const link = storeLinkOf(info, os, config.cdnurl)
    offered = { info, link }
    if (link && prompt && (enforced() || !storedChoice.read()?.ignore)) void promptUpdate()
    return { checked: true, hasUpdate: !!link }
  }

  async function promptUpdate(): Promise<void> {
    if (!offered?.link || prompting) return
    prompting = true
    update.value = true
    const { versionName = '', content } = offered.info
    const question = {
      title: `${t('updateAvailableTitle')} ${versionName}`,
      text: content || t('updateAvailableContent'),
      confirm: t('updateConfirm'),
    }
    const agreed = await offerUpdate(question, enforced())
    prompting = false
    if (agreed) download()
  }

  /** Opens the store. Who comes back without an update that is enforced is asked again. */
  function download(): void {
    if (!offered?.link) return
    update.value = false
    void openExternally(offered.link)
    if (enforced()) setTimeout(promptUpdate, 1500)
  }

  return { update, checkAll, checkBuild, download }
})

async function removeOldPackage(): Promise<void> {
  const path = storedChoice.read()?.path
  if (path && (await removePackage(path)).is === 'done') storedChoice.remove()
}
