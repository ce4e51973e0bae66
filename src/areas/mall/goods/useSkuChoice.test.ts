import { expect, test, vi } from 'vitest'
import { effectScope, nextTick, ref } from 'vue'
import { shownToast } from '@/app/toast'
import { useGoodsCoupons } from '@/areas/mall/coupons/useGoodsCoupons'
import { translateProductSpecText } from '@/areas/mall/productTexts'
import { useStatisticsStore } from '@/stores/statistics'
import { useUserStore } from '@/stores/user'
import { type FakeResponse, fakeNetwork } from '../../../../tests/fakeNetwork'
import { readGoodsDetail } from './goodsDetail'
import { useGoodsFavorite } from './useGoodsFavorite'
import { useSkuChoice } from './useSkuChoice'

const goodsWith = (...variants: string[][]) =>
  readGoodsDetail({ id: 1, sku: variants.map((difference, i) => ({ id: i + 1, stock: 9, difference })) })

function choiceOf(goods: ReturnType<typeof goodsWith>, startsChosen = false) {
  const options = { startsChosen: () => startsChosen, translate: translateProductSpecText }
  return effectScope().run(() => useSkuChoice(() => goods, options)) as ReturnType<typeof useSkuChoice>
}

test('options are compared group by group, and a full choice names the first such SKU', async () => {
  fakeNetwork(() => ({ code: 1, data: '3' }))
  const choice = choiceOf(goodsWith(['A', 'B'], ['B', 'C'], ['QQ==', 'B']))
  expect(choice.summary).toBe('Choose Option 1, Option 2')
  choice.skuClick(1, 0)
  expect([choice.isAvailable(0, 0), choice.isAvailable(0, 1), choice.isAvailable(1, 1)]).toEqual([true, false, true])
  choice.skuClick(0, 1)
  expect(choice.complete).toBe(false)
  choice.skuClick(0, 0)
  choice.changeNum(8)
  await vi.waitFor(() => expect(choice.sku).toMatchObject({ id: '1', stock: 3 }))
  expect([choice.quantity, choice.summary, shownToast.value?.message]).toEqual([3, 'A B', 'Only 3 in stock'])
  choice.skuClick(0, 0)
  expect(choice.complete).toBe(false)
})

test('one SKU needs no choice; a page may start with the default one chosen', () => {
  const calls = fakeNetwork(() => undefined)
  expect(choiceOf(goodsWith(['57qi']))).toMatchObject({ complete: true, selectedSpecText: 'Red' })
  expect(calls).toEqual([])
  expect(choiceOf(goodsWith(['红'], ['红色']), true)).toMatchObject({
    selectedSpecText: 'Red (红)',
    groups: [{ name: 'Options', labels: ['Red (红)', 'Red (红色)'] }],
  })
})

test('a group deal’s only option stays chosen, whatever its SKU calls it; without a state a SKU is on offer', () => {
  fakeNetwork(() => undefined)
  const sku = [
    { id: 1, stock: 0, difference: ['Large'] },
    { id: 2, stock: 5, difference: ['L'] },
  ]
  const choice = choiceOf(readGoodsDetail({ sku, spu: [{ name: 'Size', item: [{ name: 'Big' }] }] }, 'groups'), true)
  choice.skuClick(0, 0)
  expect(choice).toMatchObject({ complete: true, sku: { id: '2' } })
  expect(choice.isChosen(0, 0)).toBe(true)
})

test('only the latest query for coupons counts, and a received one stays received', async () => {
  useUserStore().$patch({ id: 7, token: 't', isLogin: true })
  const queries: ((response: FakeResponse) => void)[] = []
  fakeNetwork(({ path }) =>
    path.endsWith('receive') ? { code: 1, data: { id: 90 } } : new Promise((respond) => queries.push(respond)),
  )
  const goods = readGoodsDetail({ id: 1, coupon: [{ id: 1 }] })
  const price = ref(100)
  const coupons = useGoodsCoupons(
    () => goods,
    () => price.value,
  )
  price.value = 200
  await nextTick()
  coupons.onReceive(coupons.list[0])
  await vi.waitFor(() => expect(coupons.list[0].received).toBe(true))
  queries[1]({ code: 1, data: [{ id: 2 }, { id: 1 }] })
  await vi.waitFor(() => expect(coupons.list).toHaveLength(2))
  queries[0]({ code: 1, data: [] })
  await new Promise((resolve) => setTimeout(resolve))
  expect(coupons.list).toMatchObject([{ received: false }, { id: '90', received: true }])
  expect(useStatisticsStore().dynamic.coupon).toBe(1)
})

test.each([
  [{ code: 1, data: null }, true],
  [{ code: 1, data: { follow: '0' } }, false],
  [{ code: 0, msg: 'No' }, false],
  [{ status: 500 }, false],
  [undefined, false],
])('after the response %j the product is a favourite: %s', async (response, is) => {
  useUserStore().$patch({ id: 7, token: 't', isLogin: true })
  const calls = fakeNetwork(() => response)
  const goods = goodsWith()
  const favorite = useGoodsFavorite(() => goods)
  favorite.follow()
  favorite.follow()
  expect(favorite.followed).toBe(true)
  await vi.waitFor(() => expect(favorite.busy()).toBe(false))
  expect([favorite.followed, useStatisticsStore().dynamic.collection, calls.length]).toEqual([is, Number(is), 1])
})
