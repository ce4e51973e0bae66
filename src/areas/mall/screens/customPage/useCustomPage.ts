/*
 * Loads one custom page and keeps either its record or an error message. `loadData` starts a timer
 * and a request, and whichever finishes first calls `show`. A timeout doesn't end the request, so
 * a late response still replaces the message.
 */
import { shallowRef } from 'vue'
import { get } from '@/app/http/request'
import { tellLoadFailure } from '@/app/http/results'
import texts from '@/areas/mall/texts/customPage'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { usePageTimer } from '@/composables/usePageTimer'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import { type CustomPageRecord, pageOrReason } from './customPage'

/**
 * Milliseconds.
 */
const PATIENCE = 5000

const t = useText(texts)

/** Only the latest load counts. Its response does so even after the page has given up waiting. */
export function useCustomPage(id: Id) {
  const pageData = shallowRef<CustomPageRecord>()
  const errorMessage = shallowRef('')
  const latest = useLatestRequest()
  const timer = usePageTimer()

  // Sets both refs together, so a page and a message never remain side by side.
  function show(outcome: CustomPageRecord | string): void {
    timer.stop()
    pageData.value = typeof outcome === 'string' ? undefined : outcome
    errorMessage.value = typeof outcome === 'string' ? outcome : ''
  }

  async function loadData(): Promise<void> {
    if (!id) return show(t('missingParams'))
    errorMessage.value = ''
    timer.after(PATIENCE, () => show(t('timeout')))
    const result = await latest.send(() => get('/kobanest/page/index', { id }, { quiet: true }))
    // A newer load has taken over, and the running timer is its own, so nothing is touched.
    if (!result) return
    show(pageOrReason(result))
    tellLoadFailure(result)
  }

  return { pageData, errorMessage, loadData }
}
