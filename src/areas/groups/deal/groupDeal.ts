// A group deal is a product with terms of its own: its open groups, its tiers, and whether it is sold alone.

import type { GoodsDetail } from '@/areas/mall/goods/goodsDetail'
import { flagOf, type Id, idOf, isRecord, listOf, numberOf, textOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { canPurchaseGroupProductAlone, normalizeGroupPurchaseFlag } from './purchaseMode'
import type { WireDealGroups, WireDealTerms, WireGroupUser, WireLadderTier, WireOpenGroup } from './wire'

export interface LadderTier {
  id: Id
  peopleNum: number
  /** The percentage of the group price that is paid. */
  discount: number
}

export interface GroupUser {
  /** Empty where the server names none. */
  name: string
  avatar: string
}

export interface OpenGroup {
  id: Id
  groupNo: Id
  leaderId: Id
  leader?: GroupUser
  /** The seats that are still open. */
  needed: number
  isLadder: boolean
  ladderId: Id
  hasJoined: boolean
}

export interface GroupDealGroups {
  /** The people in all open groups. */
  number: number
  list: OpenGroup[]
  /** The group that the request named, where the server describes it. */
  choice?: OpenGroup
  /** That group can still be joined. */
  choiceIsOpen: boolean
  ladder: LadderTier[]
}

export interface DealTerms {
  canBuyAlone: boolean
  isLadder: boolean
  /** The server has to be asked whether the user may buy more. */
  hasPurchaseLimit: boolean
  /** The pieces bought in groups. */
  groupedCount: number
  groups?: GroupDealGroups
}

export type GroupDealGoods = GoodsDetail & DealTerms

export function readLadderTier(item: unknown): LadderTier {
  const row = wireOf<WireLadderTier>(item)
  return { id: idOf(row.id), peopleNum: numberOf(row.people_num), discount: numberOf(row.discount) }
}

export function readGroupUser(item: unknown): GroupUser {
  const { nickname, avatar } = wireOf<WireGroupUser>(item)
  return { name: textOf(nickname), avatar: textOf(avatar) }
}

function readOpenGroup(item: unknown): OpenGroup {
  const row = wireOf<WireOpenGroup>(item)
  return {
    id: idOf(row.id),
    groupNo: idOf(row.group_no),
    leaderId: idOf(row.user_id),
    leader: isRecord(row.user) ? readGroupUser(row.user) : undefined,
    needed: Math.max(0, numberOf(row.groups_num)),
    isLadder: !!normalizeGroupPurchaseFlag(row.is_ladder),
    ladderId: idOf(row.ladder_id),
    hasJoined: flagOf(row.has_joined),
  }
}

export function readDealGroups(item: unknown): GroupDealGroups {
  const row = wireOf<WireDealGroups>(item)
  return {
    number: numberOf(row.number),
    list: listOf(row.list).filter(isRecord).map(readOpenGroup),
    choice: isRecord(row.choiceList) ? readOpenGroup(row.choiceList) : undefined,
    choiceIsOpen: numberOf(row.type) === 2,
    ladder: listOf(row.ladder).filter(isRecord).map(readLadderTier),
  }
}

export function readDealTerms(item: unknown): DealTerms {
  const { is_alone, is_ladder, purchase_limit = 0, groups_num, groups } = wireOf<WireDealTerms>(item)
  return {
    canBuyAlone: canPurchaseGroupProductAlone(is_alone),
    isLadder: !!normalizeGroupPurchaseFlag(is_ladder),
    hasPurchaseLimit: purchase_limit !== 0,
    groupedCount: numberOf(groups_num),
    groups: isRecord(groups) ? readDealGroups(groups) : undefined,
  }
}
