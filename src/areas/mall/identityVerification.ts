// Who may buy special-points goods: unless the merchant waives it, only users whose identity document has been checked.

import { firstText, isRecord, listOf, recordOf } from '@/lib/fields'

export const CERTIFICATE_WALLET_ROUTE = '/pages/user/setting/certificate'
const REALNAME_REQUIRED_REASON = 'realname_required'

const isSet = (value: unknown) => (value ?? '') !== ''
const isYes = (value: unknown) => Number(value) === 1
const asksForIdentity = (flag: unknown) => !isSet(flag) || isYes(flag)

/** Of a product, or a product of an order confirmation, as the server wrote it. */
export function goodsRequiresIdentityVerification(goods: unknown): boolean {
  const { payment_rule_type, special_score_cash, special_realname_required } = recordOf(goods)
  const { enabled, realname_required } = recordOf(special_score_cash)
  if (payment_rule_type !== 'special_score_cash' && !isYes(enabled)) return false
  return asksForIdentity(isSet(special_realname_required) ? special_realname_required : realname_required)
}

/** Of an order confirmation as the server wrote it. */
export const orderRequiresIdentityVerification = (order: unknown): boolean =>
  listOf(recordOf(order).lists)
    .map(recordOf)
    .some(({ special_score_cash, products }) => {
      const { enabled, realname_required } = recordOf(special_score_cash)
      return isYes(enabled)
        ? asksForIdentity(realname_required)
        : listOf(products).some(goodsRequiresIdentityVerification)
    })

/** Whether an order was refused for a missing verification. `envelope` is the `body` of the failed result. */
export function isIdentityVerificationRequiredResponse(envelope: unknown): boolean {
  const body = recordOf(envelope)
  const inner = isRecord(body.data) ? body.data : body
  const reason = firstText(inner.reason, inner.error_code, body.reason, body.error_code).toLowerCase()
  const message = firstText(body.msg, body.message)
  return reason === REALNAME_REQUIRED_REASON || message.includes('特殊积分商品需要完成实名认证后购买')
}

export const isUserIdentityVerified = (user: unknown): boolean => isYes(recordOf(user).is_verified)
