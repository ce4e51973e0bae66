/*
 * Runs the back-end's Chinese log sentences through the translation and compares the result with
 * the English texts. The table covers the fixed sentences first and then the patterns, with odd
 * input among them: spaces around a sentence, amounts with a yen sign or without digits, an empty
 * remark, and unknown option names. Two further tests hold what must stay untouched, namely
 * sentences that fit nothing and the names of people.
 */
import { expect, test } from 'vitest'
import { translateActorName, translateRefundLogContent } from './logTexts'

/**
 * Spelled out again and not imported, so changing the constant of the same name in `logSentences`
 * makes these rows fail. One row that starts with it is a fixed sentence, compared whole; the
 * others go through patterns.
 */
const RULING = '平台判定卖家需配合买家完成退货，'
/**
 * Ends in a space because the rows append the next sentence directly.
 */
const RULED = 'The platform ruled that the seller must accept the return. '
/**
 * The translated texts say this even where the Chinese sentence names an account, such as Visa账户:
 * the `account` slot is read but doesn't show.
 */
const ORIGINAL = 'the original payment method'

// biome-ignore format: one sentence a line
test.each([
  [' 买家关闭退款 ', 'The buyer closed the refund request.'],
  ['买家申请客服介入', 'The buyer asked customer support to step in.'],
  ['自动同意退货', 'The return was approved automatically.'],
  ['自动完成退款', 'The refund was completed automatically.'],
  ['退货超时，系统自动关闭退款', 'The goods weren’t returned in time, so the request was closed.'],
  ['收货超时，系统自动同意退款', 'The seller didn’t confirm receipt in time, so the refund was approved.'],
  ['商家主动退款提交失败，恢复结算款', 'The seller’s refund couldn’t be submitted. The settlement amount was restored.'],
  [`${RULING}第三方支付退款失败已转入余额，请手动提现`, `${RULED}The payment provider’s refund failed, so the amount went to your balance. Please withdraw it from there.`],
  ['平台判定同意退款，买家需配合买家完成退货', 'The platform approved the refund. The goods must be returned.'],

  ['商家主动发起退款，退款金额：￥1200.5元，正在提交原支付方式', `The seller started a refund of ¥1,201. It is being sent to ${ORIGINAL}.`],
  ['商家主动退款¥300元已提交PayPay处理，将原路退回买家', `The seller’s refund of ¥300 was sent to PayPay and will return to ${ORIGINAL}.`],
  ['商家主动退款abc元已原路退回买家（Stripe）', `The seller refunded ¥abc to ${ORIGINAL} (Stripe).`],
  ['商家主动退款原路提交失败：timeout', 'The seller’s refund couldn’t be submitted: timeout'],
  ['提交我要退款（无需退货），物流状态：已收到货，退款原因：质量问题，退款金额：300元；退款理由：', 'The buyer submitted a request.\nType: Refund only (no return)\nLogistics status: Received\nReason: Quality issue\nAmount: ¥300\nNote: None'],
  ['买家修改退款：退货退款,物流状态：未着，退款原因：other，退款金额：0.00元；退款理由：{amount} $& 退款', 'The buyer changed the request.\nType: Return & Refund\nLogistics status: Not received\nReason: other\nAmount: ¥0\nNote: {amount} $& 退款'],
  ['买家已退货，运单号：12-34，快递公司：EMS', 'The buyer sent the goods back with EMS. Tracking number: 12-34'],
  ['买家已退货，无运单号，快递公司：EMS', 'The buyer sent the goods back with EMS, without a tracking number.'],
  ['卖家同意退货申请，退货地址：東京都 1-2', 'The seller approved the return. Return address: 東京都 1-2'],
  ['卖家同意退款，500元退款到买家账号余额', 'The seller approved the refund. ¥500 went to the buyer’s balance.'],
  ['卖家确认收到退货，并将500元退款到买家账号余额', 'The seller received the goods and refunded ¥500 to the buyer’s balance.'],
  ['卖家拒绝了您的退款申请，拒绝理由：空包裹', 'The seller rejected your request. Reason: 空包裹'],
  [`${RULING}已提交PayPay已将退款￥500元原路返还买家PayPay账户`, `${RULED}PayPay refunded ¥500 to ${ORIGINAL}.`],
  [`${RULING}已提交PayPay处理，预计24小时内将退款500元原路返还给买家PayPay账户`, `${RULED}Sent to PayPay. ¥500 should return to ${ORIGINAL} within 24 hours.`],
  [`${RULING}500元退款到买家账号余额`, `${RULED}¥500 went to the buyer’s balance.`],
  ['Stripe已将退款￥500元原路返还买家Visa账户', `Stripe refunded ¥500 to ${ORIGINAL}.`],
  ['已提交Stripe处理，预计24小时内将退款￥500元原路返还买家Visa账户', `Sent to Stripe. ¥500 should return to ${ORIGINAL} within 24 hours (cards: 5 to 10 business days).`],
  ['卖家同意退款，第三方支付退款失败500元退款到买家账号余额，请手动提现', 'The seller approved the refund, but the payment provider’s refund failed. ¥500 went to your balance. Please withdraw it from there.'],
  ['PayPay退款处理成功，订单金额￥500元已到账', 'The PayPay refund went through: you received ¥500.'],
  ['PayPay退款处理成功，订单金额￥500元已到账，返还积分50', 'The PayPay refund went through: you received ¥500 and 50 points.'],
  ['PayPay退款订单异常，订单金额￥500元，实际退款金额￥400元', 'There is a problem with the PayPay refund: the order amount is ¥500, but ¥400 was refunded.'],
  ['PayPay退款订单异常', 'There is a problem with the PayPay refund.'],
  ['客服判定：{content}', 'Customer support’s decision: {content}'],
])('the sentence %s', (sentence, text) => {
  // The whole text is compared, line breaks included, so a change to the English wording has to be
  // made here too. The remark `{amount} $& 退款` must come through literally: neither the braces nor
  // `$&` may be taken for a placeholder.
  expect(translateRefundLogContent(sentence)).toBe(text)
})

// Each stays for its own reason. The empty text has nothing to fill a slot with, and '客服判定：' lacks
// the one character that a slot other than the remark needs. A line break rules out every pattern,
// and the final '。' leaves text after the point where the pattern has to end.
test.each(['', '客服判定：', '客服判定：one\ntwo', 'PayPay退款订单异常。'])('%j fits nothing and stays', (sentence) => {
  // None of these has spaces at its ends, which would be trimmed even from an unknown sentence.
  expect(translateRefundLogContent(sentence)).toBe(sentence)
})

test('only the system and the support staff are translated', () => {
  // 'Linh' stands for an ordinary name, which comes back as it was.
  expect(['系统', '小二', 'Linh'].map(translateActorName)).toEqual(['System', 'Customer support', 'Linh'])
})
