import { shallowReactive, watch } from 'vue'
import { toast } from '@/app/toast'
import texts from '@/areas/order/texts/address'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { useText } from '@/i18n/useText'
import type { AreaSelection } from './addressRecord'
import { fetchAreaIdsByZip } from './api'
import type { AreaPicker } from './useAreaPicker'

const t = useText(texts)

/** Finds the region of a postal code. A search ends when the code changes or a region is picked by hand. */
export function useZipSearch(zipcode: () => string, picker: AreaPicker, found: (selection: AreaSelection) => void) {
  const latest = useLatestRequest()
  let lastZipQueried = zipcode()
  const zip = shallowReactive({ busy: false, note: '', error: '', searchByZipcode, onZipBlur, reset, forget })

  function reset(note = ''): void {
    latest.cancel()
    Object.assign(zip, { busy: false, note, error: '' })
  }

  function forget(): void {
    reset()
    lastZipQueried = ''
  }

  async function lookUp(code: string, isStale: () => boolean) {
    const result = await fetchAreaIdsByZip(code)
    if (!result.ok) return result.status === 200 ? 'unknown' : 'failed'
    return result.data && !isStale() ? picker.setByAreaIds(result.data, isStale) : 'unknown'
  }

  async function searchByZipcode(): Promise<void> {
    const code = zipcode()
    if (!code || zip.busy) return
    Object.assign(zip, { busy: true, note: '', error: '' })
    const isStale = latest.start()
    const outcome = await lookUp(code, isStale)
    if (isStale()) return
    zip.busy = false
    if (typeof outcome === 'string') {
      zip.error = t(outcome === 'failed' ? 'zipcodeSearchFailed' : 'zipcodeNotFound')
      void toast(zip.error)
      return
    }
    lastZipQueried = code
    zip.note = t('zipcodeMatched')
    found(outcome)
  }

  function onZipBlur(): void {
    if (zipcode() !== lastZipQueried) void searchByZipcode()
  }

  watch(zipcode, () => reset(), { flush: 'sync' })
  return zip
}
