// The script of /static/pages/activity/daily-lucky-wheel.html. The status is asked for at the start and for another
// page of the history, and comes along with a draw; never by a timer.

import { buttonById, byId, createToast, fillMarkedTexts, setText, wireDialog } from '@/areas/campaign/webPage/elements'
import { authQuery } from '@/areas/campaign/webPage/siteCall'
import { fetchJson, hasAuth } from './api'
import { renderHistory, renderPrizes, renderTasks, showSign, updatePrizeAvailability } from './cards'
import {
  findText,
  formatTime,
  language,
  languageTag,
  type PageLang,
  pageLangOf,
  prizeName,
  recoverLang,
  type TextKey,
  t,
} from './language'
import { clearPhases, renderSlotReels, spinTo } from './reels'
import {
  type CampaignState,
  campaignStateOf,
  type LotteryDrawResult,
  type LotteryStatus,
  mayDraw,
  readDrawResult,
  readStatus,
  reelPrizesOf,
} from './status'

const WORDS: Record<CampaignState, { label: TextKey; sub: TextKey; hint: TextKey }> = {
  live: { label: 'spin', sub: 'buttonSub', hint: 'readyHint' },
  ended: { label: 'closed', sub: 'buttonSub', hint: 'endedHint' },
  upcoming: { label: 'upcoming', sub: 'buttonSub', hint: 'opensHint' },
  paused: { label: 'paused', sub: 'closedHint', hint: 'closedHint' },
}

const address = new URLSearchParams(location.search)
/**
 * The status stays undefined until the server has given one. The two flags lock the draw and the
 * history buttons while a request or the reels are under way.
 */
const state = { status: undefined as LotteryStatus | undefined, drawing: false, historyLoading: false }
const showToast = createToast(2600)
const resultDialog = wireDialog('result-modal')

function applyLanguage(code: PageLang): void {
  // The code must be set first, as the lines below read it. This refreshes the title and the
  // marked texts; rendered cards have to be drawn again by the caller.
  language.code = code
  document.documentElement.lang = languageTag()
  document.title = t('documentTitle')
  fillMarkedTexts(findText)
}

function hintOf(status: LotteryStatus, campaign: CampaignState): TextKey {
  // A missing login is named before missing chances, since a guest's chances are set to 0 anyway.
  if (campaign === 'live' && !hasAuth(address)) return 'loginRequired'
  return campaign === 'live' && status.chances <= 0 ? 'noChanceHint' : WORDS[campaign].hint
}

function updateControls(): void {
  const { status, drawing, historyLoading } = state
  if (!status) return
  // Worked out from the clock at each update. As no timer calls this, a page left open keeps its
  // state until the next update.
  const campaign = campaignStateOf(status, Date.now())
  setText('available-count', status.chances)
  setText('spin-label', t(WORDS[campaign].label))
  setText('spin-sub', t(WORDS[campaign].sub))
  setText('wheel-hint', t(hintOf(status, campaign), { date: formatTime(status.startAt) }))
  buttonById('spin-button').disabled = drawing || campaign !== 'live' || status.chances <= 0
  buttonById('history-prev').disabled = historyLoading || status.historyPage <= 1
  buttonById('history-next').disabled = historyLoading || status.historyPage >= status.historyPages
}

/** What a visitor without credentials sees too. */
function renderPublicPart(status: LotteryStatus): void {
  updatePrizeAvailability(status)
  renderSlotReels(status.prizes)
  renderPrizes(status.prizes)
}

function renderStatus(status: LotteryStatus): void {
  // The language is settled before anything is drawn, because the renderers look up their texts as
  // they run.
  const code = recoverLang(language.code, status.preferredLanguage)
  if (code !== language.code) applyLanguage(code)
  state.status = status
  renderPublicPart(status)
  renderTasks(status.tasks)
  renderHistory(status)
  updateControls()
}

async function loadPublicStatus(): Promise<void> {
  setText('wheel-hint', t('loginRequired'))
  showToast(t('loginRequired'))
  const answer = await fetchJson('/api/kobanest/lottery/publicStatus', new URLSearchParams({ lang: language.code }))
  if (!answer.ok) return
  // Zero chances keep the spin button disabled for a guest, even while the campaign is live.
  state.status = { ...readStatus(answer.data), chances: 0 }
  renderPublicPart(state.status)
  updateControls()
}

async function loadStatus(historyPage = 1): Promise<void> {
  state.historyLoading = true
  updateControls()
  const query = authQuery(address, { lang: language.code, history_page: String(historyPage) })
  const answer = await fetchJson('/api/kobanest/lottery/status', query)
  // Cleared before rendering, which updates the controls and would otherwise leave the history
  // buttons disabled.
  state.historyLoading = false
  if (answer.ok) return renderStatus(readStatus(answer.data))
  const message = answer.message || t('loadFailed')
  showToast(message)
  // With an earlier status the controls go back to it and the toast alone tells of the failure.
  // Without one the controls can't be updated, so the hint carries the message.
  if (state.status) updateControls()
  else setText('wheel-hint', message)
}

function showResult(result: LotteryDrawResult): void {
  const isFirst = result.code === 'first'
  showSign(byId('result-icon'), isFirst ? '🏆' : '🎉')
  setText('result-prize', prizeName(result))
  setText('result-message', t(isFirst ? 'physicalPrize' : 'prizeReceived'))
  resultDialog.showModal()
}

async function draw(): Promise<void> {
  const { status } = state
  if (state.drawing || !status || !mayDraw(status)) return
  // Set before the first wait, so a second click during the request or the spin returns above.
  state.drawing = true
  updateControls()
  const query = authQuery(address, { lang: language.code })
  const answer = await fetchJson('/api/kobanest/lottery/draw', query, new URLSearchParams({ source_type: 'auto' }))
  const result = answer.ok && readDrawResult(answer.data, reelPrizesOf(status.prizes))
  if (!result) {
    clearPhases()
    // Empty or false when the server gave no reason, or when its answer held no readable result.
    const reason = !answer.ok && answer.message
    // Only the history knows whether the draw took place.
    if (!reason) await loadStatus()
    state.drawing = false
    updateControls()
    const { history, historyTotal } = state.status ?? status
    // "status" is still the one from before the draw. If its total was 4 and the reloaded one is
    // 5, the draw did take place, and the first record of the history is shown as the prize.
    const won = !reason && historyTotal > status.historyTotal && history.at(0)
    return won ? showResult(won) : showToast(reason || t('drawFailed'))
  }
  // Runs once the reels have stopped, so the new chances and history don't give the prize away
  // early. The flag is cleared first because rendering updates the controls.
  const done = () => {
    state.drawing = false
    renderStatus(result.status ?? state.status ?? status)
    showResult(result)
  }
  // A prize without a place on the reels is shown at once, without a spin.
  if (result.index === undefined) done()
  else spinTo(result.index, done)
}

/**
 * The disabled buttons keep the page number in range; nothing is checked here.
 */
const turnHistory = (step: number) => void loadStatus((state.status?.historyPage ?? 1) + step)

applyLanguage(pageLangOf(address.get('lang') || navigator.language || 'jp'))
buttonById('spin-button').addEventListener('click', () => void draw())
buttonById('history-prev').addEventListener('click', () => turnHistory(-1))
buttonById('history-next').addEventListener('click', () => turnHistory(1))
/**
 * Fills the cards before any answer arrives. It isn't stored in the state, so no draw can start
 * from it.
 */
const fallback = readStatus({})
renderPublicPart(fallback)
renderTasks(fallback.tasks)
void (hasAuth(address) ? loadStatus() : loadPublicStatus())
