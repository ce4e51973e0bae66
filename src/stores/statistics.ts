import { defineStore } from 'pinia'
import { assignKnownKeys, createStatisticsInitialState, isRecord, type StatisticsState } from './records'
import { storedStatistics } from './stored'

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
      this.edit(storedStatistics.read())
    },
    /** Merges what a server or the storage holds. */
    edit(record: unknown) {
      if (!isRecord(record)) return
      assignKnownKeys(this.order, record.order)
      assignKnownKeys(this.dynamic, record.dynamic)
      assignKnownKeys(this.notice, record.notice)
      if (Object.hasOwn(record, 'logistics'))
        this.logistics = Array.isArray(record.logistics) ? [...record.logistics] : []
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
