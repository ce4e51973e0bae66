// What shop, platform and payment provider do with a request: buttons on /api/dev/shop, and
// `POST /dev/refund { id, action, reason }`.

import { REFUND_STATE } from '../../../src/areas/order/afterSales/refundStates'
import { userOf } from '../../data/account/users'
import { notify } from '../../data/notice/notices'
import { addShopButtons } from '../../data/order/shopSide'
import { wrongRefundState } from '../../data/pay/refundRefusals'
import { canTake, type StepName, takeStep } from '../../data/pay/refundSteps'
import { findRefund, type OrderRefund } from '../../data/pay/refunds'
import { changeScore } from '../../data/user/points'
import { type Call, Refusal, routes, say, text, type Words } from '../../routes'

const BUTTONS: [StepName, string][] = [
  ['agree', 'Agree to the refund'],
  ['reject', 'Reject the refund'],
  ['receiveReturn', 'Confirm the returned goods'],
  ['platformAgree', 'Platform: decide for the buyer'],
  ['platformRefuse', 'Platform: decide for the shop'],
  ['refundSucceeds', 'Let the refund succeed'],
  ['refundFails', 'Let the refund fail'],
  ['deadline', 'Let the refund’s deadline pass'],
]

const NEWS: Record<number, Words> = {
  [REFUND_STATE.WAIT_RETURN]: say('商品を返送してください', 'Please send the goods back', '请寄回商品'),
  [REFUND_STATE.REJECTED]: say('返金申請が拒否されました', 'Your refund was rejected', '退款申请被拒绝'),
  [REFUND_STATE.COMPLETED]: say('返金が完了しました', 'Your refund is complete', '退款已完成'),
  [REFUND_STATE.CLOSED]: say('返金申請が終了しました', 'Your refund request was closed', '退款已关闭'),
  [REFUND_STATE.REFUNDING]: say('返金を処理しています', 'Your refund is on its way', '退款处理中'),
  [REFUND_STATE.FAILED]: say('返金に失敗しました', 'Your refund has failed', '退款失败'),
}

function decide({ world, body }: Call, { order, refund }: OrderRefund, name: StepName): void {
  takeStep(order, refund, name, { words: text(body.reason) })
  const buyer = userOf(world, order.userId)
  if (buyer && refund.state === REFUND_STATE.COMPLETED && refund.points)
    changeScore(world, buyer, refund.points, `售后退款返还积分 refund_id=${refund.id}`)

  const { goods } = order.lines.find(({ id }) => id === refund.items[0].lineId) ?? order.lines[0]
  notify(world, {
    modules: order.type === 'groups' ? 'groupsrefund' : 'refund',
    to: order.userId,
    objectId: refund.id,
    come: order.shop.name,
    image: goods.images[0],
    title: NEWS[refund.state],
    content: goods.title,
  })
}

for (const [name, label] of BUTTONS)
  addShopButtons({
    name,
    label,
    shows: (order) => order.refunds.some((refund) => canTake(name, refund)),
    run(call, order) {
      const refund = order.refunds.find((refund) => canTake(name, refund))
      if (refund) decide(call, { order, refund }, name)
    },
  })

export default routes({
  'POST /dev/refund': (call) => {
    const button = BUTTONS.find(([name]) => name === call.body.action)
    if (!button) throw new Refusal(wrongRefundState)
    decide(call, findRefund(call), button[0])
  },
})
