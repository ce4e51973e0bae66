import texts from '@/areas/order/texts/checkoutPoints'
import { useText } from '@/i18n/useText'
import { groupDigits } from '@/lib/prices'

const t = useText(texts)

export const pointsText = (points: number): string => `${groupDigits(points)} ${t('pointsUnit')}`

export const missingPointsText = (points: number): string => `${t('specialScoreMissing')} ${pointsText(points)}`
