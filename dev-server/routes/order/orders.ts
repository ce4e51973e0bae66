import { orders } from '../../data/order/orders'
import { number, Refusal, routes, signedIn } from '../../routes'

export default routes({
  'GET /kobanest/order/getOrderInfo': signedIn(({ world, user, body }) => {
    const order = orders(world).find(({ id, user_id }) => id === number(body.id) && user_id === user.id)
    if (!order) throw new Refusal({ 'ja-JP': '注文が見つかりません', 'en-US': 'No such order', 'zh-CN': '订单不存在' })
    return order
  }),
})
