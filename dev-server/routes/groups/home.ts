// What leads buyers to a deal: the recommended ones, and the pickup board.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { translate } from '../../data/common/dictionary'
import { ordersIn, slotRow } from '../../data/groups/pickup'
import { pickupSlots, type SampleSlot } from '../../data/groups/pickupPoints'
import { categoryIdsOf } from '../../data/mall/categories'
import { goodsOnSale } from '../../data/mall/goods'
import { goodsLang, goodsRow } from '../../data/mall/rows'
import { type SampleShop, shopOf } from '../../data/mall/shops'
import { type Call, number, page, routes } from '../../routes'

/**
 * Paid buyers are the slot's own `taken` plus the orders in it that have a payment time: 3 taken
 * and four orders, of which two are paid, give 5. The shop's name is translated here, while the
 * point's name and address go out as they are, next to their i18n fields.
 */
function boardRow({ world, lang }: Call, slot: SampleSlot, shop: SampleShop) {
  const { point } = slot
  return {
    ...slotRow(world, slot),
    shop_id: shop.id,
    shop_name: translate(shop.name, lang),
    point_id: point.id,
    point_name: point.name,
    point_name_i18n: point.name_i18n,
    point_address: point.address,
    point_address_i18n: point.address_i18n,
    paid_buyers: slot.taken + ordersIn(world, slot).filter(({ paymenttime }) => paymenttime).length,
  }
}

export default routes({
  'GET /kobanest/groups/product/recommend': (call) => {
    // A category of 0 switches the filter off. The filter runs before `page`, so the pages are cut
    // from matching deals only.
    const categoryId = number(call.body.cid)
    const deals = goodsOnSale(call.world, 'groups', call.regionId)
      .filter((goods) => !categoryId || categoryIdsOf(goods).includes(categoryId))
      .map((goods) => goodsRow(goods, goodsLang(call)))
    return page(deals, call.body)
  },

  'GET /kobanest/common/pickupBoard': (call) => ({
    items: pickupSlots(call.world).flatMap((slot) => {
      const shop = shopOf(call.world, slot.point.shop_id)
      // A slot whose shop is not found fails the region test, as undefined equals no number, so
      // `boardRow` gets a real shop. A slot that ends this very second is already off the board.
      const listed = shop?.regionId === number(call.body.region_id) && !slot.failed && slot.end > nowInSeconds()
      return listed ? boardRow(call, slot, shop) : []
    }),
  }),
})
