// Inviting others to the pickup slot of an order: by a link, or by a post in the forum.

import { copy } from '@/app/copy'
import { toast } from '@/app/toast'
import type { OrderRecord } from '@/areas/order/orderRecord'
import { scheduledPickupFormation } from '@/areas/pickup/formation'
import { buildScheduledPickupHelpRoute, buildScheduledPickupShopSharePayload } from '@/areas/pickup/pickupShare'
import pickupTexts from '@/areas/pickup/texts/pickup'
import texts from '@/areas/pickup/texts/pickupInvitation'
import { useSystemShare } from '@/composables/useSystemShare'
import { useText } from '@/i18n/useText'
import { formatYenAmount } from '@/lib/prices'
import { buildSystemShareText } from '@/lib/sharePayload'
import { openPage } from '@/platform/pages'
import { ensureLoggedIn } from '@/session/signIn'

const t = useText(texts)
const tPickup = useText(pickupTexts)

function scheduledPickupSharePayload(order: OrderRecord) {
  const { formed, remaining } = scheduledPickupFormation(order.scheduledPickup)
  const amount = formatYenAmount(remaining)
  return buildScheduledPickupShopSharePayload(order, {
    pickupPointId: order.scheduledPickup?.snapshot.pointId,
    pickupSlotId: order.scheduledPickup?.slot.id,
    title: tPickup(formed ? 'slotFormedTitle' : 'shareFormationTitle', { amount }),
    text: t(formed ? 'shareFormedMessage' : 'shareFormationMessage', { amount }),
  })
}

export function usePickupShare(order: () => OrderRecord) {
  const payload = () => scheduledPickupSharePayload(order())
  const { share } = useSystemShare(payload, {
    fallback: (shared) => copy(buildSystemShareText(shared), t('shareFormationCopied')),
  })

  return async function shareScheduledPickup(): Promise<void> {
    if (!scheduledPickupFormation(order().scheduledPickup).canShare) return
    if (payload().url) await share()
    else void toast(t('missingShopId'))
  }
}

export function openScheduledPickupHelp(order: OrderRecord): void {
  if (!ensureLoggedIn()) return
  const link = buildScheduledPickupHelpRoute(order, tPickup)
  if (!link || !openPage(link)) void toast(tPickup('helpPostUnavailable'))
}
