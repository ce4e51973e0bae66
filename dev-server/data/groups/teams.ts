// The groups of the group deals. A group's state follows from its members and the time, so nothing is kept in step.

import type { WireLadderTier } from '../../../src/areas/groups/deal/wire'
import type { WireGroupTeam } from '../../../src/areas/groups/team/wire'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sample, type World } from '../../world'
import { sampleUserId } from '../account/users'
import { HOUR } from '../common/times'
import { goodsOf, type SampleGoods, type SampleSku } from '../mall/goods'

export interface SampleTeam {
  id: number
  groupNo: string
  goods: SampleGoods
  /** The leader's. */
  sku: SampleSku
  tier?: WireLadderTier
  /** User ids, the leader's first. 0 is a seat that the shop has filled. */
  members: number[]
  /** Seconds */
  endsAt: number
}

/** How a line is bought together with others. A new group exists only once its first order is paid. */
export interface GroupPurchase {
  tier?: WireLadderTier
  team?: SampleTeam
}

export const groupTypeOf = (group?: GroupPurchase) => (group ? (group.tier ? 'ladder' : 'group') : 'alone')

/** Those that Linh is in are named after her orders. */
// biome-ignore format: one group a line
const rows: [groupNo: string, dealId: number, members: string[], hoursLeft: number, tier?: number][] = [
  ['T70801', 31, ['hoa'], 5],
  ['T70802', 31, ['lan', 'minh'], 77],
  ['T70803', 48, ['rajesh', 'anjali'], 19, 2],
  ['T70804', 49, ['emma'], 11],
  ['T70805', 32, ['chen', 'jisoo', ''], -30],
  ['T70806', 32, ['david'], -8],
  ['T30004', 33, ['linh'], 20],
  ['T40001', 32, ['linh', 'thuthuy', 'duc'], -6],
  ['T40004', 32, ['maria', 'linh', 'sora'], -72],
  ['T40006', 33, ['bikash', 'kabita', 'linh'], -108],
]

export const teams = sample((world) =>
  rows.flatMap(([groupNo, dealId, names, hoursLeft, tier = -1], i): SampleTeam[] => {
    const goods = goodsOf(world, 'groups', dealId)
    if (!goods) return []
    const members = names.map((name) => sampleUserId(name))
    const endsAt = nowInSeconds() + hoursLeft * HOUR
    return [{ id: 801 + i, groupNo, goods, sku: goods.skus[0], tier: goods.deal.tiers[tier], members, endsAt }]
  }),
)

export const peopleOf = ({ tier, goods }: SampleTeam): number => tier?.people_num ?? goods.deal.people

export function stateOfTeam(team: SampleTeam): WireGroupTeam['state'] {
  if (team.members.length >= peopleOf(team)) return team.members.includes(0) ? 'auto' : 'success'
  return team.endsAt > nowInSeconds() ? 'start' : 'fail'
}

export const isForming = (team: SampleTeam): boolean => stateOfTeam(team) === 'start'

/** A tier's price is rounded before it is multiplied. */
export const groupPriceOf = ({ price }: SampleSku, tier?: WireLadderTier): number =>
  Math.round((price * (tier?.discount || 100)) / 100)

export function startTeam(world: World, plan: Pick<SampleTeam, 'goods' | 'sku' | 'tier'>): SampleTeam {
  const id = 801 + teams(world).length
  const team = { ...plan, id, groupNo: `T${70_000 + id}`, members: [], endsAt: nowInSeconds() + 24 * HOUR }
  teams(world).push(team)
  return team
}
