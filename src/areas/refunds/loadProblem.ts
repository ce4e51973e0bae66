import type { Result } from '@/app/http/results'
import texts from '@/areas/refunds/texts/refundDetails'
import { useText } from '@/i18n/useText'
import { textOf } from '@/lib/fields'

const t = useText(texts)

/** The back-end says these in its own words, whatever the user's language. */
const RAW_MISSING = /没找到退款信息|已经退款中|售后信息不存在|No Results/

/** Gives a failed load of a refund the message that its page shows. */
export function withLoadProblem<T>(result: Result<T>): Result<T> {
  if (result.ok) return result
  if (result.status !== 200 || !result.body) return { ...result, message: t('loadFailed') }
  const said = textOf(result.body.msg)
  return { ...result, message: !said || RAW_MISSING.test(said) ? t('missingInfo') : result.message }
}
