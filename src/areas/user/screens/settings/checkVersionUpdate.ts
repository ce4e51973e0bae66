import { whileLoading } from '@/app/dialogs'
import { toast } from '@/app/toast'
import { useUpdateStore } from '@/areas/update/useUpdateStore'
import texts from '@/areas/user/texts/setting'
import { useText } from '@/i18n/useText'
import { systemInfo } from '@/platform/device'

const t = useText(texts)

/** Opens the store where there is a newer build, else says how things stand. A browser always has the latest. */
export async function checkVersionUpdate(): Promise<void> {
  const updates = useUpdateStore()
  if (updates.update) return updates.download()
  if (systemInfo().os === 'browser') return toast(t('versionLatest'))
  const check = updates.checkBuild({ source: 'manual', prompt: false })
  const { checked, hasUpdate } = await whileLoading(t('checkingUpdate'), check)
  if (hasUpdate) updates.download()
  else await toast(t(checked ? 'versionLatest' : 'versionCheckFailed'), { icon: checked ? 'none' : 'error' })
}
