// A refund's log in the reader's language. What people typed, and what we don't know, stays as it is.

import { cardTime } from '@/areas/order/afterSales/refundStateTexts'
import { getRefundExpressTypeText, getRefundReasonText, getRefundTypeText } from '@/areas/refunds/refundOptions'
import texts from '@/areas/refunds/texts/refundLog'
import { useText } from '@/i18n/useText'
import { formatYenAmount } from '@/lib/prices'
import { matchLogSentence } from './logSentences'
import { SUPPORT_NAME, SYSTEM_NAME } from './refundLogRow'

const t = useText(texts)

/** For each list of `refundOptions`: how the back-end spells its options, by code. */
const REFUND_LOG_VALUE_KEYS: [textOf: (code: number) => string, spellings: string[][]][] = [
  [getRefundTypeText, [['我要退款(无需退货)', '我要退款（无需退货）', '退款'], ['退货退款']]],
  [
    getRefundExpressTypeText,
    [
      ['未收到货', '未收到商品', '未着'],
      ['已收到货', '已收到商品', '受取済み', '着荷済み'],
    ],
  ],
  [
    getRefundReasonText,
    [
      ['不喜欢', '不喜欢/不想要', 'イメージと違う'],
      ['空包裹', '收到空包裹'],
      ['一直未送达', '未送达', '未配達'],
      ['颜色/尺码不符', '颜色/尺寸不符', '色・サイズ不一致'],
      ['质量问题', '品質問題'],
      ['少件漏发', '缺件/漏发', '不足・漏れ'],
      ['假冒品牌', '疑似假货', '偽ブランド'],
    ],
  ],
]

/**
 * The position of a spelling's group is the option's code: '质量问题' stands in the fifth group of
 * reasons, so it becomes `getRefundReasonText(4)`. A value that no list knows comes back trimmed
 * but untranslated.
 */
function translateSourceValue(value: string): string {
  const spelling = value.trim()
  for (const [textOf, spellings] of REFUND_LOG_VALUE_KEYS) {
    const code = spellings.findIndex((known) => known.includes(spelling))
    if (code >= 0) return textOf(code)
  }
  return spelling
}

/**
 * Takes off a leading yen sign and a trailing 元 before formatting, so "￥1200.5" becomes "¥1,201".
 * Text that isn't a number is kept behind the sign, as in "¥abc", and an empty amount stays empty
 * without a lone sign.
 */
function normalizeAmount(value: string): string {
  const amount = value
    .trim()
    .replace(/^[￥¥]/, '')
    .replace(/元$/, '')
    .trim()
  return amount && `¥${formatYenAmount(amount, amount)}`
}

const normalizeRemark = (value: string) => value.trim() || t('emptyRemark')

/**
 * Two patterns share the key `paymentCallbackSuccess`, and only one has a score. The default
 * covers the other, whose suffix is then empty.
 */
const scoreSuffix = (value = '') => value.trim() && t('logs.scoreReturned', { score: value.trim() })

/**
 * Looks up the sentence, turns its slots into parameters and puts them into the translated
 * wording. A sentence that fits nothing is returned trimmed, in the server's words.
 */
export function translateRefundLogContent(content: string): string {
  const sentence = content.trim()
  const found = matchLogSentence(sentence)
  if (!found) return sentence
  const params: Record<string, string> = {
    ...found.slots,
    scoreSuffix: scoreSuffix(found.slots.score),
    cardTime: found.slots.payment === 'PayPay' ? '' : cardTime(),
  }
  // `&&=` skips amounts that the sentence doesn't have, so `normalizeAmount` isn't called with
  // undefined.
  for (const name of ['amount', 'orderAmount', 'actualAmount']) params[name] &&= normalizeAmount(params[name])
  // Only in a request is the reason one of the options; elsewhere it is somebody's own words.
  if (found.key === 'submitApplication' || found.key === 'updateApplication') {
    // Both request patterns contain all of these slots, so none of them is undefined here.
    for (const name of ['type', 'expressType', 'reason']) params[name] = translateSourceValue(params[name])
    params.remark = normalizeRemark(params.remark)
  }
  // The keys come from the tables in `logSentences`, so a sentence added there needs a text under
  // `logs` as well.
  return t(`logs.${found.key}`, params)
}

/**
 * The name has to equal one of the two constants exactly; any other is a person's or shop's own
 * and is left alone.
 */
export function translateActorName(name: string): string {
  if (name === SYSTEM_NAME) return t('actors.system')
  return name === SUPPORT_NAME ? t('actors.support') : name
}
