import { computed, reactive, ref, watch } from 'vue'
import { type Result, tellFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import { useCountdown } from '@/composables/useCountdown'
import { config } from '@/config'
import { useText } from '@/i18n/useText'
import { recordOf, textOf } from '@/lib/fields'
import type { Stored } from '@/platform/storage'
import texts from './texts/fields'

const t = useText(texts)

interface EmailCodeOptions {
  /** The form's, where the user types the address: another one needs no wait, and the code in the field is not for it. */
  values?: { email: string; code: string }
  /** Where the countdown's end is stored, so that it goes on when the page opens again. */
  storedEnd?: () => Stored<number>
  /** Shows our own texts for success and failure, whatever the server's `msg` says. */
  ownTexts?: boolean
  /** The toasts for a code that travels another way, such as by SMS. */
  toasts?: () => { sent: string; failed: string }
  /** Seconds until the next code, where the response tells them; 0 when the server has sent no code. */
  waitOf?: (data: unknown) => number
}

/** Sends a code by e-mail, at most once a minute. `request` makes the call, or returns nothing for an invalid address. */
export function useEmailCode(
  request: () => Promise<Result<unknown>> | undefined,
  { values, storedEnd, ownTexts, toasts, waitOf = () => 60 }: EmailCodeOptions = {},
) {
  const countdown = useCountdown(storedEnd)
  const busy = ref(false)
  const sent = ref(false)
  const debugCode = ref('')

  const address = () => values?.email.trim().toLowerCase()
  if (values)
    watch(
      address,
      () => {
        if (!countdown.left.value) return
        countdown.stop()
        values.code = ''
      },
      // A page that shows fills in the address first, and then takes up the count that belongs to it.
      { flush: 'sync' },
    )

  async function send(): Promise<void> {
    if (busy.value || countdown.left.value) return
    const call = request()
    if (!call) return
    const to = address()
    busy.value = true
    const result = await call
    busy.value = false
    if (!result.ok) {
      if (!ownTexts) tellFailure(result, toasts?.().failed ?? t('sendCodeFailed'))
      else if (!result.told) void toast(t('sendCodeFailed'), { icon: 'error', large: true })
      return
    }
    const wait = waitOf(result.data)
    if (!wait) return
    sent.value = true
    if (to === address()) countdown.start(wait)
    if (config.debug) debugCode.value = textOf(recordOf(result.data).debug_code)
    void toast(toasts?.().sent || (!ownTexts && result.msg) || t('sendCodeSuccess'), { icon: 'success' })
  }

  return reactive({
    busy,
    /** During this visit */
    sent,
    /** The code itself, in a development build: the stand-in back-end sends no e-mail. */
    debugCode,
    left: computed(() => countdown.left.value),
    send,
    resume: countdown.resume,
    stop: countdown.stop,
  })
}

export type EmailCode = ReturnType<typeof useEmailCode>
