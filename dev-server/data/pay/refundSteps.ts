// A request's way through its nine states. Each step writes its log line and keeps the order's lines in step.

import { REFUND_STATE } from '../../../src/areas/order/afterSales/refundStates'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { Refusal } from '../../routes'
import type { SampleOrder } from '../order/sampleOrder'
import { COMPANIES } from './companies'
import { refundableUnits, refundsOfLine } from './refundQuote'
import { incompleteRequest, tooMuchMoney, wrongRefundState } from './refundRefusals'
import { isOpenRefund, type Quote, type RefundFacts, type SampleRefund } from './sampleRefund'

const KINDS = ['我要退款(无需退货)', '退货退款']
export const RECEIPTS = ['未收到货', '已收到货']
export const REASONS = ['不喜欢', '空包裹', '一直未送达', '颜色/尺码不符', '质量问题', '少件漏发', '假冒品牌']
export const COURIERS = [
  { name: '日本郵便', code: 'jp.post' },
  { name: 'ヤマト運輸', code: 'jp.yamato' },
  { name: '佐川急便', code: 'jp.sagawa' },
]

export const courierName = (code: string) => COURIERS.find((courier) => courier.code === code)?.name ?? code
export const returnAddress = ({ shop }: SampleOrder) => `${shop.place.join('')} 1-2-3`

const { WAIT_SELLER, WAIT_RETURN, REJECTED, ARBITRATION, COMPLETED, CLOSED, WAIT_RECEIPT, REFUNDING, FAILED } =
  REFUND_STATE

/** Any other state is 1, "refunding". */
const LINE_STATUS: Record<number, number> = { [WAIT_RETURN]: 2, [COMPLETED]: 3, [CLOSED]: 4, [REJECTED]: 5 }

function updateLines(order: SampleOrder): void {
  for (const line of order.lines) {
    const own = refundsOfLine(order, line)
    const shown = own.filter(isOpenRefund).at(-1) ?? own.at(-1)
    if (!shown) continue
    const partlyRefunded = shown.state === COMPLETED && refundableUnits(order, line) > 0
    line.refundId = shown.id
    line.refundStatus = partlyRefunded ? 0 : (LINE_STATUS[shown.state] ?? 1)
  }
}

type Outcome = [state: number, sentence: string]

interface Step {
  by: SampleRefund['log'][number]['by']
  from: number[]
  /** `words` is the reason that the shop or the platform gives. */
  take(refund: SampleRefund, order: SampleOrder, words: string): Outcome
}

const yen = ({ price }: SampleRefund) => `${price.toFixed(2)}元`
const channel = ({ payType }: SampleOrder) => COMPANIES[payType || 'stripe'].name
const handedOver = (refund: SampleRefund, order: SampleOrder) =>
  `已提交${channel(order)}处理，预计24小时内将退款￥${yen(refund)}原路返还买家${channel(order)}账户`
const summary = (refund: SampleRefund) =>
  `${KINDS[refund.type]}，物流状态：${RECEIPTS[refund.expressType]}，退款原因：${REASONS[refund.reason]}，` +
  `退款金额：${yen(refund)}；退款理由：${refund.content}`

