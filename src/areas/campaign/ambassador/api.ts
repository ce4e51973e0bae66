/*
 * Asks the server for the ranking of a month and for pages of invitees, and turns the loose
 * answers into typed values. Both requests go through one function, which adds the language and
 * reduces any failure it is told of to undefined. The readers run only on a success, so callers
 * have a single case to check. The exported types are inferred from the readers and change with
 * them.
 */
import { authQuery, callSite } from '@/areas/campaign/webPage/siteCall'
import { type Fields, firstText, isRecord, listOf, numberOf, recordOf, textOf } from '@/lib/fields'
import { language } from './language'
import { campaignMonthOf, normalizeCampaignMonth } from './months'

export type Ranking = ReturnType<typeof readRanking>
export type InviteePage = ReturnType<typeof readInviteePage>

/** The answer's data; nothing after any failure. */
async function ask(path: string, fields: Record<string, string>): Promise<Fields | undefined> {
  // The language is put first, so a field of the same name would override it.
  const query = authQuery(new URLSearchParams(location.search), { lang: language.code, ...fields })
  const { ok, body } = await callSite(path, query)
  // The code may be the number 1 or the text '1', and a missing one counts as 1. A success without
  // data still goes on to the readers.
  return ok && body && [1, '1'].includes((body.code ?? 1) as number) ? recordOf(body.data) : undefined
}

const rowsOf = (list: unknown) => listOf(list).map(recordOf)

const readStanding = (me: Fields) => ({
  inviteCode: textOf(me.invite_code),
  rank: numberOf(me.rank),
  inviteCount: numberOf(me.invite_count),
  gapToTopThree: numberOf(me.gap_to_top_three),
})

/**
 * The asked month is used when the answer names none. A row without a nickname shows its user id,
 * so 42 becomes UID42, and an id of 0 leaves the name empty.
 */
function readRanking(data: Fields, askedMonth: string) {
  const campaign = recordOf(data.campaign)
  return {
    month: normalizeCampaignMonth(campaign.month || askedMonth),
    previousMonth: campaignMonthOf(campaign.previous_month),
    nextMonth: campaignMonthOf(campaign.next_month),
    /** 0 for a month that is over. */
    secondsRemaining: campaign.is_current ? numberOf(campaign.seconds_remaining) : 0,
    prizes: rowsOf(data.prizes).map((row) => ({ rank: numberOf(row.rank), score: numberOf(row.score) })),
    entries: rowsOf(data.ranking).map((row) => ({
      rank: numberOf(row.rank),
      name: textOf(row.nickname) || (numberOf(row.user_id) > 0 ? `UID${textOf(row.user_id)}` : ''),
      avatar: textOf(row.avatar),
      inviteCount: numberOf(row.invite_count),
      rewardScore: numberOf(row.reward_score),
    })),
    /** Nothing for a guest. */
    me: isRecord(data.me) ? readStanding(data.me) : undefined,
  }
}

/**
 * Pages start at 1 whatever the answer says: a current page of 0 becomes 1, and 2.7 becomes 2. The
 * total is taken as it comes.
 */
function readInviteePage(data: Fields) {
  const paging = recordOf(data.pagination)
  return {
    items: rowsOf(data.items).map((row) => ({
      avatar: textOf(row.avatar),
      /** Only its first letter is shown. */
      label: firstText(row.nickname, row.email_masked, row.email),
      maskedEmail: textOf(row.email_masked),
      invitedAt: textOf(row.invited_at),
    })),
    page: Math.max(1, Math.floor(numberOf(paging.current_page))),
    lastPage: Math.max(1, numberOf(paging.last_page)),
    total: numberOf(paging.total),
  }
}

/**
 * The month serves twice, as the question and as the fallback for the answer.
 */
export async function fetchRanking(month: string): Promise<Ranking | undefined> {
  const data = await ask('/api/kobanest/promotion/monthlyAmbassador', { month })
  return data && readRanking(data, month)
}

export async function fetchInvitees(month: string, page: number): Promise<InviteePage | undefined> {
  const data = await ask('/api/kobanest/promotion/monthlyAmbassadorInvites', { month, page: String(page) })
  return data && readInviteePage(data)
}
