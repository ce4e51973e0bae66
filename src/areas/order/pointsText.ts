import texts from '@/areas/order/texts/checkoutPoints'
import { formatCount } from '@/i18n/counts'
import { useText } from '@/i18n/useText'

const t = useText(texts)

export const pointsText = (points: number): string => `${formatCount(points)} ${t('pointsUnit')}`

export const missingPointsText = (points: number): string => `${t('specialScoreMissing')} ${pointsText(points)}`
