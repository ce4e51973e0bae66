/*
 * Runs the lottery: its public state, a user's chances and history, and the draw itself. The state
 * lives in the world's lottery object, and the chances and history in each player's record. A draw
 * spends one chance, picks a prize, credits its points and records it, then answers with a fresh
 * status. The development route changes the shared state that the others read.
 */
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import type { SampleUser } from '../../data/account/users'
import { completeTask, lottery, PRIZES, pickPrize, playerOf } from '../../data/campaign/lottery'
import { webUserOf } from '../../data/campaign/webCredentials'
import { DAY, HOUR } from '../../data/common/times'
import { changeScore } from '../../data/user/points'
import { page, Refusal, routes, text, unsigned } from '../../routes'
import type { World } from '../../world'

/**
 * "live" has no entry, so a lookup that finds nothing means the draw is open.
 */
const CLOSED: Record<string, string> = { upcoming: '活动尚未开启', paused: '活动暂未开放', ended: '活动已结束' }

/** The window lies around today, so that the draw runs on any date. */
function publicStatus(world: World) {
  const { state, firstPrizeStock } = lottery(world)
  // Whole UTC days less nine hours fall on a midnight in Japan. The end is set one second before
  // such a midnight, so the window closes with the last second of a day.
  const midnightInJapan = Math.floor(nowInSeconds() / DAY) * DAY - 9 * HOUR
  return {
    enabled: state === 'live',
    configured_enabled: state !== 'paused',
    started: state !== 'upcoming',
    ended: state === 'ended',
    start_at: midnightInJapan + (state === 'upcoming' ? 3 : -30) * DAY,
    end_at: midnightInJapan + (state === 'ended' ? -1 : 30) * DAY - 1,
    prizes: PRIZES.map(({ code, prize_name }, i) => ({
      code,
      prize_name,
      stock_remaining: i ? null : firstPrizeStock,
    })),
    first_prize_sold_out: !firstPrizeStock,
    first_stock_remaining: firstPrizeStock,
    invite_binding_window_days: 30,
  }
}

/**
 * A bonus task is hidden while it has no chances left; other tasks stay listed at zero. The first
 * history page is the default, which is what a draw answers with.
 */
function userStatus(world: World, user: SampleUser, historyPage: unknown = 1) {
  const { tasks, history } = playerOf(world, user)
  const { data, total, last_page, current_page } = page(history, { page: historyPage })
  return {
    ...publicStatus(world),
    available_total: tasks.reduce((sum, { count }) => sum + count, 0),
    tasks: tasks.filter(({ type, count }) => type !== 'bonus' || count),
    history: data,
    history_pagination: { total, total_pages: last_page, page: current_page },
  }
}

export default routes({
  'GET /kobanest/lottery/publicStatus': unsigned(({ world }) => publicStatus(world)),

  'GET /kobanest/lottery/status': unsigned((call) => {
    const { world, body } = call
    const user = webUserOf(call)
    // Done before the status is built, so a chance earned by this visit is already in the answer.
    // Outside the live state a visit completes nothing.
    if (lottery(world).state === 'live') completeTask(world, user, 'login')
    return userStatus(world, user, body.history_page)
  }),

  'POST /kobanest/lottery/draw': unsigned((call) => {
    const { world } = call
    const user = webUserOf(call)
    const closed = CLOSED[lottery(world).state]
    if (closed) throw new Refusal(closed)
    const { tasks, history } = playerOf(world, user)
    // Chances are spent in the order of the task list. All refusals come before the first change,
    // so a refused draw costs nothing.
    const task = tasks.find(({ count }) => count)
    if (!task) throw new Refusal('没有可用的抽奖次数')
    task.count -= 1
    task.drawn = true
    const prize_index = pickPrize(world)
    // The index goes to the client as well, so it must match the order of prizes in publicStatus,
    // which maps the same PRIZES.
    const { code: prize_code, prize_name, points } = PRIZES[prize_index]
    changeScore(world, user, points, '[activity_win] 社区抽奖')
    // Put in front, so the new prize opens the first history page.
    history.unshift({ prize_code, prize_name, source_type: task.type, createtime: nowInSeconds() })
    return { prize_index, prize_code, prize_name, status: userStatus(world, user) }
  }),

  // The state "firstPrizeGone" is a live draw without its first prize.
  'POST /dev/lottery': ({ world, body }) => {
    // nextPrize can be set alone, leaving the state as it is. Any state other than
    // "firstPrizeGone" puts the first prize's stock back to 1.
    const draw = lottery(world)
    if (body.nextPrize) draw.nextPrize = text(body.nextPrize)
    if (!body.state) return
    const gone = body.state === 'firstPrizeGone'
    Object.assign(draw, { state: gone ? 'live' : text(body.state), firstPrizeStock: gone ? 0 : 1 })
  },
})
