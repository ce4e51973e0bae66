// The three reels. The back-end has decided before they move: they only show the prize, by timers alone.

import { byId, element } from '@/areas/campaign/webPage/elements'
import { prizeName, t } from './language'
import { clamp, type LotteryPrize, prizeCodes, reelPrizesOf } from './status'

/** Milliseconds. */
const TIMINGS = {
  normal: { ignition: 260, durations: [1820, 2360, 3060], delays: [0, 110, 250], pause: 380, win: 1050 },
  reduced: { ignition: 0, durations: [50, 65, 80], delays: [0, 0, 0], pause: 20, win: 30 },
}
/**
 * Each reel stops one copy further along than the one before. The phase named here is set on the
 * whole machine when that reel comes to rest.
 */
const REELS = [
  { stopCopy: 7, easing: '0.08, 0.7, 0.12, 1', phaseAfter: 'is-braking' },
  { stopCopy: 8, easing: '0.07, 0.66, 0.13, 1', phaseAfter: 'is-anticipating' },
  { stopCopy: 9, easing: '0.06, 0.62, 0.12, 1', phaseAfter: 'is-confirming' },
]
const PHASES = ['is-arming', 'is-running', 'is-win', ...REELS.map(({ phaseAfter }) => phaseAfter)]
/**
 * The number of symbols is also the length of one copy in the offset sums, so each copy must hold
 * as many prizes.
 */
const SYMBOLS = ['18', '10K', '1K', '500', '300', '100', '10']
/**
 * Copies count from 0, so the furthest stop, copy 9, still has one copy after it, and the resting
 * copy has two before it.
 */
const COPIES = 11
const RESTING_COPY = 2

/**
 * Kept between spins, so that the next one starts from the prize on show.
 */
let currentPrizeIndex = SYMBOLS.length - 1

/** The strip's offset in px that centres an item: cells are 72 px tall, in a window of 172. */
const reelPosition = (item: number): number => 50 - 72 * item

const prizeSymbol = ({ code }: LotteryPrize, position: number): string =>
  code === 'first' ? SYMBOLS[0] : (SYMBOLS[position] ?? '✦')

/**
 * Copy 2 with index 6 is item 20, which gives 50 - 72 * 20 = -1390 px.
 */
const offsetOf = (copy: number, index: number) => `${reelPosition(copy * SYMBOLS.length + index)}px`
const machine = () => byId('slot-machine')
const strips = () => [...machine().querySelectorAll<HTMLElement>('.strip')]

function park(strip: HTMLElement, offset: string): void {
  strip.classList.remove('is-spinning')
  strip.style.setProperty('--offset', offset)
}

function setPhase(...marks: string[]): void {
  // Phases that aren't named are taken away, so a call without any clears them all.
  for (const phase of PHASES) machine().classList.toggle(phase, marks.includes(phase))
}

function symbolOf(prize: LotteryPrize, position: number): HTMLElement {
  const isFirst = (prize.code || prizeCodes[position]) === 'first'
  return element(
    'div',
    isFirst ? 'symbol is-first' : 'symbol',
    element('b', '', prizeSymbol(prize, position), isFirst ? element('small', '', 'Pro') : ''),
    element('span', 'symbol-rank', t('rank', { rank: position + 1 })),
    element('span', 'symbol-name', prizeName(prize)),
  )
}

export function renderSlotReels(prizes: LotteryPrize[]): void {
  const resting = element('div', '', ...reelPrizesOf(prizes).map(symbolOf))
  // The strip repeats the prizes for the motion alone; just the resting copy is left for screen
  // readers.
  const unread = resting.cloneNode(true) as HTMLElement
  unread.setAttribute('aria-hidden', 'true')
  for (const strip of strips()) {
    // Mostly they are the same symbols; laying them out anew would make the win's first frame late.
    if (!strip.children[RESTING_COPY]?.isEqualNode(resting))
      strip.replaceChildren(
        ...Array.from({ length: COPIES }, (_, copy) => (copy === RESTING_COPY ? resting : unread).cloneNode(true)),
      )
    // Moves a strip from its stopping copy back to the same prize in the resting copy, which
    // leaves room for the next spin.
    park(strip, offsetOf(RESTING_COPY, currentPrizeIndex))
  }
}

export function clearPhases(): void {
  setPhase()
  machine().setAttribute('aria-busy', 'false')
}

/**
 * Running timers are never cancelled, so a caller must wait for "done" before it starts another
 * spin.
 */
export function spinTo(index: number, done: () => void): void {
  const reduced = matchMedia('(prefers-reduced-motion: reduce)').matches
  const { ignition, durations, delays, pause, win } = TIMINGS[reduced ? 'reduced' : 'normal']
  // In normal motion the stops fall at 260 + 0 + 1820 = 2080, 260 + 110 + 2360 = 2730 and 260 +
  // 250 + 3060 = 3570 ms.
  const stopTimes = durations.map((duration, r) => ignition + delays[r] + duration)
  const prize = clamp(index, 0, SYMBOLS.length - 1)
  // Must be read before the index below is replaced, or the reels would start from the new prize.
  const from = offsetOf(RESTING_COPY, currentPrizeIndex)
  currentPrizeIndex = prize

  setPhase('is-arming')
  machine().setAttribute('aria-busy', 'true')
  setTimeout(() => setPhase('is-running'), ignition)

  for (const [r, strip] of strips().entries()) {
    const { stopCopy, easing, phaseAfter } = REELS[r]
    const stop = offsetOf(stopCopy, prize)
    const motion = { from, stop, duration: `${durations[r]}ms`, easing: `cubic-bezier(${easing})` }
    // The motion is handed to the style sheet as custom properties, before the class that starts
    // the spin is added.
    for (const [name, value] of Object.entries(motion)) strip.style.setProperty(`--${name}`, value)
    park(strip, from)
    strip.parentElement?.classList.remove('is-settled')
    setTimeout(() => strip.classList.add('is-spinning'), ignition + delays[r])
    setTimeout(() => {
      park(strip, stop)
      strip.parentElement?.classList.add('is-settled')
      setPhase('is-running', phaseAfter)
    }, stopTimes[r])
  }

  setTimeout(
    () => {
      // This also ends the busy state, which setting a phase alone doesn't do.
      clearPhases()
      setPhase('is-win')
      done()
      // Takes away the win mark alone, 1050 ms after the result in normal motion, and leaves
      // whatever "done" has drawn.
      setTimeout(() => machine().classList.remove('is-win'), win)
    },
    Math.max(...stopTimes) + pause,
  )
}
