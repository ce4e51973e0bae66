// What the back-end says about the draw, and what follows from it.

import { firstText, isRecord, isSet, listOf, numberOf, recordOf, textOf } from '@/lib/fields'

export interface LotteryPrize {
  code: string
  /** The back-end's name, for a code that the page has no text for. */
  name: string
  /**
   * Stays undefined when the back-end sends no stock, so that firstPrizeAvailability does not take
   * silence for sold out.
   */
  stock?: number
}

export interface LotteryTask {
  type: string
  /** Chances from this task that are still there. */
  count: number
  drawn: boolean
  completed: boolean
}

export interface LotteryHistoryRecord extends LotteryPrize {
  sourceType: string
  /** Unix seconds */
  createtime: number
}

/**
 * Derived from the reader, so a field added to readStatus joins this type by itself.
 */
export type LotteryStatus = ReturnType<typeof readStatus>

export interface LotteryDrawResult extends LotteryPrize {
  /** Where the reels stop; nothing for a prize that is not on them. */
  index?: number
  status?: LotteryStatus
}

/**
 * Milliseconds, hence the division by 1000 in readStatus. The fixed offset makes it the same
 * instant in every device's time zone.
 */
const campaignStartsAt = Date.parse('2026-09-01T00:00:00+09:00')
const campaignEndsAt = Date.parse('2026-12-31T23:59:59+09:00')

/**
 * The order is the reel order and the length is the number of reels: readDrawResult uses a
 * position here as a stop.
 */
export const prizeCodes = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth', 'seventh']
/**
 * Raw rows in the back-end's shape, since they go through the same readers as real ones. They
 * carry no stock, so it stays unknown.
 */
const fallbackPrizes = prizeCodes.map((code) => ({ code }))
const fallbackTasks = ['login', 'post', 'comment', 'invite'].map((type) => ({ type }))

const isGiven = (value: unknown) => value !== undefined && value !== null
/**
 * Keeps "not said" apart from false, which the `??` fallbacks further down depend on.
 */
const givenFlag = (value: unknown) => (isGiven(value) ? isSet(value) : undefined)
const givenNumber = (value: unknown) => (isGiven(value) ? numberOf(value) : undefined)
/**
 * An empty list counts as missing and gets the fallback too.
 */
const filledOr = (list: unknown, fallback: unknown[]) => (listOf(list).length ? listOf(list) : fallback)

/**
 * Fractions are cut before the bounds apply: 2.9 within 1 to 5 gives 2. Where the bounds cross,
 * `most` wins.
 */
export const clamp = (value: number, least: number, most: number) => Math.min(most, Math.max(least, Math.trunc(value)))

function readPrize(data: unknown): LotteryPrize {
  const row = recordOf(data)
  return {
    code: firstText(row.code, row.prize_code),
    name: textOf(row.prize_name),
    stock: givenNumber(row.stock_remaining),
  }
}

function readTask(data: unknown): LotteryTask {
  const row = recordOf(data)
  return {
    type: textOf(row.type),
    count: numberOf(row.count),
    drawn: isSet(row.drawn),
    completed: isSet(row.completed),
  }
}

function readRecord(data: unknown): LotteryHistoryRecord {
  const row = recordOf(data)
  return { ...readPrize(row), sourceType: textOf(row.source_type), createtime: numberOf(row.createtime) }
}

