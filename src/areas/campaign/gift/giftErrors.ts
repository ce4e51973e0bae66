// The gift service refuses in Chinese, whatever the user reads. Once this file is loaded, toasts know its words too.

import type { Failure } from '@/app/http/results'
import texts from '@/areas/campaign/texts/pointsGift'
import { addPhraseTranslator } from '@/i18n/phrases'
import { useText } from '@/i18n/useText'

const t = useText(texts)
export type GiftTextKey = Parameters<typeof t>[0]

const SERVER_TEXTS = new Map<unknown, GiftTextKey>([
  ['活动链接无效', 'invalidLink'],
  ['活动不存在', 'notFound'],
  ['活动已暂停', 'paused'],
  ['活动已结束', 'expired'],
  ['福利已领完', 'soldOut'],
  ['密钥须为 1–64 位字母、数字、下划线或短横线', 'invalidKey'],
  ['密钥不正确，请核对后重试', 'wrongKey'],
  ['请先登录', 'loginRequired'],
  ['当前账号不可领取', 'accountUnavailable'],
  ['账户积分已达上限', 'balanceLimit'],
  ['福利服务暂时不可用，请稍后重试', 'serviceUnavailable'],
  ['网络连接失败，请稍后重试', 'networkError'],
])

export function giftErrorKey({
  why,
  status,
  code,
  body,
}: Pick<Failure, 'why' | 'status' | 'code' | 'body'>): GiftTextKey {
  if (why === 'unreachable') return 'networkError'
  if (status === 429) return 'rateLimited'
  if (code === 401) return 'loginRequired'
  return SERVER_TEXTS.get(body?.msg) ?? 'serviceUnavailable'
}

/** Empty for any text but the service's own. */
function translateGiftError(text: string): string {
  const key = SERVER_TEXTS.get(text)
  return key ? t(key) : ''
}

addPhraseTranslator(translateGiftError)
