import { DAY, inJapan } from '../../../src/lib/time'
import { sampleUserIds } from '../../data/account/users'
import { changeScore } from '../../data/user/points'
import { alreadySigned } from '../../data/user/refusals'
import { Refusal, routes, signedIn } from '../../routes'
import { sample, type World } from '../../world'

const DAILY_REWARD = 5
/** What a streak of so many days earns instead. */
const MILESTONES: Record<number, number> = { 7: 30, 30: 100, 100: 300 }

/** Days change at midnight in Japan. */
const today = () => Math.floor(inJapan(Date.now()).getTime() / DAY)

const lastCheckins = sample(() => new Map([[sampleUserIds.get('linh'), { day: today() - 1, streak: 3 }]]))

function statusOf(world: World, userId: number) {
  const { day = 0, streak = 0 } = lastCheckins(world).get(userId) ?? {}
  return { has_signed_today: day === today(), current_streak: day >= today() - 1 ? streak : 0 }
}

export default routes({
  'GET /bbs/checkin/status': signedIn(({ world, user }) => statusOf(world, user.id)),

  'POST /bbs/checkin/sign': signedIn(({ world, user }) => {
    const { has_signed_today, current_streak } = statusOf(world, user.id)
    if (has_signed_today)
      throw new Refusal(alreadySigned, { status: 0, data: { reason: 'already_signed', streak: current_streak } })
    const streak = current_streak + 1
    const reward = MILESTONES[streak] ?? DAILY_REWARD
    lastCheckins(world).set(user.id, { day: today(), streak })
    changeScore(world, user, reward, `[signin_day_${streak in MILESTONES ? streak : 1}] 每日签到`)
    return { reward, streak, score: user.score }
  }),
})
