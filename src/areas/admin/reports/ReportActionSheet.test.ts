import { expect, test, vi } from 'vitest'
import { h } from 'vue'
import { restartPages } from '@/platform/pages'
import { mountInPage } from '../../../../tests/mountInPage'
import { centreDesk, readCentreReport } from './centreDesk'
import ReportActionSheet from './ReportActionSheet.vue'

test('a reason that a reload has interrupted waits for its own report', async () => {
  let id = 1
  const page = {
    setup() {
      const handling = { report: readCentreReport({ id }), action: 'delete' } as const
      return () => h(ReportActionSheet, { handling, desk: centreDesk, busy: false })
    },
  }
  const reason = () => document.querySelector('textarea')
  const openAnew = async (report: number) => {
    id = report
    const before = reason()
    restartPages(() => true)
    await vi.waitFor(() => expect(reason()).not.toBe(before))
    return reason()?.value
  }
  const shown = await mountInPage(page)
  document.body.append(shown.element)
  await vi.waitFor(() => expect(reason()).toBeTruthy())
  await shown.find('textarea').setValue('Shows a child')
  expect(await openAnew(1)).toBe('Shows a child')
  expect(await openAnew(2)).not.toBe('Shows a child')
})
