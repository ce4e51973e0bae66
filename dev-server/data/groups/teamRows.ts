// Group deals and their groups as responses have them.

import type { WireDealLine, WireDealTerms, WireGroupUser, WireOpenGroup } from '../../../src/areas/groups/deal/wire'
import type { WireGroupTeam } from '../../../src/areas/groups/team/wire'
import { type Call, text } from '../../routes'
import type { World } from '../../world'
import { userOf } from '../account/users'
import { translate } from '../common/dictionary'
import type { SampleGoods } from '../mall/goods'
import { skuTextOf } from '../mall/reviews'
import {
  type GroupPurchase,
  groupPriceOf,
  groupTypeOf,
  isForming,
  peopleOf,
  type SampleTeam,
  stateOfTeam,
  teams,
} from './teams'

function userRow(world: World, userId: number): WireGroupUser {
  const { nickname = '', username = '', avatar = '' } = userOf(world, userId) ?? {}
  return { nickname, username, avatar }
}

const openGroupRow = ({ world, user }: Call, team: SampleTeam): WireOpenGroup => ({
  id: team.id,
  group_no: team.groupNo,
  user_id: team.members[0],
  user: userRow(world, team.members[0]),
  groups_num: peopleOf(team) - team.members.length,
  is_ladder: Number(!!team.tier),
  ladder_id: team.tier?.id ?? null,
  has_joined: !!user && team.members.includes(user.id),
})

/** The call's `groups_id` is a group's id or its number. */
export function dealTermsRow(goods: SampleGoods, call: Call): WireDealTerms {
  const own = teams(call.world).filter((team) => team.goods === goods)
  const open = own.filter(isForming)
  const asked = open.find(({ id, groupNo }) => [String(id), groupNo].includes(text(call.body.groups_id)))
  const people = (some: SampleTeam[]) => some.flatMap(({ members }) => members).length
  return {
    is_alone: Number(goods.deal.soldAlone),
    is_ladder: Number(goods.deal.tiers.length > 0),
    purchase_limit: goods.deal.purchaseLimit,
    groups_num: people(own.filter((team) => stateOfTeam(team) !== 'fail')),
    groups: {
      type: asked ? 2 : 1,
      number: people(open),
      list: open.map((team) => openGroupRow(call, team)),
      choiceList: asked ? openGroupRow(call, asked) : '',
      ladder: goods.deal.tiers,
    },
  }
}

export const dealLineRow = (group?: GroupPurchase): WireDealLine => ({
  groupType: groupTypeOf(group),
  ladder: group?.tier ?? null,
  groups_id: group?.team?.id ?? 0,
})

export function teamRow(world: World, team: SampleTeam, lang: string): WireGroupTeam {
  const { goods, sku, tier, members } = team
  return {
    id: team.id,
    user_id: members[0],
    user: userRow(world, members[0]),
    people_num: peopleOf(team),
    group_type: tier ? 'ladder' : 'group',
    state: stateOfTeam(team),
    validitytime: team.endsAt,
    orderGoods: {
      goods_id: goods.id,
      title: translate(goods.title, lang),
      image: goods.images[0],
      group_price: groupPriceOf(sku, tier).toFixed(2),
      market_price: sku.marketPrice.toFixed(2),
      difference: skuTextOf(sku),
    },
    team: members.map((userId, i) => ({
      id: team.id * 100 + i,
      user_id: userId,
      nickname: userId ? '' : 'ご近所さん',
      avatar: '',
      user: userId ? userRow(world, userId) : null,
    })),
  }
}
