/*
 * Holds the answers of a refund form, checks them, and sends them as a new request or, if the
 * application has an id, as a change to an existing one. `addData` is the way in: it refuses while
 * something is running, leads to a request that was already created, and otherwise checks the
 * fields before it sends. The `sent` state links the attempts at a new request. It remembers the
 * id once there is one, and whether an attempt went unanswered, in which case the next one is
 * preceded by a question.
 */
import { computed, toRef } from 'vue'
import { isUnanswered, type Result, tellFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import texts from '@/areas/refunds/texts/refundApply'
import stateTexts from '@/areas/refunds/texts/refundStates'
import { useAction } from '@/composables/useAction'
import { type FieldProblem, useFirstProblem } from '@/composables/useFieldProblem'
import { usePictureUploads } from '@/composables/usePictureUploads'
import { useUnsentInput } from '@/composables/useUnsentInput'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import { formatYenAmount } from '@/lib/prices'
import { ORDER_TABS, orderListLink } from '@/links/order'
import { refundLink } from '@/links/refunds'
import { emitAppEvent } from '@/platform/events'
import { addressOf, closeLowerPages, openPage, usePage } from '@/platform/pages'
import { moveOrderCounters } from '@/stores/orderCounters'
import { addRefund, editRefund } from './api'
import type { RefundApplication } from './refundApplication'
import { amountOf } from './refundLimit'

declare module '@/platform/events' {
  interface AppEvents {
    /** A new request exists, for units that can't be asked for again. */
    'refund-sent': undefined
  }
}

/** The answers of the refund form, their checks, and the sending. `onSent` runs once a new request exists. */
export function useRefundForm(application: RefundApplication, onSent: () => void) {
  const { id, limit, answers } = application
  const t = useText(texts)
  const tState = useText(stateTexts)
  const page = usePage()
  const action = useAction()
  // Money is held as the typed text, so that an empty field differs from 0. `filled` holds the
  // number that is checked and sent.
  const values = useUnsentInput({ ...answers, money: String(answers.money) })
  /** `unsure`: a request has got no answer yet, or none at all, and may exist. */
  const sent = useUnsentInput({ refundId: '', unsure: false })
  const pictures = usePictureUploads({ limit: 4, urls: toRef(values, 'images') })
  const filled = computed(() => ({ ...values, money: amountOf(values.money) }))
  const exceeded = () => t('validation.exceedAmount', { amount: formatYenAmount(limit.total) })

  // The first problem found is the one reported, so the order of the checks matters. An edit must
  // ask for more than nothing, while a new request may ask for 0 and is questioned about it in
  // `questionBefore`. Negative codes stand for no choice; 0 is a valid option.
  const isComplete = useFirstProblem((): FieldProblem | undefined => {
    const money = filled.value.money || 0
    if (id && !money) return ['money', t('validation.enterAmount')]
    if (money > limit.total) return ['money', id ? exceeded() : limit.info]
    if (!id && values.expressType < 0) return ['expressType', t('validation.chooseLogistics')]
    if (!id && values.reason < 0) return ['reason', t('validation.chooseReason')]
  })

  function questionBefore() {
    // Doubt about an earlier attempt comes before the question about a zero amount, so only one of
    // the two is asked.
    if (sent.unsure) return { title: t('submitAgainTitle'), text: t('submitAgainContent'), confirm: t('submitAgain') }
    return filled.value.money ? undefined : { title: t('zeroRefundTitle'), text: t('zeroRefundContent') }
  }

  async function send(): Promise<Result<Id>> {
    const { unsure } = sent
    // Set before the call and not after it: if the page starts anew while the request is under
    // way, the new form finds the mark and asks before sending again.
    sent.unsure = true
    const result = await addRefund(application, filled.value, t('validation.submitFailed'))
    // Whoever has left the form reads it elsewhere.
    if (!result.ok && isUnanswered(result)) return { ...result, message: t('submitAgainContent') }
    // An answer settles only this attempt, so the earlier value returns and not plain `false`. If
    // the first attempt was lost and the second is rejected, the first may still exist and the
    // mark stays.
    sent.unsure = unsure
    return result
  }

  const submitRefund = () =>
    action.run({
      confirm: questionBefore(),
      call: send,
      sync(newId) {
        // From here on `addData` opens this request and doesn't create a second one.
        sent.refundId = newId
        moveOrderCounters({ customer: 1 })
        onSent()
        emitAppEvent('refund-sent', undefined)
      },
      // Whoever is still here reads it on the request's own page.
      success: () => (page.isOpen() ? '' : tState('stateInfos.waitSeller')),
      done: (newId) => openPage(refundLink(newId)),
      // An unanswered attempt can't be settled here, so the user is taken to the order list's
      // refunds tab, where the request would show if it exists. Failures that were answered, or
      // already told, stay on the form.
      failed(failure) {
        if (failure.told || !isUnanswered(failure)) return tellFailure(failure)
        void toast(t('validation.submitUnsure'), { icon: 'error' })
        openPage(orderListLink(ORDER_TABS.REFUNDS))
      },
    })

  // Changing an existing request needs neither the question nor the `unsure` mark, since sending
  // it twice creates no second request.
  const editData = () =>
    action.run({
      call: () => editRefund(id, filled.value, t('validation.editFailed')),
      done(editedId) {
        // The form has come from the same details, as they were before.
        if (page.replace(refundLink(editedId))) closeLowerPages((visit) => addressOf(visit) === refundLink(editedId))
      },
    })

  function addData(): void {
    // A press during a running action or a picture upload is dropped without a message.
    if (action.busy() || pictures.uploading) return
    if (sent.refundId) openPage(refundLink(sent.refundId))
    else if (isComplete()) void (id ? editData() : submitRefund())
  }

  return { values, pictures, busy: action.busy, exceeded, addData }
}
