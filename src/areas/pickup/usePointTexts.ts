import { useDynamicTexts } from '@/composables/useDynamicTexts'
import { currentLang } from '@/i18n/catalog'
import type { PointTextField, ScheduledPickupPoint } from './pickupRecords'
import {
  collectScheduledPickupPointTexts,
  resolveScheduledPickupPointText,
  SCHEDULED_PICKUP_POINT_TRANSLATION_SCENE,
} from './pointTexts'

/** `pointText(point, 'name')` in the reader's language. All points of a page are translated in one call. */
export function usePointTexts(points: () => readonly ScheduledPickupPoint[]) {
  const translate = useDynamicTexts(
    () => collectScheduledPickupPointTexts(points(), currentLang.value),
    SCHEDULED_PICKUP_POINT_TRANSLATION_SCENE,
  )
  return (point: ScheduledPickupPoint, field: PointTextField): string =>
    resolveScheduledPickupPointText(point, field, currentLang.value, translate)
}
