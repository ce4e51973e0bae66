import { labelTime } from '@/app/pageDates'
import type { RefundRecord } from '@/areas/order/afterSales/refundRecord'
import { cardTime } from '@/areas/order/afterSales/refundStateTexts'
import texts from '@/areas/refunds/texts/refundDetails'
import { useText } from '@/i18n/useText'

const t = useText(texts)

function countdown(since: number, days: number): string {
  if (!since) return ''
  const seconds = Math.floor((since - labelTime()) / 1000) + days * 86_400
  if (seconds <= 0) return t('countdown.timeout')
  const [day, hour] = [Math.floor(seconds / 86_400), Math.floor(seconds / 3600) % 24]
  const time =
    (day ? t('countdown.day', { count: day }) : '') +
    (hour ? t('countdown.hour', { count: hour }) : '') +
    t('countdown.minute', { count: Math.floor(seconds / 60) % 60 })
  return t('countdown.remaining', { time })
}

/** The deadline or time under the state's title. */
export function calcStatetime(refund: RefundRecord): string {
  const byState = [
    countdown(refund.createdAt, refund.limits.agree),
    countdown(refund.agreedAt, refund.limits.return),
    refund.rejectedText || refund.updatedText,
    t('countdown.platformProcessing'),
    refund.completedText,
    refund.closedText || refund.updatedText || refund.createdText,
    countdown(refund.returnedAt, refund.limits.receive),
    t('countdown.refundingEta', { cardTime: cardTime() }),
    t('countdown.contactPlatform'),
  ]
  return byState[refund.state] ?? ''
}
