/*
 * Looks up a buying group by its number, answers whether a user may buy one more of a deal, and
 * adds shop buttons that fill or end a forming group. The buttons start from an order and reach
 * the group through its first line.
 */
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sampleUserId } from '../../data/account/users'
import { people } from '../../data/forum/people'
import { requireWithinLimit, takeSeat } from '../../data/groups/groupPurchases'
import { teamRow } from '../../data/groups/teamRows'
import { isForming, type SampleTeam, teams } from '../../data/groups/teams'
import { goodsOf } from '../../data/mall/goods'
import { missingGoods } from '../../data/mall/refusals'
import { goodsLang } from '../../data/mall/rows'
import { addShopButtons, type ShopButton } from '../../data/order/shopSide'
import { type Call, number, Refusal, routes, signedIn, text } from '../../routes'

/**
 * Reads only the first line of the order. If that line has no team, the press does nothing.
 */
const teamButton = (name: string, label: string, change: (team: SampleTeam, call: Call) => unknown): ShopButton => ({
  name,
  label,
  shows: ({ phase }) => phase === 'forming',
  run: (call, { lines: [{ group }] }) => group?.team && change(group.team, call),
})

/**
 * Takes the first sample buyer who is not yet a member, so repeated calls seat different people.
 * When all of them are in the team, the seat goes to user id 0.
 */
function seatSampleBuyer(team: SampleTeam, { world }: Call): void {
  const buyers = people.map(([username]) => sampleUserId(username))
  takeSeat(world, team, buyers.find((id) => !team.members.includes(id)) ?? 0)
}

addShopButtons(
  teamButton('joinGroup', 'A sample buyer joins the group', seatSampleBuyer),
  teamButton('fillGroup', 'Fill the group', (team, call) => {
    // The state is asked again before each seat, so the loop ends with the seat that completes the
    // team, and a team no longer forming gains nobody.
    while (isForming(team)) seatSampleBuyer(team, call)
  }),
  // With `seconds`, that long from now.
  teamButton('expireGroup', 'Let the group run out', (team, { body }) => {
    team.endsAt = nowInSeconds() + number(body.seconds)
  }),
)

export default routes({
  'GET /kobanest/groups/team/getGroupsDetails': (call) => {
    // An unknown number is answered with null, not with a refusal.
    const team = teams(call.world).find(({ groupNo }) => groupNo === text(call.body.id))
    return team ? teamRow(call.world, team, goodsLang(call)) : null
  },

  'GET /kobanest/groups/order/getOrderPurchaseLimit': signedIn(({ world, user, body }) => {
    const goods = goodsOf(world, 'groups', body.id)
    if (!goods) throw new Refusal(missingGoods)
    // Checks the limit for a quantity of 1. The route returns no data, so a refusal can only come
    // from this check or from the missing goods above.
    requireWithinLimit(world, user.id, goods, 1)
  }),
})
