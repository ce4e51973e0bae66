/*
 * Turns a press of an order's after-sales button into a page. The order's lines are first reduced
 * to an action, which leads to a toast, the selection page or one refund. For a refund, a snapshot
 * made from the order line is cached before its page opens, so that the page has something to show
 * at once.
 */
import { toast } from '@/app/toast'
import { formatSpecText } from '@/areas/mall/optionNames'
import { cleanProductDisplayText } from '@/areas/mall/productTexts'
import { canApplyAfterSales } from '@/areas/order/afterSales/afterSales'
import type { OrderGoodsLine, OrderRecord } from '@/areas/order/orderRecord'
import texts from '@/areas/order/texts/refundEntry'
import { useText } from '@/i18n/useText'
import { refundLink, refundSelectLink } from '@/links/refunds'
import { showActionSheet } from '@/platform/dialogs'
import { openPage } from '@/platform/pages'
import { resolveAfterSalesEntry } from './afterSalesEntry'
import { snapshotOfOrderLine } from './refundSnapshot'
import { cacheRefundDetail } from './stored'

const t = useText(texts)

function getAfterSalesGoodsLabel({ title, difference }: OrderGoodsLine, index: number): string {
  // The position counts from 1, so the first line without a usable title is labelled as item 1.
  const name = cleanProductDisplayText(title) || t('goodsItem', { position: index + 1 })
  return `${[name, formatSpecText(difference)].filter(Boolean).join(' ')} - ${t('viewAfterSales')}`
}

/** An order's after-sales button: to the selection while a line can still apply, else to the order's requests. */
export async function showAfterSalesMenu(order: OrderRecord): Promise<void> {
  const { action, goods } = resolveAfterSalesEntry(order.goods, (line) => canApplyAfterSales(order, line))
  if (action === 'empty') return void toast(t('noRefundableGoods'))
  if (action === 'select') return void openPage(refundSelectLink(order.orderType, order.id))
  const actions = goods.map((line, index) => ({ name: getAfterSalesGoodsLabel(line, index) }))
  // With a single refund nobody is asked and index 0 is taken. Otherwise the sheet's answer is the
  // index into `goods`, which has the same order as `actions`; an answer that fits no line ends
  // the call below.
  const line = goods[action === 'choose' ? await showActionSheet({ actions }) : 0]
  if (!line) return
  cacheRefundDetail(snapshotOfOrderLine(order, line))
  openPage(refundLink(line.refundId))
}
