import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { h } from 'vue'
import { failureOf, successOf } from '@/app/http/results'
import { mountInPage } from '../../../../tests/mountInPage'
import { provideManagementCentre } from './managementCentre'
import { useTabList } from './useTabList'

test.each([
  ['has arrived', [{ id: '2' }], false, 1],
  ['has not', [{ id: '1' }, { id: '2' }], false, 0],
  ['may be further down', [{ id: '2' }], true, 0],
])('a decision without an answer is looked for: it %s', async (_found, left, more, times) => {
  let rows = [{ id: '1' }, { id: '2' }]
  let tab!: ReturnType<typeof useTabList<{ id: string }>>
  const fetchPage = async () => successOf({ rows, more })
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
    rows = left
    return failureOf('unreachable')
  }
  await tab.decide(tab.list.rows[0], { call, done })
  expect(done).toHaveBeenCalledTimes(times)
})
