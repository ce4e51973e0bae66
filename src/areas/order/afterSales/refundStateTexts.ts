// How a refund's state reads in the order list.

import texts from '@/areas/order/texts/refundRow'
import { bracketed } from '@/i18n/punctuation'
import { useText } from '@/i18n/useText'

const t = useText(texts)

/** By state: its name and its explanation. */
const KEYS = [
  ['refundAwaitSellerAgree', 'refundInfoAwaitSellerAgree'],
  ['refundAwaitBuyerReturn', 'refundInfoAwaitBuyerReturn'],
  ['refundSellerRejected', 'refundInfoSellerRejected'],
  ['refundPlatformIntervention', 'refundInfoPlatformIntervention'],
  ['refundDone', 'refundInfoDone'],
  ['refundClosedState', 'refundInfoClosed'],
  ['refundAwaitSellerReceiveReturn', 'refundInfoAwaitMerchantRefund'],
  ['refundingState', 'refundInfoThirdPartyRefunding'],
  ['refundFailed', 'refundInfoThirdPartyRefundFailed'],
] as const

export const getRefundStateText = (state: number): string => t(KEYS[state]?.[0] ?? 'afterSalesProcessing')

/** Stands behind the payment company's "24 hours", as banks take longer. */
export const cardTime = (): string => bracketed(t('cardTime'))

export const getRefundStateInfo = (state: number): string =>
  t(KEYS[state]?.[1] ?? 'pleaseViewDetails', { cardTime: cardTime() })
