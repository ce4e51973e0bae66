import { numberOf } from '@/lib/fields'
import type { StatisticsState } from '@/stores/records'
import { useStatisticsStore } from '@/stores/statistics'

type Counter = keyof StatisticsState['order']

/** `moveOrderCounters({ pay: -1, delive: 1 })`. No counter goes below 0. */
export function moveOrderCounters(changes: Partial<Record<Counter, number>>): void {
  const statistics = useStatisticsStore()
  const moved = Object.entries(changes).map(([name, by]) => [
    name,
    Math.max(0, numberOf(statistics.order[name as Counter]) + by),
  ])
  statistics.setOrder(Object.fromEntries(moved))
}
