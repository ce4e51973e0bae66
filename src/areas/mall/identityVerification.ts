// Who may buy special-points goods: unless the merchant waives it, only users whose identity document has been checked.

import { isSpecialGoods } from '@/areas/mall/goods/specialPoints'
import type { WireGoodsDetail, WireSpecialPoints } from '@/areas/mall/goods/wire'
import { firstText, flagOf, isRecord, listOf, recordOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'

export const CERTIFICATE_WALLET_ROUTE = '/pages/user/setting/certificate'
const REALNAME_REQUIRED_REASON = 'realname_required'

const isGiven = (value: unknown) => (value ?? '') !== ''

/**
 * Of a product, or a product of an order confirmation, as the server wrote it. `silence` says what it means that the
 * product says nothing about it.
 */
export function goodsRequiresIdentityVerification(goods: unknown, silence = true): boolean {
  if (!isSpecialGoods(goods)) return false
  const { special_score_cash, special_realname_required } = wireOf<WireGoodsDetail>(goods)
  const asked = [special_realname_required, wireOf<WireSpecialPoints>(special_score_cash).realname_required].find(
    isGiven,
  )
  return asked === undefined ? silence : flagOf(asked)
}

/** Of an order confirmation as the server wrote it. Where a shop waives it, a product may still ask for it. */
export const orderRequiresIdentityVerification = (order: unknown): boolean =>
  listOf(recordOf(order).lists)
    .map(recordOf)
    .some(({ special_score_cash, products }) => {
      const { enabled, realname_required } = wireOf<WireSpecialPoints>(special_score_cash)
      if (flagOf(enabled) && (!isGiven(realname_required) || flagOf(realname_required))) return true
      return listOf(products).some((goods) => goodsRequiresIdentityVerification(goods, !flagOf(enabled)))
    })

/** Whether an order was refused for a missing verification. `envelope` is the `body` of the failed result. */
export function isIdentityVerificationRequiredResponse(envelope: unknown): boolean {
  const body = recordOf(envelope)
  const inner = isRecord(body.data) ? body.data : body
  const reason = firstText(inner.reason, inner.error_code, body.reason, body.error_code).toLowerCase()
  const message = firstText(body.msg, body.message)
  return reason === REALNAME_REQUIRED_REASON || message.includes('特殊积分商品需要完成实名认证后购买')
}

export const isUserIdentityVerified = (user: unknown): boolean => flagOf(recordOf(user).is_verified)
