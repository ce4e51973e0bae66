// What a buyer chooses from in a refund request. The index in each list is the server's code.

import { useText } from '@/i18n/useText'
import texts from './texts/refundOptions'

export const REFUND_KINDS = ['noReturn', 'returnRefund'] as const
export const RECEIPT_STATES = ['notReceived', 'received'] as const
export const REFUND_REASONS = [
  'dislike',
  'emptyPackage',
  'notDelivered',
  'wrongColorSize',
  'quality',
  'missingItem',
  'counterfeit',
] as const

const t = useText(texts)

// Each is empty for an unknown code.
export const getRefundTypeText = (code: number): string =>
  REFUND_KINDS[code] ? t(`typeList.${REFUND_KINDS[code]}`) : ''

export const getRefundExpressTypeText = (code: number): string =>
  RECEIPT_STATES[code] ? t(`expressTypeList.${RECEIPT_STATES[code]}`) : ''

export const getRefundReasonText = (code: number): string =>
  REFUND_REASONS[code] ? t(`reasonList.${REFUND_REASONS[code]}`) : ''
