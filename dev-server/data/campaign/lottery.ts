// The lucky draw: who has which chances, and what they have won.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { japanTimeText } from '../../../src/lib/time'
import { sample, type World } from '../../world'
import type { SampleUser } from '../account/users'
import { DAY } from '../common/times'

export const PRIZES = [
  { code: 'first', prize_name: 'iPhone 18 Pro 256GB + 10 积分', points: 10, percent: 0.0001 },
  { code: 'second', prize_name: '10000 积分', points: 10_000, percent: 0.1 },
  { code: 'third', prize_name: '1000 积分', points: 1000, percent: 1 },
  { code: 'fourth', prize_name: '500 积分', points: 500, percent: 2 },
  { code: 'fifth', prize_name: '300 积分', points: 300, percent: 5 },
  { code: 'sixth', prize_name: '100 积分', points: 100, percent: 10 },
  { code: 'seventh', prize_name: '10 积分', points: 10, percent: 81.8999 },
]

const DAILY_TASKS = ['login', 'post', 'comment'] as const
/** In the order in which their chances are used: those that expire tonight come first. */
const TASKS = [...DAILY_TASKS, 'invite', 'bonus'] as const
type TaskType = (typeof TASKS)[number]

interface Task {
  type: TaskType
  count: number
  drawn: boolean
  completed: boolean
}

interface Player {
  day: string
  tasks: Task[]
  /** Newest first. */
  history: { prize_code: string; prize_name: string; source_type: TaskType; createtime: number }[]
}

export const lottery = sample(() => ({
  /** "live", "upcoming", "paused" or "ended" */
  state: 'live',
  firstPrizeStock: 1,
  /** The code of the prize that the next draw gives; empty leaves it to the odds. */
  nextPrize: '',
  players: new Map<number, Player>(),
}))

const isDaily = (type: TaskType) => DAILY_TASKS.some((daily) => daily === type)
const freshTask = (type: TaskType, count = 0): Task => ({ type, count, drawn: false, completed: count > 0 })

function newPlayer({ username }: SampleUser): Player {
  if (username !== 'linh') return { day: '', tasks: TASKS.map((type) => freshTask(type)), history: [] }
  const history = Array.from({ length: 23 }, (_, i) => {
    const { code, prize_name } = PRIZES[[6, 5, 6, 6, 4, 6, 6, 2, 6, 6, 3][i % 11]]
    const createtime = nowInSeconds() - DAY - i * 41_300
    return { prize_code: code, prize_name, source_type: TASKS[i % TASKS.length], createtime }
  })
  return { day: '', tasks: TASKS.map((type) => freshTask(type, isDaily(type) ? 0 : 2)), history }
}

export function playerOf(world: World, user: SampleUser): Player {
  const { players } = lottery(world)
  const player = players.get(user.id) ?? newPlayer(user)
  players.set(user.id, player)
  const today = japanTimeText(Date.now()).slice(0, 10)
  if (player.day !== today) {
    player.day = today
    player.tasks = player.tasks.map(({ type, count }) => freshTask(type, isDaily(type) ? 0 : count))
  }
  return player
}

/** Gives a chance; a daily task gives one a day. */
export function completeTask(world: World, user: SampleUser, type: TaskType): void {
  const task = playerOf(world, user).tasks[TASKS.indexOf(type)]
  if (task.completed && isDaily(type)) return
  task.completed = true
  task.count += 1
}

/** The position of the prize won. The first prize's share goes to the last once it is gone. */
export function pickPrize(world: World): number {
  const draw = lottery(world)
  let roll = Math.random() * 100
  const index = PRIZES.findIndex(({ code, percent }) => {
    roll -= percent
    return draw.nextPrize ? code === draw.nextPrize : roll < 0
  })
  draw.nextPrize = ''
  if (index < 0 || (index === 0 && !draw.firstPrizeStock)) return PRIZES.length - 1
  if (index === 0) draw.firstPrizeStock -= 1
  return index
}
