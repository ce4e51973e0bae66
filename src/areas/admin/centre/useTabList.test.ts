import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { h } from 'vue'
import { failureOf, successOf } from '@/app/http/results'
import { mountInPage } from '../../../../tests/mountInPage'
import { provideManagementCentre } from './managementCentre'
import { useTabList } from './useTabList'

const [row, next] = [{ id: '1' }, { id: '2' }]

test.each([
  ['has arrived', [[next]], 1],
  ['has not', [[row, next]], 0],
  ['has arrived, as the next page lacks it too', [[next], [{ id: '3' }]], 1],
  ['has not, as new rows have pushed it on to the next page', [[{ id: '0' }], [row, next]], 0],
  ['has arrived, in a list that keeps what is decided', [[{ ...row, status: 'processed' }, next]], 1],
])('a decision without an answer is looked for: it %s', async (_found, left, times) => {
  let pages = [[row, next]]
  let tab!: ReturnType<typeof useTabList<{ id: string; status?: string }>>
  const fetchPage = async (page: number) => successOf({ rows: pages[page - 1], more: page < pages.length })
  const Tab = {
    setup() {
      tab = useTabList('feedback', { fetchPage, failure: () => '' })
      return () => null
    },
  }
  await mountInPage({
    setup() {
      provideManagementCentre('feedback')
      return () => h(Tab)
    },
  })
  await flushPromises()
  const done = vi.fn()
  const call = async () => {
    pages = left
    return failureOf('unreachable')
  }
  await tab.decide(tab.list.rows[0], { call, done })
  expect(done).toHaveBeenCalledTimes(times)
})
