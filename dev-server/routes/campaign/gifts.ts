// Points gifts. This service refuses in Chinese, whatever language it is asked in.

import { gifts, type SampleGift, stateOf } from '../../data/campaign/gifts'
import { changeScore } from '../../data/user/points'
import { type Call, Refusal, routes, text } from '../../routes'
import { sample } from '../../world'

const POINTS = 1000
const WRONG_KEYS_A_MINUTE = 5
const CLOSED = { paused: '活动已暂停', expired: '活动已结束', sold_out: '福利已领完' }

/**
 * Kept per world, not per gift or user, so wrong keys for different gifts count together.
 */
const wrongKeyTimes = sample((): number[] => [])

/**
 * A code of the wrong form and a well-formed code that no gift has get different messages.
 */
function giftOf({ world, body }: Call): SampleGift {
  if (!/^[\da-f]{32}$/.test(text(body.code))) throw new Refusal('活动链接无效')
  const gift = gifts(world).find(({ code }) => code === body.code)
  if (!gift) throw new Refusal('活动不存在')
  return gift
}

/**
 * The limit is tested before the key, so after five wrong keys within 60 seconds even the right
 * one is refused with 429. Only well-formed wrong keys are recorded; a malformed one is refused
 * without counting.
 */
function unlock(call: Call): SampleGift {
  const gift = giftOf(call)
  const times = wrongKeyTimes(call.world)
  if (times.filter((time) => time > Date.now() - 60_000).length >= WRONG_KEYS_A_MINUTE)
    throw new Refusal('操作过于频繁', { httpStatus: 429 })
  if (!/^[\w-]{1,64}$/.test(text(call.body.password))) throw new Refusal('密钥须为 1–64 位字母、数字、下划线或短横线')
  if (call.body.password === gift.key) return gift
  times.push(Date.now())
  throw new Refusal('密钥不正确，请核对后重试')
}

function giftRow(gift: SampleGift) {
  const { title, quantity, remaining, expires_at } = gift
  return { state: stateOf(gift), title, quantity, remaining, expires_at }
}

export default routes({
  'GET /points_gift/info': (call) => giftRow(giftOf(call)),

  'POST /points_gift/preview': (call) => {
    const gift = unlock(call)
    // Without a signed-in user, claimed is false.
    return { ...giftRow(gift), claimed: !!call.user && gift.claimedBy.has(call.user.id) }
  },

  'POST /points_gift/claim': (call) => {
    const { user, world } = call
    // Comes before unlock, so a signed-out request never adds to the wrong keys.
    if (!user) throw new Refusal('请先登录', { code: 401 })
    const gift = unlock(call)
    // Claiming again succeeds even when the gift has since closed, but moves neither stock nor
    // points.
    const already_claimed = gift.claimedBy.has(user.id)
    if (!already_claimed) {
      const state = stateOf(gift)
      if (state !== 'available') throw new Refusal(CLOSED[state])
      gift.claimedBy.add(user.id)
      gift.remaining -= 1
      changeScore(world, user, POINTS, '[activity_win] 积分福利')
    }
    // Built after the claim, so remaining and balance already include it.
    return { ...giftRow(gift), claimed: true, already_claimed, balance: user.score }
  },

  'GET /dev/gifts': ({ world }) =>
    gifts(world).map((gift) => ({ code: gift.code, key: gift.key, state: stateOf(gift) })),
})
