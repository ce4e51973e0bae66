import { afterEach, expect, test, vi } from 'vitest'
import { defineComponent, reactive } from 'vue'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import {
  type PickupBoardSnapshot,
  pickupBoardResponseItems,
  pickupBoardTimes,
  readPickupBoardItems,
} from './pickupBoard'
import { usePickupBoard } from './usePickupBoard'

/** 10:00 in Japan. */
const TEN = Date.UTC(2030, 4, 3, 1) / 1000
const slot = (id: unknown, fields = {}) => ({
  id,
  shop_id: '2',
  paid_buyers: 1,
  state: 'open',
  arrival_start: TEN,
  arrival_end: TEN + 7200,
  ...fields,
})
const idsOf = (items: { id: number }[]) => items.map(({ id }) => id)

afterEach(() => void vi.useRealTimers())

test('the board keeps the coming slots with a paid buyer, each once, the earliest first', () => {
  const dropped = [
    { paid_buyers: 0 },
    { state: 'departed' },
    { arrival_start: 1, arrival_end: TEN - 60 },
    { arrival_end: TEN - 1 },
    { arrival_end: 1e20 },
    { shop_id: -1 },
  ].map((fields, i) => slot(20 + i, fields))
  const list = [slot('7.9'), null, slot(3), slot(7, { arrival_start: 5 }), slot(9, { arrival_start: 5 }), ...dropped]
  expect(idsOf(readPickupBoardItems(list, TEN - 60))).toEqual([9, 3, 7])
})

test.each([
  [{ code: 1, data: { data: { data: { items: [1] } } } }, [1]],
  [{ data: { data: { data: { data: { items: [1] } } } } }, []],
  [{ code: 1, data: { code: 0, items: [1] } }, []],
  [{ code: 1, data: [1] }, []],
])('the reply %j holds %j', (reply, items) => {
  expect(pickupBoardResponseItems(reply)).toEqual(items)
})

test.each([
  [2, '10:00–12:00'],
  [15, '10:00–2030/05/04 01:00'],
])('a slot of %i hours reads %s', (hours, timeRange) => {
  const [item] = readPickupBoardItems([slot(1, { arrival_end: TEN + hours * 3600 })], 0)
  expect(pickupBoardTimes(item)).toEqual({ date: '2030/05/03', timeRange })
})

test('only the current region’s answer counts, and a slot leaves when it ends', async () => {
  vi.useFakeTimers({ now: TEN * 1000 })
  const wait = vi.advanceTimersByTimeAsync
  fakeNetwork(async ({ body }) => {
    await new Promise((resolve) => setTimeout(resolve, 100))
    return { code: 1, data: { items: [slot(body.region_id)] } }
  })
  const host = reactive({ regionId: 12.9, active: true, refreshKey: 0 })
  const snapshots: string[] = []
  const note = ({ regionId, items }: PickupBoardSnapshot) => snapshots.push(`${regionId}: ${idsOf(items)}`)
  await mountInPage(defineComponent(() => usePickupBoard(host, note) && (() => null)))
  await wait(50)
  host.regionId = 13
  await wait(7_200_000 - 50)
  expect(snapshots).toEqual(['13: ', '13: 13'])
  await wait(20)
  expect(snapshots.slice(2)).toEqual(['13: '])

  host.regionId = 14
  await wait(50)
  host.active = false
  await wait(1000)
  expect(snapshots.slice(3)).toEqual(['14: '])
})
