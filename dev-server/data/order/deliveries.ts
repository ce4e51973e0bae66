// What the carrier and the shop's own courier report, step by step.

import type { WireOrder, WireTrackingEvent } from '../../../src/areas/order/wire'
import { inLanguage, say, type Words } from '../../routes'
import { DAY, timeText } from '../common/times'
import type { SampleOrder } from './sampleOrder'

// biome-ignore format: one step a line
const CARRIER: [status: string, original: string, location: string, context: Words][] = [
  ['info_received', '荷物受付', '', say('荷物をお預かりしました', 'The carrier has your parcel', '快递公司已揽收')],
  ['in_transit', '作業店通過', '羽田ベース店', say('お近くの営業所へ輸送しています', 'On its way to your local depot', '正在运往附近的营业所')],
  ['out_for_delivery', '配達中', '新宿百人町センター', say('配達に出ました。ドライバー 08012345678', 'Out for delivery. Driver: 08012345678', '正在派送，司机电话 08012345678')],
  ['delivered', '配達完了', '新宿百人町センター', say('お届けが完了しました', 'Your parcel has been delivered', '包裹已送达')],
]

// biome-ignore format: one step a line
const COURIER: [status: Words, context: Words][] = [
  [say('配送手配済み', 'Scheduled', '已安排'), say('お届けの時間帯が決まりました。', 'The delivery time is set.', '配送时段已确定。')],
  [say('お届けできず', 'Attempt failed', '配送未成功'), say('ご不在のため持ち帰りました。', 'Nobody was at home.', '无人在家，已带回。')],
  [say('配送中', 'On its way', '配送中'), say('スタッフがお届けに向かっています。', 'Our driver is on the way.', '配送员正在路上。')],
  [say('お届け済み', 'Delivered', '已送达'), say('お届けが完了しました。', 'Your order has been delivered.', '商品已送达。')],
]

export const DELIVERY_STEPS = 4

export const carrierOf = ({ id, deliveryMethod, delivertime }: SampleOrder) =>
  deliveryMethod === 1 && delivertime ? { name: 'ヤマト運輸', number: `4821903${id}` } : { name: '', number: '' }

/** The latest first. */
export const trackingOf = (order: SampleOrder, lang: string): WireTrackingEvent[] =>
  (order.deliveryMethod === 1 ? order.steps : [])
    .map((time, i) => {
      const [status, raw_status, location, context] = CARRIER[i]
      const place = location || order.shop.place.join('')
      return {
        id: i + 1,
        status,
        raw_status,
        location: place,
        context: inLanguage(context, lang),
        time: timeText(time),
      }
    })
    .reverse()

export function merchantDeliveryOf(
  { deliveryMethod, steps }: SampleOrder,
  lang: string,
): WireOrder['merchant_delivery'] {
  if (deliveryMethod !== 2 || !steps.length) return undefined
  const said = COURIER.map((step) => step.map((words) => inLanguage(words, lang)))
  const [status, context] = said[steps.length - 1]
  const events = steps.map((time, i) => ({
    id: i + 1,
    to_status_text: said[i][0],
    createtime_text: timeText(time),
    actor_type_text: inLanguage(say('店舗', 'Shop', '商家'), lang),
    note: i === 1 ? said[i][1] : '',
  }))
  const task = {
    planned_window: `${timeText(steps[0] + DAY).slice(0, 10)} 14:00–16:00`,
    courier_name: '佐藤',
    courier_mobile: '08012345678',
    failure_reason: steps.length === 2 ? context : '',
    merchant_note: inLanguage(
      say('到着前にお電話します。', 'We will call before we arrive.', '到达前会电话联系。'),
      lang,
    ),
    events,
  }
  return { status, context, task }
}
