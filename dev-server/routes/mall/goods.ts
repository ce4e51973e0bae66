import type { GoodsKind } from '../../../src/links/mall'
import { dealTermsRow } from '../../data/groups/teamRows'
import { catalogue, goodsOf, type SampleGoods, skuOf } from '../../data/mall/goods'
import { isMarked, setMark } from '../../data/mall/marks'
import { missingGoods } from '../../data/mall/refusals'
import { goodsDetail, goodsLang } from '../../data/mall/rows'
import { type Call, Refusal, type Routes, routes, signedIn } from '../../routes'

/** Products and group deals have the same calls under two paths. */
function callsOf(kind: GoodsKind, path: `/${string}`): Routes {
  function asked({ world, body }: Call): SampleGoods {
    const goods = goodsOf(world, kind, body.id)
    if (!goods) throw new Refusal(missingGoods)
    return goods
  }

  return {
    [`GET ${path}/goods`]: (call: Call) => {
      const goods = asked(call)
      if (goods.hidden) throw new Refusal(missingGoods)
      if (call.user) setMark(call.world, 'footprints', call.user.id, goods)
      return { ...goodsDetail(goods, call), ...(kind === 'groups' && dealTermsRow(goods, call)) }
    },

    [`GET ${path}/stock`]: ({ world, body }: Call) => {
      const sku = catalogue(world).flatMap((goods) => (goods.kind === kind && skuOf(goods, body.sku_id)) || [])[0]
      if (!sku) throw new Refusal(missingGoods)
      return sku.stock
    },

    [`POST ${path}/follow`]: signedIn((call) => {
      const goods = asked(call)
      const follow = !isMarked(call.world, 'favorites', call.user.id, goods)
      setMark(call.world, 'favorites', call.user.id, goods, follow)
      return { follow }
    }),

    [`POST ${path}/translation`]: (call: Call) => {
      asked(call).translatedInto.push(goodsLang(call))
    },
  }
}

export default routes({ ...callsOf('goods', '/kobanest/product'), ...callsOf('groups', '/kobanest/groups/product') })
