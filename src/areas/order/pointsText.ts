/*
 * Words a number of points, alone or after the text that says they are missing.
 */
import texts from '@/areas/order/texts/checkoutPoints'
import { useText } from '@/i18n/useText'

const t = useText(texts)

export const pointsText = (points: number): string => t('pointsUnit', { count: points })

export const missingPointsText = (points: number): string => `${t('specialScoreMissing')} ${pointsText(points)}`
