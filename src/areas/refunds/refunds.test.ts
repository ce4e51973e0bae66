import { describe, expect, test, vi } from 'vitest'
import { resolveAfterSalesEntry } from '@/areas/order/afterSales/afterSalesEntry'
import { readRefund } from '@/areas/order/afterSales/refundRecord'
import { snapshotOfOrderLine, snapshotOfRefund } from '@/areas/order/afterSales/refundSnapshot'
import { cacheRefundDetail, readCachedRefund } from '@/areas/order/afterSales/stored'
import { readOrder, readOrderLine } from '@/areas/order/orderRecord'
import { removeSessionValues } from '@/session/usersValues'
import { displayRefundAmount, refundItems } from './refundAmounts'
import { describeRefund } from './refundCardTexts'
import { completeFromOrder, findMatchedOrderGoods } from './refundCompletion'
import { calcStatetime } from './refundTimeLine'
import { mergeRefundOrders } from './useRefundList'

const small = { id: 1, goods_id: 7, sku_id: 71, difference: 'S', actual_payment: 1000 }
const large = { id: 2, goods_id: 7, sku_id: 72, difference: 'L', actual_payment: 1500, refund_id: 9, refund_status: 1 }
const order = readOrder({ id: 30, order_no: 'A30', pay: { actual_payment: 0, price: 2500 }, goods: [small, large] })

describe('the record', () => {
  test('is read in its other spellings', () => {
    const refund = readRefund({
      refund_id: 9,
      status: '2',
      order: { id: 30, order_no: ' A30 ' },
      store_name: 'Konomi',
      goods_list: [{ goods_name: 'Cup', thumb: 'cup.png', sku_text: 'blue' }],
      refund_price: '980.00',
      type_text: 'type 1',
      refund_reason: 0,
      scoreReturnPreview: 12.9,
      return_express_code: 'jp.ems',
      kuaidi: [{ label: 'EMS', value: 'jp.ems' }, {}],
    })
    expect(refund).toMatchObject({
      id: '9',
      state: 2,
      orderId: '30',
      orderNo: 'A30',
      shop: { name: 'Konomi' },
      goods: { title: 'Cup', image: 'cup.png', difference: 'blue' },
      price: 980,
      kind: 1,
      kindText: '',
      reason: 0,
      expressType: -1,
      points: { preview: 12, returned: 0 },
      shipment: { courier: 'jp.ems' },
      couriers: [{ name: 'EMS', code: 'jp.ems' }],
    })
  })

  test.each([
    [{ price: '0.00', goods_number: 1 }, 0],
    [{ goods_number: 1 }, 2500],
    [{ goods_number: 2 }, 1500],
  ])('with %j asks for ¥%d', (fields, yen) => {
    expect(displayRefundAmount(readRefund({ ...fields, actual_payment: 2500, goods: large }))).toBe(yen)
  })

  test('keeps an item’s amount of 0', () => {
    const items = [{ refund_amount: 0, max_refund_amount: 500 }, { max_refund_amount: 500 }]
    expect(refundItems(readRefund({ items })).map(({ amount }) => amount)).toEqual([0, 500])
  })

  test.each([
    [49 * 3600 - 60, '23h 1m remaining'],
    [48 * 3600, '1d 0m remaining'],
    [72 * 3600, 'Timed out'],
  ])('made %d seconds ago, has of its three days "%s"', (age, text) => {
    const now = vi.spyOn(Date, 'now').mockReturnValue(1_800_000_000_000)
    expect(calcStatetime(readRefund({ createtime: 1_800_000_000 - age, config: { autoagree: 3 } }))).toBe(text)
    now.mockRestore()
  })
})

describe('the order’s line', () => {
  test.each([
    [{ id: 2, goods_id: 7, sku_id: 71 }, '2'],
    [{ goods_id: 7, shop_goods_sku_id: 72 }, '2'],
    [{ goods_id: 7 }, '1'],
    [{ id: 5 }, undefined],
    [{}, undefined],
  ])('for %j is %s', (goods, id) => {
    expect(findMatchedOrderGoods(order, readOrderLine(goods))?.id).toBe(id)
  })

  test('completes the record; without a match only where it is the only one', () => {
    expect(completeFromOrder(readRefund({ goods: { id: 2, title: 'Shirt' } }), order)).toMatchObject({
      goods: { title: 'Shirt', difference: 'L', actualPayment: 1500 },
      actualPayment: 2500,
      goodsNumber: 2,
      orderNo: 'A30',
    })
    expect(completeFromOrder(readRefund({}), order).goods.difference).toBe('')
    expect(completeFromOrder(readRefund({}), readOrder({ goods: [small] })).goods.difference).toBe('S')
  })

  test.each([
    [[], 'empty', []],
    [['5', 'can apply'], 'select', []],
    [['12', '12', ''], 'detail', ['12']],
    [['5', '', '7'], 'choose', ['5', '7']],
  ])('with the refunds %j leads to "%s"', (ids, action, kept) => {
    const lines = (refundIds: string[]) => refundIds.map((refundId) => ({ refundId }))
    const entry = resolveAfterSalesEntry(lines(ids), ({ refundId }) => refundId === 'can apply')
    expect(entry).toEqual({ action, goods: lines(kept) })
  })
})

describe('a snapshot', () => {
  test('of an order line has no countdown, and goes with the user', () => {
    cacheRefundDetail(snapshotOfOrderLine(order, order.goods[1]))
    const cached = readCachedRefund('9')
    expect(cached).toMatchObject({ id: '9', state: 0, orderId: '30', price: 1500, goods: { difference: 'L' } })
    expect(cached && calcStatetime(cached)).toBe('')
    removeSessionValues()
    expect(readCachedRefund('9')).toBeUndefined()
  })

  test('of a row shows what the row knows, and no countdown without its limit', () => {
    const items = [{ order_goods_id: 2, quantity: 2, refund_amount: 0 }]
    const row = readRefund({ id: 9, state: 0, price: 0, createtime: 1_700_000_000, reason: 4, items })
    const shown = readRefund(JSON.parse(JSON.stringify(snapshotOfRefund(row))))
    expect(shown).toMatchObject({ price: 0, reason: 4, kind: -1, items: [{ id: '2', quantity: 2, amount: 0 }] })
    expect(calcStatetime(shown)).toBe('')
  })
})

describe('the list', () => {
  test('words a row of an unknown state like a new one', () => {
    const row = readRefund({ state: 12, title: 'Cup', type_text: 'Type 1', items: [{}, {}, {}] })
    expect(describeRefund(row, 'refunds')).toMatchObject({
      shop: 'Seller',
      title: 'Cup +2',
      corner: 'Return & Refund',
      state: 'Waiting for Seller Approval',
    })
  })

  test('of the order tab keeps the newest request for the same goods', () => {
    const rows = [small, large, small].map((goods, i) => readRefund({ id: i + 1, order_id: 30, goods }))
    expect(mergeRefundOrders(rows).map(({ id }) => id)).toEqual(['3', '2'])
  })
})
