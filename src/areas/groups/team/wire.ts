import type { WireGroupUser } from '@/areas/groups/deal/wire'

export interface WireTeamMember {
  id: number
  /** 0 for a member without an account, who has a name and a picture in place of `user`. */
  user_id: number
  nickname: string
  avatar: string
  user: WireGroupUser | null
}

export interface WireGroupTeam {
  id: number
  /** The leader. */
  user_id: number
  user: WireGroupUser
  people_num: number
  group_type: 'group' | 'ladder'
  state: 'start' | 'success' | 'auto' | 'fail'
  /** Seconds */
  validitytime: number
  orderGoods: {
    goods_id: number
    title: string
    image: string
    group_price: string
    market_price: string
    difference: string
  }
  team: WireTeamMember[]
}
