/*
 * Decides whether a mobile number has to be confirmed by SMS and runs the sending of the code for
 * it. A request first lets the user complete the number, then notes its normalised form as the
 * target before the server is asked. When the number later moves away from that target, the typed
 * code is emptied. The caller's values and errors are changed in place.
 */
import { computed, reactive, toRefs, watch } from 'vue'
import { ask } from '@/app/dialogs'
import { toast } from '@/app/toast'
import { useEmailCode } from '@/areas/account/useEmailCode'
import texts from '@/areas/order/texts/address'
import { useRecord } from '@/composables/useRecord'
import { useText } from '@/i18n/useText'
import { loadMobileVerificationConfig, requestMobileCode } from './api'
import { getMissingDomesticZeroSuggestion, isJapaneseMobile, normalizeJapanesePhone } from './japanesePhone'
import { readCodeWait } from './verification'

const t = useText(texts)

/** A number is confirmed by SMS unless it is `originalMobile`, the one that the address was saved with. */
export function useMobileVerification(
  { values, errors }: { values: { mobile: string; code: string }; errors: { code?: string } },
  originalMobile?: string,
) {
  const enabled = useRecord(loadMobileVerificationConfig, { initial: true, quiet: true })
  // Comparisons use the normalised form, so a new spelling that normalises to the same number does
  // not discard a code.
  const number = computed(() => normalizeJapanesePhone(values.mobile))
  const needsMobileVerification = computed(() => !!enabled.data && number.value !== originalMobile)
  /** The number that the code in the field is for. */
  let smsTargetMobile = values.code && number.value

  const code = useEmailCode(
    () => {
      smsTargetMobile = number.value
      errors.code = ''
      return requestMobileCode(smsTargetMobile)
    },
    {
      toasts: () => ({ sent: t('smsSent'), failed: t('smsSendFailed') }),
      waitOf(data) {
        const wait = readCodeWait(data)
        values.code = ''
        // readCodeWait gives at least 1 while the check is on, so 0 means that it is off and the
        // number needs no confirmation any more.
        if (!wait) enabled.data = false
        return wait
      },
    },
  )

  watch(number, () => {
    // An empty target means that no code is pending, so there is nothing to discard.
    if (!smsTargetMobile || number.value === smsTargetMobile) return
    smsTargetMobile = values.code = code.debugCode = ''
  })

  /** Offers the 0 that a number lacks. False when the user declines it. */
  async function completeNumber(): Promise<boolean> {
    const phone = getMissingDomesticZeroSuggestion(values.mobile)
    if (!phone) return true
    if (!(await ask({ title: t('mobileCorrectionTitle'), text: t('mobileMissingZero', { phone }) }))) return false
    values.mobile = phone
    return true
  }

  async function sendMobileCode(): Promise<void> {
    if (!(await completeNumber())) return
    if (isJapaneseMobile(values.mobile)) await code.send()
    else void toast(t('mobileSmsOnly'))
  }

  const words = computed(() => ({
    label: t('smsCode'),
    hint: t('smsCodePlaceholder'),
    note: t('smsVerificationHint'),
    button: code.left ? t('resendIn', { seconds: code.left }) : t('sendCode'),
    debugCode: t('debugCode', { code: code.debugCode }),
  }))

  // toRefs keeps the fields of `code` live after the spread, and the later `send` replaces the
  // plain one, so callers cannot skip the number checks.
  return reactive({ needsMobileVerification, words, completeNumber, code: { ...toRefs(code), send: sendMobileCode } })
}