/** Every field may be absent: an empty status is what the page starts with. */
export function readStatus(data: unknown) {
  const row = recordOf(data)
  const paging = recordOf(row.history_pagination)
  // At least one page, so the range for historyPage cannot cross: page 0 of 0 is read as page 1 of
  // 1.
  const pages = Math.max(1, numberOf(paging.total_pages))
  return {
    enabled: isSet(row.enabled),
    configuredEnabled: givenFlag(row.configured_enabled) ?? true,
    /** Unix seconds */
    startAt: numberOf(row.start_at) || numberOf(row.starts_at) || campaignStartsAt / 1000,
    endAt: numberOf(row.end_at) || numberOf(row.ends_at) || campaignEndsAt / 1000,
    started: givenFlag(row.started),
    ended: givenFlag(row.ended),
    chances: numberOf(row.available_total),
    prizes: filledOr(row.prizes, fallbackPrizes).map(readPrize),
    tasks: filledOr(row.tasks, fallbackTasks).map(readTask),
    history: listOf(row.history).map(readRecord),
    historyTotal: numberOf(paging.total),
    historyPage: clamp(numberOf(paging.page), 1, pages),
    historyPages: pages,
    firstPrizeSoldOut: givenFlag(row.first_prize_sold_out),
    firstStockRemaining: givenNumber(row.first_stock_remaining),
    inviteDays: Math.max(1, numberOf(row.invite_binding_window_days) || 30),
    preferredLanguage: textOf(row.preferred_language),
  }
}

/** The seven prizes on the reels. */
export const reelPrizesOf = (prizes: LotteryPrize[]): LotteryPrize[] =>
  prizes.length >= prizeCodes.length ? prizes.slice(0, prizeCodes.length) : fallbackPrizes.map(readPrize)

/** Nothing for an answer that names no prize. */
export function readDrawResult(data: unknown, onReels: LotteryPrize[]): LotteryDrawResult | undefined {
  const row = recordOf(data)
  const { code, name } = readPrize(row)
  // A listed prize without a code takes the standard one of its position, so an answer of "third"
  // can still find reel 2.
  const codes = onReels.map((prize, position) => prize.code || prizeCodes[position])
  const named = Number.parseFloat(String(row.prize_index))
  // A given index outranks the code and is forced onto the reels: 9 with seven prizes becomes 6.
  // Without one the code is looked up, which gives -1 for a prize not on them.
  const index = Number.isNaN(named) ? codes.indexOf(code) : clamp(named, 0, codes.length - 1)
  // Left out unless the answer carries a record, because readStatus would turn nothing into a full
  // status of defaults.
  const status = isRecord(row.status) ? readStatus(row.status) : undefined
  // A prize off the reels still counts if it has a name to show.
  if (index < 0) return name ? { code, name, status } : undefined
  // The reel's code is borrowed only if the answer has neither code nor name; a named prize
  // without a code keeps it blank.
  return { code: code || (name ? '' : codes[index]), name: name || onReels[index].name, index, status }
}

export type CampaignState = 'live' | 'ended' | 'upcoming' | 'paused'

/** `now` is in milliseconds. */
export function campaignStateOf(status: LotteryStatus, now: number): CampaignState {
  const seconds = Math.floor(now / 1000)
  // The order decides: enabled wins over any date or ended flag.
  if (status.enabled) return 'live'
  // The back-end's flag goes before the clock, which is asked only when the flag is absent. The
  // second of endAt itself still belongs to the campaign.
  if (status.ended ?? seconds > status.endAt) return 'ended'
  const started = status.started ?? seconds >= status.startAt
  // A campaign that has begun, or is configured off, but is not enabled counts as paused.
  return !started && status.configuredEnabled ? 'upcoming' : 'paused'
}

/**
 * An absent started or ended flag does not block a draw; the clock is not consulted here.
 */
export const mayDraw = ({ enabled, started, ended, chances }: LotteryStatus): boolean =>
  enabled && started !== false && !ended && chances > 0

/** `remaining` is missing while the back-end has named no stock. */
export function firstPrizeAvailability(status: LotteryStatus): { soldOut: boolean; remaining?: number } {
  const stock = status.prizes.find(({ code }) => code === 'first')?.stock
  // A given 0 is kept, as `??` passes over only a missing number; a negative one is raised to 0
  // below.
  const remaining = status.firstStockRemaining ?? stock
  return {
    soldOut: status.firstPrizeSoldOut ?? (stock !== undefined && stock <= 0),
    remaining: remaining && Math.max(0, remaining),
  }
}
