// Linh's orders, newest first. Her notices name 30001 and 40001, and 29000, which must not exist.

import type { OrderPhase } from '../../../src/areas/order/orderStates'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import type { World } from '../../world'
import { sampleUserId } from '../account/users'
import { HOUR } from '../common/times'
import { teams } from '../groups/teams'
import { catalogue, type SampleGoods } from '../mall/goods'
import { makeOrder, type SampleOrder } from './sampleOrder'

type Row = [id: number, phase: OrderPhase, deliveryMethod: number, goodsIds: number[], extra?: Partial<SampleOrder>]

// biome-ignore format: one order a line
const rows: Row[] = [
  [30_002, 'unpaid', 1, [108, 106], { discount: 200, points: 100 }],
  [40_002, 'unpaid', 1, [32]],
  [30_003, 'toShip', 4, [102]],
  [30_004, 'toShip', 1, [101]],
  [30_001, 'toReceive', 1, [119]],
  [40_001, 'toShip', 1, [32]],
  [30_005, 'toReceive', 2, [111]],
  [30_006, 'toReceive', 3, [103, 102]],
  [30_007, 'toShip', 3, [106]],
  [30_004, 'forming', 1, [33]],
  [30_008, 'toReceive', 4, [108]],
  [40_003, 'toReceive', 1, [31]],
  [30_009, 'toShip', 2, [113]],
  [30_010, 'closed', 1, [104]],
  [30_011, 'toReview', 1, [108, 106], { discount: 200 }],
  [30_012, 'toReview', 3, [103]],
  [40_004, 'toReview', 1, [32]],
  [30_013, 'toReview', 1, [102, 103], { points: 300 }],
  [30_014, 'traded', 1, [105]],
  [40_005, 'closed', 1, [31]],
  [30_015, 'completed', 1, [108, 108, 106], { discount: 200, points: 100 }],
  [30_016, 'completed', 2, [102]],
  [40_006, 'completed', 1, [33]],
  [30_017, 'completed', 1, [102, 102, 103]],
  [30_018, 'completed', 1, [115]],
  [30_019, 'completed', 1, [104]],
  [30_020, 'completed', 1, [105]],
  [30_021, 'completed', 1, [107]],
  [30_022, 'completed', 1, [108, 106]],
]

const ROAD: OrderPhase[] = ['closed', 'unpaid', 'forming', 'toShip', 'toReceive', 'toReview', 'traded', 'completed']

const address = {
  name: 'Nguyen Thi Linh',
  mobile: '09012345678',
  address: '東京都/新宿区/百人町 2-3-4 さくらハイツ 201',
  address_name: '',
}

const BOUGHT_ALONE = 40_003

const purchaseOf = (world: World, orderId: number, { marketPrice }: SampleGoods) =>
  orderId === BOUGHT_ALONE
    ? { price: marketPrice }
    : { group: { team: teams(world).find(({ groupNo }) => groupNo === `T${orderId}`) } }

export function sampleOrders(world: World): SampleOrder[] {
  const user = { id: sampleUserId('linh') }
  return rows.map(([id, phase, deliveryMethod, goodsIds, extra], i) => {
    const lines = goodsIds
      .flatMap((goodsId) => catalogue(world).filter((goods) => goods.id === goodsId))
      .map((goods, line) => ({
        goods,
        // A product that is named twice comes in two variants.
        sku: goods.skus[line - goodsIds.indexOf(goods.id)] ?? {
          id: 0,
          options: [],
          price: goods.price,
          marketPrice: goods.price,
          stock: 0,
        },
        number: line + 1,
        ...(goods.kind === 'groups' && purchaseOf(world, id, goods)),
      }))
    const { shop, freight } = lines[0].goods
    const created = nowInSeconds() - (phase === 'unpaid' ? (i + 1) * 120 : i * 6 * HOUR)
    const plan = { user, shop, lines, deliveryMethod, address, freight: deliveryMethod > 2 ? 0 : freight, ...extra }
    const since = (step: OrderPhase, hours: number) =>
      ROAD.indexOf(phase) >= ROAD.indexOf(step) ? created + Math.round(hours * HOUR) : 0
    const [paymenttime, delivertime, taketime] = [since('forming', 0.05), since('toReceive', 3), since('toReview', 30)]
    const stepCount = taketime ? 4 : delivertime ? 3 : 0
    return {
      ...makeOrder(id, plan, created),
      phase,
      paymenttime,
      payType: paymenttime ? 'paypay' : '',
      payNo: paymenttime ? `PP${paymenttime}${id}` : '',
      delivertime,
      taketime,
      dealtime: since('traded', 40),
      pickupAt: deliveryMethod > 2 ? taketime : 0,
      steps: Array.from({ length: deliveryMethod > 2 ? 0 : stepCount }, (_, step) => delivertime + step * 7 * HOUR),
    }
  })
}
