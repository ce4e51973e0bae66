// Surveys, activities and polls as the server writes them. Times are Unix seconds, 0 when not set; flags are 0 and 1.

import type { Aliases } from '@/lib/wire'

/** What the author has set on the compose page. A limit of 0 is none. */
export interface WireEngagementSettings {
  limit_count: number
  event_start_at: number
  event_end_at: number
  signup_start_at: number
  signup_end_at: number
  waitlist_enabled: number
  waitlist_limit: number
  response_editable: number
  response_anonymous: number
  /** "owner", "after_submit", "after_close" or "public" */
  result_visibility: string
  response_limit: number
  confirmation_message: string
  checkin_enabled: number
  reminder_before_minutes: number
  poll_multiple: number
  poll_max_choices: number
  poll_revote: number
  poll_show_voters: number
}

export interface WireQuestion extends Aliases<'translatedTitle' | 'translated_title'> {
  id: number
  sort: number
  title: string
  description: string
  question_type: string
  options: string[]
  is_required: number
  /** The reader's own. */
  answer?: string | string[]
}

export interface WirePollOption {
  id: number
  label: string
  /** Only with `results_available`. */
  vote_count?: number
}

/** These fields stand on the post itself. */
export interface WireEngagement extends WireEngagementSettings {
  questions: WireQuestion[]
  poll_options: WirePollOption[]
  is_full: number
  join_count: number
  waitlist_count: number
  response_count: number
  results_available: number
  has_response: number
  selected_option_ids: number[]
  registration: { status: string; waitlist_position: number } | null
}
