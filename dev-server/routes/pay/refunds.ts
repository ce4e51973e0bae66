import { refunds } from '../../data/pay/refunds'
import { number, Refusal, routes, signedIn } from '../../routes'

export default routes({
  'GET /kobanest/refund/getRefundInfo': signedIn(({ world, user, body }) => {
    const refund = refunds(world).find(({ id, user_id }) => id === number(body.id) && user_id === user.id)
    if (!refund)
      throw new Refusal({ 'ja-JP': '返金申請が見つかりません', 'en-US': 'No such refund', 'zh-CN': '退款申请不存在' })
    return refund
  }),
})
