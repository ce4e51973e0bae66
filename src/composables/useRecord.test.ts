import { flushPromises, mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { h } from 'vue'
import type { Result } from '@/app/http/results'
import { hideToast, shownToast, toast } from '@/app/toast'
import RecordView from '@/components/states/RecordView.vue'
import { storedUser } from '@/stores/stored'
import { type RemoteRecord, useRecord } from './useRecord'

type Order = { name: string; paid?: boolean }
const ok = (name: string): Result<Order> => ({ ok: true, data: { name, paid: false }, msg: '', body: {} })
const refused: Result<Order> = { ok: false, why: 'refused', told: false, message: 'Not now' }

/** A page whose requests wait until the test responds. */
function openPage() {
  hideToast()
  const requests: ((result: Result<Order> | Promise<never>) => void)[] = []
  let record!: RemoteRecord<Order>
  const page = mount({
    setup() {
      record = useRecord(() => new Promise<Result<Order>>((resolve) => requests.push(resolve)))
      return () => h('main', h(RecordView<Order>, { record }, { default: ({ data }: { data: Order }) => data.name }))
    },
  })
  async function respond(index: number, result: Parameters<(typeof requests)[0]>[0]) {
    requests[index](result)
    await flushPromises()
  }
  return { page, record, respond }
}

test('loading, failed with a retry, loaded; a failed reload keeps the data and says why', async () => {
  const { page, record, respond } = openPage()
  expect(page.find('.k-skel').exists()).toBe(true)
  await respond(0, refused)
  expect(page.get('[role=alert]').text()).toContain('Not now')
  expect(shownToast.value).toBeUndefined()
  await page.get('button').trigger('click')
  await respond(1, ok('tea'))
  void record.load()
  await respond(2, refused)
  expect([page.text(), shownToast.value?.message]).toEqual(['tea', 'Not now'])
})

test('what the page says itself, the request’s toast leaves to screen readers', async () => {
  const { page, respond } = openPage()
  void toast('Not now')
  await respond(0, { ...refused, told: true })
  expect([page.text(), shownToast.value?.unseen]).toEqual([expect.stringContaining('Not now'), true])
})

test('a load that throws ends in the failed state', async () => {
  vi.spyOn(console, 'error').mockImplementationOnce(() => {})
  const { page, respond } = openPage()
  await respond(0, Promise.reject(new TypeError()))
  expect(page.find('[role=alert]').exists()).toBe(true)
})

test('a response is dropped after a newer request or the closing of the page, and fills in around an update', async () => {
  const { page, record, respond } = openPage()
  void record.load()
  await respond(1, ok('new'))
  await respond(0, ok('stale'))
  expect(record.data?.name).toBe('new')
  void record.load()
  record.update({ paid: true })
  await respond(2, ok('newer'))
  void record.load()
  page.unmount()
  await respond(3, ok('stale'))
  expect(record).toMatchObject({ state: 'loading', data: { name: 'newer', paid: true } })
})

test('what was loaded for a former user never shows, and is requested again', async () => {
  storedUser.write({ id: 1 })
  const { page, record, respond } = openPage()
  storedUser.write({ id: 2 })
  await respond(0, ok('of the first'))
  expect(record).toMatchObject({ data: undefined, state: 'loading' })
  await respond(1, ok('of the second'))
  expect(page.text()).toBe('of the second')
})
