// What a group deal has beyond a product, as the server writes it.

export interface WireLadderTier {
  id: number
  people_num: number
  /** The percentage of the group price that is paid. */
  discount: number
}

export interface WireGroupUser {
  nickname: string
  username: string
  avatar: string
}

export interface WireOpenGroup {
  id: number
  group_no: string
  /** The leader. */
  user_id: number
  user: WireGroupUser
  /** How many are still needed. */
  groups_num: number
  is_ladder: number
  ladder_id: number | null
  has_joined: boolean
}

export interface WireDealGroups {
  /** 2 when the group that was asked for is open, and stands in `choiceList`. */
  type: number
  /** The people in all open groups. */
  number: number
  list: WireOpenGroup[]
  choiceList: WireOpenGroup | ''
  ladder: WireLadderTier[]
}

export interface WireDealTerms {
  is_alone: number
  is_ladder: number
  purchase_limit: number
  /** The pieces bought in groups. */
  groups_num: number
  groups: WireDealGroups | null
}

/** What a quote's line has beyond a product's. */
export interface WireDealLine {
  /** "group", "ladder", or anything else for a purchase alone. */
  groupType: string
  ladder: WireLadderTier | null
  groups_id: number
}
