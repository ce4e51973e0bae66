import { failureOf, type Result } from '@/app/http/results'
import texts from '@/app/texts/request'
import { useText } from '@/i18n/useText'

const t = useText(texts)

/** Sends a request. If the code around it throws, the result is a failure, so that no page waits for ever. */
export async function settle<T>(request: () => Promise<Result<T>>): Promise<Result<T>> {
  try {
    return await request()
  } catch (error) {
    console.error('[request]', error)
    return failureOf('withheld', t('requestFailed'))
  }
}
