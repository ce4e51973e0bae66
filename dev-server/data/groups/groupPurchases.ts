// Who may buy a group deal, and how a paid order takes its seat.

import type { Fields } from '../../../src/lib/fields'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { number, Refusal } from '../../routes'
import type { World } from '../../world'
import type { SampleGoods } from '../mall/goods'
import { orders, ordersOf, type SampleOrder } from '../order/orders'
import * as refusals from './groupRefusals'
import { type GroupPurchase, isForming, type SampleTeam, startTeam, teams } from './teams'

/** Orders that are closed or were bought alone don't count. */
export function requireWithinLimit(world: World, userId: number, goods: SampleGoods, wanted: number): void {
  const bought = ordersOf(world, userId)
    .flatMap(({ phase, lines }) => (phase === 'closed' ? [] : lines))
    .reduce((sum, line) => sum + (line.goods === goods && line.group ? line.number : 0), 0)
  const limit = goods.deal.purchaseLimit
  if (limit && bought + wanted > limit) throw new Refusal(refusals.overLimit(limit))
}

/** Undefined for a purchase alone. A line says how it is bought in `type` for a quote, in `groupType` for an order. */
export function requirePurchase(world: World, userId: number, goods: SampleGoods, row: Fields) {
  if ((row.type ?? row.groupType) === 'alone') {
    if (goods.deal.soldAlone) return undefined
    throw new Refusal(refusals.notSoldAlone)
  }
  requireWithinLimit(world, userId, goods, number(row.number))
  return number(row.groups_id) ? joining(world, userId, goods, number(row.groups_id)) : starting(goods, row.ladder_id)
}

function joining(world: World, userId: number, goods: SampleGoods, id: number): GroupPurchase {
  const team = teams(world).find((one) => one.id === id && one.goods === goods)
  if (!team || !isForming(team)) throw new Refusal(refusals.groupClosed)
  if (team.members.includes(userId)) throw new Refusal(refusals.alreadyMember)
  return { team, tier: team.tier }
}

function starting({ deal }: SampleGoods, ladderId: unknown): GroupPurchase {
  const tier = deal.tiers.find(({ id }) => id === number(ladderId))
  if (deal.tiers.length && !tier) throw new Refusal(refusals.tierRequired)
  return { tier }
}

/** The last seat forms the group, and its orders can be shipped. */
export function takeSeat(world: World, team: SampleTeam, userId: number): void {
  team.members.push(userId)
  if (isForming(team)) return
  for (const order of orders(world))
    if (order.phase === 'forming' && order.lines[0].group?.team === team)
      Object.assign(order, { phase: 'toShip', updatetime: nowInSeconds() })
}

/** After its payment. Whoever has lost the seat meanwhile starts a group of their own. */
export function seatOrder(world: World, { lines: [{ goods, sku, group }], userId }: SampleOrder): void {
  if (!group) return
  if (!group.team || !isForming(group.team) || group.team.members.includes(userId))
    group.team = startTeam(world, { goods, sku, tier: group.tier })
  takeSeat(world, group.team, userId)
}
