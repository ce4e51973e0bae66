// The sister app FerroWise sends its users here to sign in, and takes them back with their address.

import { toast } from '@/app/toast'
import { useText } from '@/i18n/useText'
import { appVisible } from '@/platform/appState'
import { openExternally, systemInfo } from '@/platform/device'
import { relaunch } from '@/platform/pages'
import texts from './texts/auth'

const t = useText(texts)
const PATIENCE = 1500

export function returnToFerroWise(email: string): void {
  void openExternally(`ferrowise://bind?email=${encodeURIComponent(email)}`)
  // A browser does not say that the app is missing: it just stays in sight.
  if (systemInfo().os !== 'browser') return
  setTimeout(() => {
    if (!appVisible.value) return
    void toast(t('ferrowiseNotInstalled'), { large: true, duration: 2500 })
    relaunch('/pages/index')
  }, PATIENCE)
}
