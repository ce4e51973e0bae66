import type { GoodsDetail } from '@/areas/mall/goods/goodsDetail'
import { toPriceNumber } from '@/areas/mall/goods/goodsPrices'
import type { GoodsSku } from '@/areas/mall/goods/goodsSku'
import { readSpecialPoints, type SpecialPoints } from '@/areas/mall/goods/specialPoints'
import { goodsRequiresIdentityVerification } from '@/areas/mall/identityVerification'
import { recordOf } from '@/lib/fields'

interface ProductTerms extends Partial<Pick<GoodsDetail, 'coupons'>> {
  special?: SpecialPoints
  requiresIdentity: boolean
  alsoGroupDeal: boolean
}

export type Product = GoodsDetail & ProductTerms

/** What an ordinary product has and a group deal has not. */
export function readProductTerms(row: unknown): ProductTerms {
  const special = readSpecialPoints(row)
  return {
    special,
    ...(special && { coupons: [] }),
    requiresIdentity: goodsRequiresIdentityVerification(row),
    alsoGroupDeal: recordOf(row).activity_type === 'groups',
  }
}

/** Before a SKU is chosen, the product's own price counts, else the lowest. */
export const unitPrice = (goods: GoodsDetail, sku?: GoodsSku): number =>
  sku?.price || goods.price || toPriceNumber(goods.intervalPrice)
