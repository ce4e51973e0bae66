import { useText } from '@/i18n/useText'
import texts from './texts/decisions'

const t = useText(texts)

/** How long a mute, block or ban can last. 0 days is without end. */
const durations = [
  { days: 1, key: 'duration1Day' },
  { days: 3, key: 'duration3Days' },
  { days: 7, key: 'duration7Days' },
  { days: 30, key: 'duration30Days' },
  { days: 0, key: 'durationPermanent' },
] as const

export const localizedDurations = (): { value: number; label: string }[] =>
  durations.map(({ days, key }) => ({ value: days, label: t(key) }))
