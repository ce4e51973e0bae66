import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { h } from 'vue'
import { provideManagementCentre } from '@/areas/admin/centre/managementCentre'
import { type FakeResponse, fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import UserTab from './UserTab.vue'

test('a user who is found late does not take the admin away from another tab', async () => {
  let answer!: (found: FakeResponse) => void
  fakeNetwork(() => new Promise((resolve) => (answer = resolve)))
  let centre!: ReturnType<typeof provideManagementCentre>
  const shown = await mountInPage({
    setup() {
      centre = provideManagementCentre('user')
      return () => h(UserTab)
    },
  })
  await shown.find('input').setValue('linh')
  await shown.find('form').trigger('submit')
  expect(shown.find('[role=status]').exists()).toBe(true)
  centre.tab = 'report'
  answer({ code: 1, data: [{ id: 7 }] })
  await flushPromises()
  expect([centre.tab, centre.view, shown.find('[role=status]').exists()]).toEqual(['report', 'main', false])
})
