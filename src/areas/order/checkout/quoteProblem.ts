/*
 * Turns a failed quote request into what the checkout page shows. The address refusal is
 * recognised by its wording and is returned with an empty message; other failures get a text to
 * display.
 */
import { type Failure, isRefusal } from '@/app/http/results'
import texts from '@/areas/order/texts/checkout'
import { useText } from '@/i18n/useText'
import { textOf } from '@/lib/fields'

const t = useText(texts)

/** The server gives no code for this refusal. */
const ADDRESS_REQUIRED = [
  '请添加收货地址',
  'Please add a shipping address',
  'お届け先住所を追加してください',
  '配送先住所を追加してください',
  'Vui lòng thêm địa chỉ nhận hàng',
]

const isAddressRequiredMessage = (text: string) => [t('addressRequiredApi'), ...ADDRESS_REQUIRED].includes(text.trim())

/** Why there is no quote. */
export function quoteProblem(failure: Failure): { needsAddress: boolean; message: string; refused: boolean } {
  const { why, message, body } = failure
  const refused = isRefusal(failure)
  const words = [message, textOf(body?.msg)]
  if (words.some(isAddressRequiredMessage)) return { needsAddress: true, message: '', refused }
  const problem = (text: string) => ({ needsAddress: false, message: text, refused })
  if (why === 'unreachable') return problem(t('loadFailedNetwork'))
  if (words.some((text) => text.includes('特殊积分商品请单独下单'))) return problem(t('specialSingleOrderOnly'))
  // The failure's own message is shown only when `body.msg` has text as well. If either of the two
  // is empty, the buyer reads the general retry text.
  return problem(words.every(Boolean) ? message : t('loadFailedRetry'))
}
