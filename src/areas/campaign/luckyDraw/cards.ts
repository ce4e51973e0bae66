// The cards below the machine.

import { byId, element, setText } from '@/areas/campaign/webPage/elements'
import { formatTime, prizeName, sourceLabel, type TextKey, t } from './language'
import { firstPrizeAvailability, type LotteryPrize, type LotteryStatus, type LotteryTask } from './status'

const taskIcons = new Map(Object.entries({ login: '✓', post: '✎', comment: '💬', invite: '＋', bonus: '✦' }))

/**
 * Shown in this order. "ruleProbability" is looked up by its key when the featured prize has run
 * out, so renaming it here means changing that comparison too.
 */
const RULES: TextKey[] = [
  'ruleStart',
  'ruleEligibility',
  'rule1',
  'rule2',
  'ruleInviteDefinition',
  'ruleChanceExpiry',
  'rule3',
  'ruleProbability',
  'ruleStock',
  'ruleDeliveryEstimate',
  'ruleClaim',
  'ruleDeliveryAddress',
  'ruleDigitalPrize',
  'ruleTransfer',
  'rulePrivacy',
  'rule4',
  'ruleForceMajeure',
  'ruleLiability',
  'ruleChanges',
  'ruleApple',
  'ruleLaw',
]

const rowMain = (title: string, note = '') => element('span', 'row-main', title, note && element('small', 'note', note))

/** The style sheet has pictures for some. */
export function showSign(icon: HTMLElement, sign: string): void {
  // The sign is written twice: as the visible text, and as a data attribute for the style sheet to
  // select on.
  icon.textContent = sign
  icon.dataset.sign = sign
}

/** The featured prize, and the rules: they name the odds, which depend on its stock. */
export function updatePrizeAvailability(status: LotteryStatus): void {
  const { soldOut, remaining } = firstPrizeAvailability(status)
  const stock = soldOut ? 'firstPrizeEnded' : 'firstPrizeAvailable'
  byId('featured').classList.toggle('is-ended', soldOut)
  // An unknown stock shows the loading text, even if the prize is marked as sold out. A known one
  // picks between the two stock texts and passes the number on as the count.
  setText('featured-stock', t(remaining === undefined ? 'loading' : stock, { count: remaining }))
  // Each rule gets the invite days, whether or not its text uses them.
  const rules = RULES.map((key) => (soldOut && key === 'ruleProbability' ? 'ruleProbabilityEnded' : key))
  byId('rule-list').replaceChildren(...rules.map((key) => element('li', '', t(key, { days: status.inviteDays }))))
}

function taskRow({ type, count, drawn, completed }: LotteryTask): HTMLElement {
  // Chances that are left come first: a task with count 2 reads as available even if it is also
  // drawn. With count 0, "used" wins over "completed".
  const spent = drawn ? 'used' : completed ? 'completed' : 'notCompleted'
  const state = t(count > 0 ? 'available' : spent, { count })
  const icon = element('span', 'task-icon')
  showSign(icon, taskIcons.get(type) ?? '✓')
  icon.setAttribute('aria-hidden', 'true')
  const badge = element('b', count > 0 ? 'task-count is-on' : 'task-count', String(count))
  // The badge shows a bare number, so it is announced as an image whose label is the full state
  // text.
  badge.setAttribute('role', 'img')
  badge.setAttribute('aria-label', state)
  return element('li', 'row', icon, rowMain(sourceLabel(type), state), badge)
}

export const renderTasks = (tasks: LotteryTask[]): void => byId('task-list').replaceChildren(...tasks.map(taskRow))

function prizeRow(prize: LotteryPrize, position: number): HTMLElement {
  // The stock matters for the first prize alone, and an undefined stock counts as in stock.
  const out = prize.code === 'first' && prize.stock !== undefined && prize.stock <= 0
  return element(
    'li',
    'row',
    element('b', 'prize-rank', t('rank', { rank: position + 1 })),
    rowMain(prizeName(prize)),
    element('span', out ? 'k-tag' : 'k-tag k-tag--ok', t(out ? 'outOfStock' : 'inStock')),
  )
}

export const renderPrizes = (prizes: LotteryPrize[]): void =>
  byId('prize-list').replaceChildren(...prizes.map(prizeRow))

export function renderHistory({ history, historyTotal, historyPage, historyPages }: LotteryStatus): void {
  // Records won with an invite chance carry no source note; others name theirs.
  const rows = history.map((record) =>
    element(
      'li',
      'row',
      rowMain(prizeName(record), record.sourceType === 'invite' ? '' : sourceLabel(record.sourceType)),
      element('time', 'note', formatTime(record.createtime)),
    ),
  )
  byId('history-list').replaceChildren(...rows)
  // An empty page keeps its card while the total is above zero, so that the reader can still turn
  // back.
  byId('history-card').hidden = !history.length && historyTotal <= 0
  byId('history-pagination').hidden = historyPages === 1
  setText('history-page', t('historyPage', { page: historyPage, pages: historyPages }))
}
