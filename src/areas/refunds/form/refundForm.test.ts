import { expect, test, vi } from 'vitest'
import { readRefund } from '@/areas/order/afterSales/refundRecord'
import { removeSessionValues } from '@/session/usersValues'
import { readRefundDraft, saveRefundDraft } from './refundDrafts'
import { initEditRefundAmount, initRefundAmount } from './refundLimit'
import { itemTransactionUnitAmount, readRefundQuote } from './refundQuote'

const line = { id: 1, price: 1200, actual_payment: 1200, freight_price: 300 }

test.each([
  [
    { goods_number: 1, actual_payment: 3000, goods: { id: 1, price: 2800, freight_price: 500 } },
    [3000, 2500, 500, 'Maximum ¥3,000, includes shipping ¥500'],
  ],
  [
    { goods_number: 3, pay: { price: 5000 }, goods: line },
    [1200, 1200, 0, 'Note: maximum ¥1,200, shipping ¥300 not included by policy'],
  ],
  [
    { goods_number: 3, freight_type: 2, actual_payment: 1400, discount_price: 100, goods: line },
    [1400, 1100, 300, 'Maximum ¥1,400, total ¥1,200, discount ¥100, includes shipping ¥300'],
  ],
  [
    { goods_number: 1, goods: { id: 1, price: 1200, number: 2, freight_price: 500 } },
    [2900, 2400, 500, 'Maximum ¥2,900, includes shipping ¥500'],
  ],
  [{ goods_number: 1, goods: { id: 1 } }, [0, 0, 0, 'Maximum ¥0']],
])('the maximum of a whole line: %j', (payload, [total, goods, freight, info]) => {
  expect(initRefundAmount(readRefund(payload))).toEqual({ total, goods, freight, info })
})

test('a request that is edited keeps the maximum that the server gave it', () => {
  const items = [{ max_refund_amount: 700 }, { refund_amount: 200, freight_amount: 500 }]
  const limit = initEditRefundAmount(readRefund({ id: 9, max_refund_amount: '1000.00', goods: line, items }))
  expect(limit).toMatchObject({ total: 1000, goods: 900, freight: 100 })
})

test.each([
  [{ line_value_amount: '3000.00', actual_payment: 9, number: 3, price: 1500 }, 1000],
  [{ line_value_amount: 0, actual_payment: 1001, line_quantity: 2 }, 501],
  [{ number: 3, price: 1500 }, 1500],
  [{ number: 2, display_actual_payment: 800 }, 400],
])('the paid unit price of %j', (item, price) => {
  expect(itemTransactionUnitAmount(readRefundQuote({ items: [item] }).lines[0])).toBe(price)
})

test('a draft can be read again, but neither after a day nor by the next user', () => {
  const quote = { items: [line], max_refund_amount: 1200 }
  const id = saveRefundDraft(quote)
  expect([readRefundDraft(id)?.max, readRefundDraft(id)?.max]).toEqual([1200, 1200])
  const now = vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 86_400_000)
  expect(readRefundDraft(id)).toBeNull()
  now.mockRestore()

  const next = saveRefundDraft(quote)
  removeSessionValues()
  expect(readRefundDraft(next)).toBeNull()
})
