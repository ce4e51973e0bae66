// What several areas say no with.

import { Refusal, say } from '../../routes'

export const missingArticle = say('記事が見つかりません', 'No such article', '文章不存在')

/** The app words it by its reason. */
export const spam = (reason: string, retry_after = 0) =>
  new Refusal('操作过于频繁', { data: { anti_spam: true, reason, retry_after } })
