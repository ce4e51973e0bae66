// One group of a deal: who is in it, and how far it has come.

import { type GroupUser, readGroupUser } from '@/areas/groups/deal/groupDeal'
import { cleanProductDisplayText } from '@/areas/mall/productTexts'
import { type Id, idOf, isRecord, listOf, numberOf, textOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import type { WireGroupTeam, WireTeamMember } from './wire'

export interface GroupTeamMember extends GroupUser {
  isLeader: boolean
}

export interface GroupTeamDetail {
  /** Not the number that the group is asked for by. */
  id: Id
  leaderId: Id
  leader: GroupUser
  peopleNum: number
  isLadder: boolean
  /** "start" while it forms, "success" or "auto" once it has, "fail" when its time has run out. */
  state: string
  /** Seconds */
  endTime: number
  goods: { goodsId: Id; title: string; image: string; groupPrice: number; marketPrice: number; difference: string }
  members: GroupTeamMember[]
  openSeats: number
}

function readMember(item: unknown, leaderId: Id): GroupTeamMember {
  const row = wireOf<WireTeamMember>(item)
  const userId = idOf(row.user_id)
  return { ...readGroupUser(userId ? row.user : row), isLeader: !!userId && userId === leaderId }
}

/** Null for a response without the goods. */
export function readGroupTeam(item: unknown): GroupTeamDetail | null {
  const row = wireOf<WireGroupTeam>(item)
  if (!isRecord(row.orderGoods)) return null
  const goods = wireOf<WireGroupTeam['orderGoods']>(row.orderGoods)
  const leaderId = idOf(row.user_id)
  const members = listOf(row.team).map((member) => readMember(member, leaderId))
  const peopleNum = Math.floor(numberOf(row.people_num))
  return {
    id: idOf(row.id),
    leaderId,
    leader: readGroupUser(row.user),
    peopleNum,
    isLadder: row.group_type !== 'group',
    state: textOf(row.state),
    endTime: numberOf(row.validitytime),
    goods: {
      goodsId: idOf(goods.goods_id),
      title: cleanProductDisplayText(goods.title),
      image: textOf(goods.image),
      groupPrice: numberOf(goods.group_price),
      marketPrice: numberOf(goods.market_price),
      difference: textOf(goods.difference),
    },
    members,
    openSeats: Math.max(0, peopleNum - members.length),
  }
}
