/*
 * Gives a post in full and counts its views and shares. The detail joins the common post row with
 * the place in the form the compose page uses, the linked goods, and whether the reader has
 * blocked the author.
 */
import type { WireEditedPlace } from '../../../src/areas/publish/form/wire'
import { pathOf } from '../../data/forum/areas'
import type { SamplePost } from '../../data/forum/posts'
import { has } from '../../data/forum/relations'
import { requirePost } from '../../data/forum/rights'
import { postRow } from '../../data/forum/rows'
import { goodsOf } from '../../data/mall/goods'
import { routes } from '../../routes'
import type { World } from '../../world'

/** The place as the compose page sent it: the prefecture or region, and the city apart. */
function areaRow(post: SamplePost): WireEditedPlace {
  const [region, prefecture, city] = pathOf(post.area)
  // A path that ends at the region uses the region itself, with 0 as its parent. A post without an
  // area gives an empty object.
  const area = prefecture ?? region
  if (!area) return {}
  return {
    area_id: area.id,
    area: { id: area.id, pid: prefecture ? region.id : 0, name: area.name },
    city_area_id: city?.id ?? 0,
  }
}

/**
 * The price goes out as text with two decimals, 1200 as "1200.00". Goods that are not found give
 * null.
 */
function goodsRow(world: World, type: 'goods' | 'groups', id: unknown) {
  const goods = goodsOf(world, type, id)
  return goods ? { id: goods.id, title: goods.title, image: goods.images[0], price: goods.price.toFixed(2) } : null
}

export default routes({
  'GET /bbs/post/detail': (call) => {
    const { world, user, body } = call
    const post = requirePost(call, body.id)
    // Counted before the row is built, so the answer includes this view.
    post.views += 1
    const row = postRow(world, post, user)
    return {
      ...row,
      ...areaRow(post),
      user: { ...row.user, isBlockedByMe: has(world, 'blocks', user?.id, row.user.id) ? 1 : 0 },
      goods: goodsRow(world, 'goods', post.details.goods_id),
      groups_goods: goodsRow(world, 'groups', post.details.groups_goods_id),
    }
  },

  'POST /bbs/post/share': (call) => {
    // A refused post throws before its counter moves.
    requirePost(call).shares += 1
  },
})