export const STEPS = {
  submit: { by: 'buyer', from: [WAIT_SELLER], take: (refund) => [WAIT_SELLER, `提交${summary(refund)}`] },
  edit: {
    by: 'buyer',
    from: [WAIT_SELLER, REJECTED],
    take: (refund) => [WAIT_SELLER, `买家修改退款：${summary(refund)}`],
  },
  close: {
    by: 'buyer',
    from: [WAIT_SELLER, WAIT_RETURN, REJECTED, ARBITRATION, WAIT_RECEIPT],
    take: () => [CLOSED, '买家关闭退款'],
  },
  arbitrate: { by: 'buyer', from: [REJECTED], take: () => [ARBITRATION, '买家申请客服介入'] },
  sendBack: {
    by: 'buyer',
    from: [WAIT_RETURN, WAIT_RECEIPT],
    take: ({ shipment }) => {
      const tracking = shipment?.number ? `运单号：${shipment.number}` : '无运单号'
      return [WAIT_RECEIPT, `买家已退货，${tracking}，快递公司：${courierName(shipment?.code ?? '')}`]
    },
  },
  agree: {
    by: 'shop',
    from: [WAIT_SELLER],
    take: (refund, order) =>
      refund.type
        ? [WAIT_RETURN, `卖家同意退货申请，退货地址：${returnAddress(order)}`]
        : [REFUNDING, handedOver(refund, order)],
  },
  reject: {
    by: 'shop',
    from: [WAIT_SELLER, WAIT_RECEIPT],
    take: (refund, _, words) => {
      refund.refusal = words || 'お写真では不具合を確認できませんでした。'
      return [REJECTED, `卖家拒绝了您的退款申请，拒绝理由：${refund.refusal}`]
    },
  },
  receiveReturn: { by: 'shop', from: [WAIT_RECEIPT], take: (refund, order) => [REFUNDING, handedOver(refund, order)] },
  platformAgree: {
    by: 'support',
    from: [ARBITRATION],
    take: (refund, order) =>
      refund.type && !refund.shipment
        ? [WAIT_RETURN, '平台判定同意退款，买家需配合买家完成退货']
        : [REFUNDING, `平台判定卖家需配合买家完成退货，${handedOver(refund, order)}`],
  },
  platformRefuse: {
    by: 'support',
    from: [ARBITRATION],
    take: (_refund, _order, words) => [CLOSED, `客服判定：${words || '商品に問題は認められませんでした。'}`],
  },
  refundSucceeds: {
    by: 'system',
    from: [REFUNDING, FAILED],
    take: (refund, order) => {
      const points = refund.points ? `，返还积分${refund.points}` : ''
      return [COMPLETED, `${channel(order)}退款处理成功，订单金额￥${yen(refund)}已到账${points}`]
    },
  },
  refundFails: { by: 'system', from: [REFUNDING], take: (_, order) => [FAILED, `${channel(order)}退款订单异常`] },
  deadline: {
    by: 'system',
    from: [WAIT_SELLER, WAIT_RETURN, WAIT_RECEIPT],
    take: ({ state, type }) => {
      if (state === WAIT_RETURN) return [CLOSED, '退货超时，系统自动关闭退款']
      if (state === WAIT_RECEIPT) return [COMPLETED, '收货超时，系统自动同意退款']
      return type ? [WAIT_RETURN, '自动同意退货'] : [COMPLETED, '自动完成退款']
    },
  },
} satisfies Record<string, Step>

export type StepName = keyof typeof STEPS

export const canTake = (name: StepName, { state }: SampleRefund): boolean => (STEPS[name] as Step).from.includes(state)

interface StepOptions {
  changes?: Partial<SampleRefund>
  words?: string
  time?: number
}

export function takeStep(order: SampleOrder, refund: SampleRefund, name: StepName, options: StepOptions = {}): void {
  const { changes, words = '', time = nowInSeconds() } = options
  if (!canTake(name, refund)) throw new Refusal(wrongRefundState)
  const { by, take }: Step = STEPS[name]
  const [state, content] = take(Object.assign(refund, changes), order, words)
  refund.state = state
  refund.since[state] = time
  refund.log.push({ by, content, time })
  updateLines(order)
}

export function checkFacts(facts: RefundFacts, max: number): RefundFacts {
  const { type, expressType, reason, price, images, content } = facts
  if (!KINDS[type] || !RECEIPTS[expressType] || !REASONS[reason] || images.length > 4 || content.length > 500)
    throw new Refusal(incompleteRequest)
  if (!Number.isInteger(price) || price < 0 || price > max) throw new Refusal(tooMuchMoney)
  return facts
}

export function addRefund(order: SampleOrder, id: number, request: Quote & RefundFacts, time = nowInSeconds()) {
  const refund: SampleRefund = { ...request, id, state: WAIT_SELLER, createtime: time, since: {}, refusal: '', log: [] }
  order.refunds.push(refund)
  takeStep(order, refund, 'submit', { time })
  return refund
}
