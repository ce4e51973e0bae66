import { shallowReactive, watch } from 'vue'
import { toast } from '@/app/toast'
import texts from '@/areas/order/texts/address'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { useText } from '@/i18n/useText'
import type { AreaSelection } from './addressRecord'
import { fetchAreaIdsByZip } from './api'
import type { AreaPicker } from './useAreaPicker'

const t = useText(texts)

/**
 * Finds the region of a postal code. A search ends when the code changes or a region is picked by hand. `settled` is the
 * code that the region belongs to, as far as anybody can tell.
 */
export function useZipSearch(
  zipcode: () => string,
  settled: { zip: string },
  picker: AreaPicker,
  found: (selection: AreaSelection) => void,
) {
  const latest = useLatestRequest()
  let lastZipQueried = settled.zip
  let running: Promise<void> = Promise.resolve()
  const zip = shallowReactive({
    busy: false,
    note: '',
    error: '',
    searchByZipcode,
    onZipBlur,
    regionPicked,
    forget,
    regionFits,
  })

  function reset(note = ''): void {
    latest.cancel()
    Object.assign(zip, { busy: false, note, error: '' })
  }

  function regionPicked(): void {
    reset(t('regionSelected'))
    settled.zip = zipcode()
  }

  function forget(): void {
    reset()
    lastZipQueried = settled.zip = ''
  }

  async function lookUp(code: string, isStale: () => boolean) {
    const result = await fetchAreaIdsByZip(code)
    if (!result.ok) return result.status === 200 ? 'unknown' : 'failed'
    return result.data && !isStale() ? picker.setByAreaIds(result.data, isStale) : 'unknown'
  }

  function searchByZipcode(): void {
    if (zipcode() && !zip.busy) running = search(zipcode())
  }

  async function search(code: string): Promise<void> {
    Object.assign(zip, { busy: true, note: '', error: '' })
    const isStale = latest.start()
    const outcome = await lookUp(code, isStale)
    if (isStale()) return
    zip.busy = false
    settled.zip = code
    if (typeof outcome === 'string') {
      zip.error = t(outcome === 'failed' ? 'zipcodeSearchFailed' : 'zipcodeNotFound')
      void toast(zip.error)
      return
    }
    lastZipQueried = code
    zip.note = t('zipcodeMatched')
    found(outcome)
  }

  /** "Save" searches by itself, as nobody sees what comes between the press of a mouse button and its release. */
  function onZipBlur({ relatedTarget }: FocusEvent): void {
    const saves = relatedTarget instanceof HTMLButtonElement && relatedTarget.type === 'submit'
    if (!saves && zipcode() !== lastZipQueried) searchByZipcode()
  }

  /**
   * Before a save: waits for the region of a new code. False where that has not come of it; the user has read why, and
   * may save all the same.
   */
  async function regionFits(): Promise<boolean> {
    const code = zipcode()
    if (!code || code === settled.zip) return true
    searchByZipcode()
    await running
    return zipcode() === code ? code === settled.zip && !zip.error : regionFits()
  }

  watch(zipcode, () => reset(), { flush: 'sync' })
  return zip
}
