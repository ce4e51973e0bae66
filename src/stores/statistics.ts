import { defineStore } from 'pinia'
import { isRecord } from '@/lib/fields'
import { assignKnownKeys, createStatisticsInitialState, type StatisticsState } from './records'
import { storedStatistics } from './stored'

function merge(counters: StatisticsState, record: unknown): void {
  if (!isRecord(record)) return
  assignKnownKeys(counters.order, record.order)
  assignKnownKeys(counters.dynamic, record.dynamic)
  assignKnownKeys(counters.notice, record.notice)
  if (Object.hasOwn(record, 'logistics')) counters.logistics = Array.isArray(record.logistics) ? record.logistics : []
}

/** The user's counters, saved whole on every change. */
export const useStatisticsStore = defineStore('statistics', {
  state: createStatisticsInitialState,
  actions: {
    save() {
      storedStatistics.write(this.$state)
    },
    reset() {
      Object.assign(this, createStatisticsInitialState())
    },
    /** Loads the saved counters. */
    get() {
      merge(this.$state, storedStatistics.read())
    },
    /** Merges what a server or the storage holds. */
    edit(record: unknown) {
      if (!isRecord(record)) return
      merge(this.$state, record)
      this.save()
    },
    setOrder(counters: Partial<StatisticsState['order']>) {
      assignKnownKeys(this.order, counters)
      this.save()
    },
    setDynamic(counters: Partial<StatisticsState['dynamic']>) {
      assignKnownKeys(this.dynamic, counters)
      this.save()
    },
    setNotice(counters: Partial<StatisticsState['notice']>) {
      assignKnownKeys(this.notice, counters)
      this.save()
    },
    /** A sign-in brings the new user's counters: nothing of the former user's stays in a section that came. */
    replace(record: unknown) {
      const fresh = createStatisticsInitialState()
      for (const section of ['order', 'dynamic', 'notice'] as const)
        if (isRecord(record) && isRecord(record[section]))
          assignKnownKeys(this[section], assignKnownKeys(fresh[section], record[section]))
      if (isRecord(record) && Array.isArray(record.logistics)) this.logistics = [...record.logistics]
      this.save()
    },
  },
})
