// What happens when a push is tapped, or arrives while the app is in front.

import { openFromOutside } from '@/app/links/openFromOutside'
import { toast } from '@/app/toast'
import texts from '@/areas/notice/texts/push'
import { useText } from '@/i18n/useText'
import { firstText, recordOf } from '@/lib/fields'
import { clearAppIconBadge, createLocalNotice, onKitPush } from '@/platform/push'
import { canUseKitPushFallback, kitChannelAllowed, nativeChannelAllowed } from './pushChannels'
import { recordPushStep } from './pushDebug'
import { parsePushPayload, resolvePushRoute } from './pushRoute'

const t = useText(texts)

function handlePushMessage(message: unknown, source: 'click' | 'native-direct' = 'click'): void {
  void clearAppIconBadge()
  const allowed = source === 'click' ? kitChannelAllowed() : nativeChannelAllowed()
  const route = allowed ? resolvePushRoute(parsePushPayload(message)) : null
  const opened = !!route && openFromOutside(route.url)
  recordPushStep(opened ? 'click-navigation-done' : 'click-navigation-skipped', { source, allowed, route })
}

export const handleDirectPushMessage = (message: unknown) => handlePushMessage(message, 'native-direct')

/** The phone shows nothing for a push to the app in front, so the app adds a notice to the tray itself. */
async function showForegroundNotice(message: unknown): Promise<void> {
  if (!kitChannelAllowed()) return
  const own = recordOf(message)
  const payload = parsePushPayload(message)
  const title = firstText(own.title, payload.title, payload.subject, t('defaultTitle'))
  const content = firstText(own.content, payload.content, payload.text, payload.body, payload.alert, title)
  void toast(content, { icon: 'none', duration: 2500 })
  const created = await createLocalNotice({
    title,
    subtitle: content === title ? '' : content,
    content,
    payload: JSON.stringify(Object.keys(payload).length ? payload : { text: content }),
  })
  if (created.is === 'failed') recordPushStep('local-notice-fail', { error: created.message })
}

let stopListening: (() => void)[] = []

/** However often it is called, one pair of listeners stands. */
export function listenToKitPushes(): void {
  if (!canUseKitPushFallback()) return
  for (const stop of stopListening) stop()
  stopListening = [
    onKitPush('click', (message) => handlePushMessage(message)),
    onKitPush('receive', (message) => void showForegroundNotice(message)),
  ]
}
