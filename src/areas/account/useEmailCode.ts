import { computed, reactive, ref } from 'vue'
import { type Result, tellFailure } from '@/app/http/request'
import { toast } from '@/app/toast'
import { useCountdown } from '@/composables/useCountdown'
import { config } from '@/config'
import { useText } from '@/i18n/useText'
import { isRecord } from '@/lib/fields'
import type { Stored } from '@/platform/storage'
import texts from './texts/fields'

const t = useText(texts)

/**
 * Sends a code by e-mail, at most once a minute. `ask` makes the call, or answers nothing when the address is not fit
 * for one. With `storedEnd` the minute goes on when the page opens anew.
 */
export function useEmailCode(ask: () => Promise<Result<unknown>> | undefined, storedEnd?: () => Stored<number>) {
  const countdown = useCountdown(storedEnd)
  const busy = ref(false)
  const sent = ref(false)

  async function send(): Promise<void> {
    if (busy.value || countdown.left.value) return
    const call = ask()
    if (!call) return
    busy.value = true
    const answer = await call
    busy.value = false
    if (!answer.ok) return tellFailure(answer, t('sendCodeFailed'))
    sent.value = true
    countdown.start(60)
    // The stand-in back-end has no mailbox.
    const code = config.debug && isRecord(answer.data) ? answer.data.debug_code : undefined
    void toast([answer.msg || t('sendCodeSuccess'), code].filter(Boolean).join('\n'), { icon: 'success' })
  }

  return reactive({
    busy,
    /** During this visit */
    sent,
    left: computed(() => countdown.left.value),
    send,
    resume: countdown.resume,
    stop: countdown.stop,
  })
}

export type EmailCode = ReturnType<typeof useEmailCode>
