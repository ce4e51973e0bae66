// The order list's tab and the refund list show the same card, each in its own words.

import { productLine } from '@/areas/mall/productTexts'
import type { RefundRecord } from '@/areas/order/afterSales/refundRecord'
import { refundStateKey } from '@/areas/order/afterSales/refundStates'
import { cardTime, getRefundStateInfo, getRefundStateText } from '@/areas/order/afterSales/refundStateTexts'
import orderTexts from '@/areas/order/texts/orderList'
import rowTexts from '@/areas/order/texts/refundRow'
import listTexts from '@/areas/refunds/texts/refundList'
import stateTexts from '@/areas/refunds/texts/refundStates'
import { shopNameOf } from '@/composables/shopNames'
import type { ActionSteps } from '@/composables/useAction'
import { useText } from '@/i18n/useText'

export type RefundPlace = 'orders' | 'refunds'

const t = useText(listTexts)
const tOrder = useText(orderTexts)
const tRow = useText(rowTexts)
const tState = useText(stateTexts)

/**
 * The record's own wording wins. Without it, kind 1 is a return, 2 an exchange, and anything else
 * a plain refund.
 */
const getRefundTypeText = ({ kind, kindText }: RefundRecord): string =>
  kindText || t(kind === 1 ? 'typeReturn' : kind === 2 ? 'typeExchange' : 'typeRefund')

/**
 * `place` decides the fields as well as the words: only the order list gets a `badge`, only the
 * refund list a `priceLabel`. There, three items show as the goods title with " +2", and `count`
 * is empty. In the order list, items with quantities 2 and 1 count as 3, and without items the
 * number bought is shown.
 */
export function describeRefund(refund: RefundRecord, place: RefundPlace) {
  const { shop, goods, items, state } = refund
  if (place === 'orders')
    return {
      shop: shopNameOf(shop.name) || tRow('afterSalesOrder'),
      badge: refund.orderType === 'groups' ? tOrder('groupOrderBadge') : '',
      corner: getRefundStateText(state),
      title: goods.title,
      // The goods line says how many were bought, the items how many are to be refunded.
      count: tOrder('countText', { count: items.reduce((sum, item) => sum + item.quantity, 0) || goods.number }),
      state: getRefundStateText(state),
      info: getRefundStateInfo(state),
      close: tRow('closeRefund'),
    }
  // A state without a key of its own reads as waiting for the seller, so the lookups below have a
  // key to use.
  const key = refundStateKey(state) ?? 'waitSeller'
  return {
    shop: shopNameOf(shop.name) || t('storeDefault'),
    corner: getRefundTypeText(refund),
    title: (goods.title || t('goodsDefault')) + (items.length > 1 ? ` +${items.length - 1}` : ''),
    count: '',
    priceLabel: t('refundPrefix'),
    state: tState(`states.${key}`),
    info: tState(`stateInfos.${key}`, { cardTime: cardTime() }),
    close: t('closeButton'),
  }
}

/**
 * Supplies the question before a refund is closed and the messages around the call, to be spread
 * into an action's steps. The product's line is put in front of the question in both places, so
 * the user sees which refund is meant. The confirm button and the message of success are the same
 * in both.
 */
export function closeTexts(
  { goods }: RefundRecord,
  place: RefundPlace,
): Pick<ActionSteps<unknown>, 'confirm' | 'loading' | 'success' | 'failure'> {
  const confirm = t('confirmCloseRefund')
  const product = productLine(goods.title)
  // Only the order list names its own cancel button and a text for the wait; in the refund list
  // both keys are absent, which leaves them to the action.
  if (place === 'orders')
    return {
      confirm: {
        title: tRow('closeRefund'),
        text: product + tRow('closeRefundConfirm'),
        confirm,
        cancel: tRow('thinkAgain'),
      },
      loading: tRow('pleaseWait'),
      success: t('closed'),
      failure: tRow('closeRefundFailed'),
    }
  return {
    confirm: { title: t('closeRefundTitle'), text: product + t('closeRefundConfirm'), confirm },
    success: t('closed'),
    failure: t('closeFailed'),
  }
}
