// The script of /static/pages/activity/monthly-ambassador.html.

import { buttonById, byId, createToast, fillMarkedTexts, setText, wireDialog } from '@/areas/campaign/webPage/elements'
import { writeClipboard } from '@/platform/clipboard'
import { fetchRanking, type Ranking } from './api'
import { createInviteeDialog } from './inviteeDialog'
import { countdownText, formatNumber, language, languageTag, monthLabel, pageLangOf, type TextKey, t } from './language'
import { CAMPAIGN_START_AT, CAMPAIGN_START_MONTH, currentJapanMonth, normalizeCampaignMonth } from './months'
import { rankingRow } from './rows'

const address = new URLSearchParams(location.search)
const showToast = createToast(2200)
const invitees = createInviteeDialog()
/** What the page shows; another month is selected only once its answer is here. */
let shown: Ranking | undefined
/**
 * Counts the loads. An answer is dropped when a later load has begun, so that quick taps can't end
 * on the wrong month.
 */
let latestRequest = 0
let countdownTimer: number | undefined

/** Counts by the clock, because a page in the background gets its timers late. */
function renderCountdown(seconds: number): void {
  // Each render starts a new countdown; the old one would go on writing to the same element.
  clearInterval(countdownTimer)
  const start = Date.now()
  const draw = () => {
    // Rounded to whole minutes, so that a tick slightly early or late still takes off one: with
    // 3,700 seconds left, a tick after 61.2 seconds gives 3,640. A tick ten minutes late takes off
    // 600 at once.
    const remaining = seconds - 60 * Math.round((Date.now() - start) / 60_000)
    setText('countdown', countdownText(remaining))
    if (remaining <= 0) clearInterval(countdownTimer)
  }
  // Set before the first draw, because that draw stops the timer when no time is left, as for a
  // month that is over.
  countdownTimer = window.setInterval(draw, 60_000)
  draw()
}

/**
 * Without a standing the user is a guest: the hint takes its place, and the invitees can't be
 * opened. A rank of 0 reads as unranked, and a gap of 0 as TOP 3.
 */
function renderStanding(me: Ranking['me']): void {
  byId('me').hidden = !me
  byId('guest-hint').hidden = !!me
  buttonById('invitees-open').disabled = !me
  if (!me) return
  buttonById('copy-link').disabled = !me.inviteCode
  setText('my-rank', me.rank > 0 ? `${t('rankPrefix')}${me.rank}${t('rankSuffix')}` : t('unranked'))
  setText('my-count', formatNumber(me.inviteCount))
  setText('my-gap', me.gapToTopThree ? formatNumber(me.gapToTopThree) : 'TOP 3')
}

function render(ranking: Ranking): void {
  shown = ranking
  // It may have been opened for the month before, while this one was on its way.
  invitees.close()
  setText('month-label', monthLabel(ranking.month))
  // The neighbouring months come from the answer, not from the calendar.
  buttonById('month-prev').disabled = !ranking.previousMonth
  buttonById('month-next').disabled = !ranking.nextMonth
  renderCountdown(ranking.secondsRemaining)
  // A prize whose rank has no element on the page is skipped.
  for (const { rank, score } of ranking.prizes) if (byId(`prize-${rank}`)) setText(`prize-${rank}`, formatNumber(score))
  byId('ranking').replaceChildren(...ranking.entries.map(rankingRow))
  byId('ranking-loading').hidden = true
  byId('ranking-empty').hidden = ranking.entries.length > 0
  renderStanding(ranking.me)
}

/**
 * The month buttons pass undefined until a first answer is shown, which becomes '' and asks for
 * nothing. After a failure the former ranking stays, and the buttons still count from its month.
 */
async function load(month = ''): Promise<void> {
  if (!month) return
  const request = ++latestRequest
  setText('ranking-loading', t('loading'))
  byId('ranking-loading').hidden = false
  byId('ranking-empty').hidden = true
  const ranking = await fetchRanking(month)
  if (request !== latestRequest) return
  if (ranking) return render(ranking)
  setText('ranking-loading', t('loadFailed'))
  // The month buttons stand a screen above that line.
  if (shown) showToast(t('loadFailed'))
}

async function copySignUpLink(): Promise<void> {
  const code = encodeURIComponent(shown?.me?.inviteCode ?? '')
  const link = `https://${import.meta.env.VITE_MAIN_HOST}/#/pages/user/auth/auth?invite_code=${code}`
  showToast(t((await writeClipboard(link)) ? 'copied' : 'copyFailed'))
}

// Comes before all the texts below, since they read the language at the time of the call. The
// address goes before the browser's own language.
language.code = pageLangOf(address.get('lang') || navigator.language || 'jp')
document.documentElement.lang = languageTag()
fillMarkedTexts((key) => t(key as TextKey) || undefined)

const firstMonth = normalizeCampaignMonth(address.get('month') || currentJapanMonth(Date.now()))
setText('month-label', monthLabel(firstMonth))
// A guess until the answer sets the button. Months written as YYYY-MM compare as text in the order
// of time.
buttonById('month-prev').disabled = firstMonth <= CAMPAIGN_START_MONTH

buttonById('month-prev').addEventListener('click', () => void load(shown?.previousMonth))
buttonById('month-next').addEventListener('click', () => void load(shown?.nextMonth))
// The first month stands in while no ranking is shown.
buttonById('invitees-open').addEventListener('click', () => invitees.open(shown?.month ?? firstMonth))
buttonById('copy-link').addEventListener('click', () => void copySignUpLink())

if (Date.now() < CAMPAIGN_START_AT) wireDialog('not-started').showModal()
void load(firstMonth)
