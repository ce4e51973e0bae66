import { dealUnitPrice } from '@/areas/groups/deal/dealPrice'
import { readLadderTier } from '@/areas/groups/deal/groupDeal'
import type { WireDealLine } from '@/areas/groups/deal/wire'
import texts from '@/areas/groups/texts/checkout'
import { readSku } from '@/areas/mall/goods/goodsSku'
import type { CheckoutKind } from '@/areas/order/checkout/checkoutKind'
import { extractGroupPointsConfig } from '@/areas/order/checkout/pointsConfig'
import { type CheckoutProductLine, readCheckoutLine } from '@/areas/order/checkout/quote'
import type { WireCheckoutLine } from '@/areas/order/checkout/wire'
import { useText } from '@/i18n/useText'
import { recordOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { moveOrderCounters } from '@/stores/orderCounters'

const t = useText(texts)

const isInGroup = (groupType: unknown) => groupType === 'group' || groupType === 'ladder'

function readDealLine(item: unknown): CheckoutProductLine {
  const line = readCheckoutLine(item)
  const { sku, groupType, ladder, groups_id } = wireOf<WireCheckoutLine & WireDealLine>(item)
  const tier = groupType === 'ladder' ? readLadderTier(ladder) : undefined
  return {
    ...line,
    price: dealUnitPrice(readSku(sku), isInGroup(groupType) ? 'group' : 'alone', tier),
    number: line.number || 1,
    special: false,
    echo: { ...line.echo, ladder_id: recordOf(ladder).id ?? null, groupType, groups_id: groups_id || 0 },
  }
}

export const groupCheckout: CheckoutKind = {
  type: 'groups',
  plain: true,
  emptyWithoutOrder: true,
  readLine: readDealLine,
  readPoints: extractGroupPointsConfig,
  tagOf: ({ echo }) => (isInGroup(echo.groupType) ? t('groupPrice') : undefined),
  describePickupPlace: (text) => text,
  emptyText: () => t('emptyDesc'),
  ordered: ({ shops }) => moveOrderCounters({ groups: shops.flatMap(({ products }) => products).length }),
}
