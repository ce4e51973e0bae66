// The signed-in user as the server writes them. The user store keeps what it knows under the same names.

import type { Aliases } from '@/lib/wire'

export interface WireCredentials {
  token: string
  /** Seconds */
  expires_in: number
  /** Unix seconds; 0 when unknown */
  expiretime: number
  account_refresh_token: string
  account_refresh_expires_at: number
}

export interface WireUser extends WireCredentials {
  id: number
  username: string
  nickname: string
  mobile: string
  email: string
  avatar: string
  level: number
  gender: number
  birthday: string
  bio: string
  region: string
  province_id: number
  city_id: number
  score: number
  invite_code: string
  successions: string
  maxsuccessions: string
  prevtime: string
  logintime: string
  loginip: string
  jointime: string
  /** 1 normal, 2 moderator, 3 super administrator */
  group_id: number
  is_verified: number
  is_certified_dealer: number
  dealer_name: string
  dealer_guarantee_summary: string
  admin_role: string
  managed_categories: unknown[]
  moderator_categories: unknown[]
  has_moderator_scope: boolean
}

export type WireUserAliases = Aliases<'provinceId' | 'cityId' | 'region_text' | 'userinfo' | 'raw'>

/** What a sign-in brings. Some credentials stand beside the user. */
export interface WireSignIn extends Partial<WireCredentials>, Aliases<'access_token' | 'accessToken'> {
  userinfo: Partial<WireUser>
  /** What the account still lacks, such as "email". */
  need_complete?: string[]
  is_new_registration?: boolean
  statistics?: object
}

/** The response to a refresh session that was issued or exchanged. */
export interface WireSession extends Partial<WireCredentials>, Aliases<'reason'> {
  user_id: number
  account_refresh_token: string
  account_refresh_expires_in: number
  account_refresh_expires_at: number
}
