import { bcdiv, bcmul } from '@/lib/decimals'
import { priceNumber } from '@/lib/prices'
import type { LadderTier } from './groupDeal'
import type { PurchaseMode } from './purchaseMode'

/** What one piece of a group deal costs, in whole yen. A tier without a discount pays the group price. */
export function dealUnitPrice(
  sku: { price: number; marketPrice: number },
  mode: PurchaseMode,
  tier?: Pick<LadderTier, 'discount'>,
): number {
  if (mode === 'alone') return priceNumber(sku.marketPrice || sku.price)
  return priceNumber(tier?.discount ? bcdiv(bcmul(sku.price, tier.discount), 100) : sku.price)
}
