// The back-end writes each line of a refund's log as a Chinese sentence. These are the sentences that we know.

const REFUND_LOG_FIXED_KEYS = new Map([
  ['买家关闭退款', 'buyerClosed'],
  ['买家申请客服介入', 'buyerArbitration'],
  ['自动同意退货', 'autoAgreeReturn'],
  ['自动完成退款', 'autoCompleteRefund'],
  ['退货超时，系统自动关闭退款', 'returnTimeoutClosed'],
  ['收货超时，系统自动同意退款', 'receiveTimeoutAutoRefund'],
  ['商家主动退款提交失败，恢复结算款', 'sellerInitiatedSettlementRestored'],
  ['平台判定卖家需配合买家完成退货，第三方支付退款失败已转入余额，请手动提现', 'platformThirdPartyFailed'],
  ['平台判定同意退款，买家需配合买家完成退货', 'platformReturnApproved'],
] as const)

const REQUEST = '{type}[,，]物流状态：{expressType}，退款原因：{reason}，退款金额：{amount}元；退款理由：{remark}'
const RULING = '平台判定卖家需配合买家完成退货，'

/** The first that fits counts. Between the slots stand regular expressions; an amount may begin with a yen sign. */
// biome-ignore format: one sentence a line
const REFUND_LOG_PATTERNS = [
  ['sellerInitiatedStart', '商家主动发起退款，退款金额：{amount}元，正在提交原支付方式'],
  ['sellerInitiatedProcessing', '商家主动退款{amount}元已提交{payment}处理，将原路退回买家'],
  ['sellerInitiatedSuccess', '商家主动退款{amount}元已原路退回买家（{payment}）'],
  ['sellerInitiatedFailed', '商家主动退款原路提交失败：{reason}'],
  ['submitApplication', `提交${REQUEST}`],
  ['updateApplication', `买家修改退款：${REQUEST}`],
  ['buyerReturned', '买家已退货，运单号：{expressNo}，快递公司：{expressName}'],
  ['buyerReturnedNoTracking', '买家已退货，无运单号，快递公司：{expressName}'],
  ['sellerApprovedReturn', '卖家同意退货申请，退货地址：{address}'],
  ['sellerApprovedRefundBalance', '卖家同意退款，{amount}元退款到买家账号余额'],
  ['sellerReceivedReturnBalance', '卖家确认收到退货，并将{amount}元退款到买家账号余额'],
  ['sellerRejected', '卖家拒绝了您的退款申请，拒绝理由：{reason}'],
  ['platformOriginalSuccess', `${RULING}已提交{payment}已将退款{amount}元原路返还买家{account}账户`],
  ['platformOriginalProcessing', `${RULING}已提交{payment}处理，预计24小时内将退款{amount}元原路返还给?买家{account}账户`],
  ['platformBalance', `${RULING}{amount}元退款到买家账号余额`],
  ['paymentRefundSuccess', '{payment}已将退款{amount}元原路返还买家{account}账户'],
  ['paymentRefundProcessing', '已提交{payment}处理，预计24小时内将退款{amount}元原路返还买家{account}账户'],
  ['sellerThirdPartyFailed', '卖家同意退款，第三方支付退款失败{amount}元退款到买家账号余额，请手动提现'],
  ['paymentCallbackSuccess', '{payment}退款处理成功，订单金额{amount}元已到账，返还积分{score}'],
  ['paymentCallbackSuccess', '{payment}退款处理成功，订单金额{amount}元已到账'],
  ['paymentCallbackAmountMismatch', '{payment}退款订单异常，订单金额{orderAmount}元，实际退款金额{actualAmount}元'],
  ['paymentCallbackError', '{payment}退款订单异常'],
  ['platformDecision', '客服判定：{content}'],
] as const

type Slots = Record<string, string>

/**
 * Looks for the fixed pieces one after the other, so that each slot is as short as it can be. One expression for the
 * whole sentence would backtrack for minutes on a remark that nearly fits.
 */
function matcherOf(pattern: string): (sentence: string) => Slots | undefined {
  const [start, ...rest] = `${pattern}$`.split(/\{(\w+)\}/)
  const steps = rest.flatMap((slot, i) => (i % 2 ? [] : { slot, until: new RegExp(rest[i + 1], 'g') }))
  return (sentence) => {
    if (!sentence.startsWith(start)) return undefined
    const slots: Slots = {}
    let from = start.length
    for (const { slot, until } of steps) {
      until.lastIndex = slot === 'remark' ? from : from + 1
      const found = until.exec(sentence)
      if (!found) return undefined
      slots[slot] = sentence.slice(from, found.index)
      from = until.lastIndex
    }
    return slots
  }
}

const matchers = REFUND_LOG_PATTERNS.map(([key, pattern]) => ({ key, match: matcherOf(pattern) }))

export function matchLogSentence(sentence: string) {
  for (const [wording, key] of REFUND_LOG_FIXED_KEYS) if (wording === sentence) return { key, slots: {} as Slots }
  if (/[\n\r\u2028\u2029]/.test(sentence)) return undefined
  for (const { key, match } of matchers) {
    const slots = match(sentence)
    if (slots) return { key, slots }
  }
  return undefined
}
