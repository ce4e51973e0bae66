// What a user has looked at, kept and followed in the mall.

import { followedShops } from '../../data/mall/followedShops'
import { marksOf } from '../../data/mall/marks'
import { goodsLang, goodsRow } from '../../data/mall/rows'
import { shopRow } from '../../data/mall/shops'
import { page, routes, signedIn } from '../../routes'

const listOfMarks = (list: 'favorites' | 'footprints') =>
  signedIn((call) => {
    const { world, user, body } = call
    const rows = marksOf(world, list, user.id, body.type === 'groups' ? 'groups' : 'goods').map(
      ({ goods, createtime }) => ({
        goods_id: goods.id,
        createtime,
        goods: { ...goodsRow(goods, goodsLang(call)), status: goods.hidden ? 'down' : 'normal' },
      }),
    )
    return page(rows, body)
  })

export default routes({
  'GET /kobanest/product/footprint': listOfMarks('footprints'),
  'GET /kobanest/product/collect': listOfMarks('favorites'),

  'POST /kobanest/find/user/getShopList': signedIn(({ world, user, body }) => {
    const rows = followedShops(world, user.id).map((shop) => ({
      id: 9000 + shop.id,
      user_no: shop.ownerId,
      isFollow: 1,
      fans: shop.fans,
      find_user: { user_id: shop.ownerId, isFollow: 1 },
      shop: { ...shopRow(shop), state: shop.id % 3 },
    }))
    return page(rows, body)
  }),
})
