import { computed, ref } from 'vue'
import { toast } from '@/app/toast'
import texts from '@/areas/order/texts/address'
import { useForm } from '@/composables/useForm'
import { useUnsentInput } from '@/composables/useUnsentInput'
import { useText } from '@/i18n/useText'
import type { Fields } from '@/lib/fields'
import { safeDecodeURIComponent } from '@/lib/query'
import { addressOf, pageBelow, toPageLink, usePage } from '@/platform/pages'
import { type AddressRecord, type AreaSelection, cleared, readAddress, withBlanks } from './addressRecord'
import { addressChosen } from './addressResult'
import { saveAddress } from './api'
import { isJapaneseMobile, isValidJapanesePhone, normalizeJapanesePhone } from './japanesePhone'
import { useAreaPicker } from './useAreaPicker'
import { useMobileVerification } from './useMobileVerification'
import { useZipSearch } from './useZipSearch'

const t = useText(texts)

/** In the order in which they are checked. */
const fieldsOf = (record: AddressRecord) => ({
  zipcode: record.postcode,
  name: record.name,
  mobile: record.mobile,
  code: '',
  city: record.city,
  address: record.address,
  addressFull: record.addressFull,
})

/** Without an address, the form is for a new one. */
export function useAddressEditor(address?: AddressRecord) {
  const page = usePage()
  const members = withBlanks(address?.members ?? {})
  /** With what is not typed: the region, the default flag, and what the server added; and the region's postal code. */
  const unsent = useUnsentInput({ members, zip: readAddress(members).postcode })
  const record = computed(() => readAddress(unsent.members))

  const form = useForm(fieldsOf(record.value), {
    zipcode: (text) => (text.trim() ? '' : t('zipcodeRequired')),
    name: (text) => (text.trim() ? '' : t('nameRequired')),
    mobile(number): string {
      if (!isValidJapanesePhone(number)) return t('mobileInvalid')
      return sms.needsMobileVerification && !isJapaneseMobile(number) ? t('mobileSmsOnly') : ''
    },
    code: (code): string => (sms.needsMobileVerification && !/^\d{6}$/.test(code) ? t('smsCodeRequired') : ''),
    city: (name) => (name ? '' : t('regionRequired')),
    address: (text) => (text.trim() ? '' : t('detailAddressRequired')),
  })
  const { values } = form
  const sms = useMobileVerification(form, address && normalizeJapanesePhone(address.mobile))
  const picker = useAreaPicker()
  const zip = useZipSearch(() => values.zipcode.trim(), unsent, picker, setRegion)

  function setRegion(selection: AreaSelection): void {
    Object.assign(unsent.members, selection)
    values.city = selection.city
  }

  function successSelectAddress(selection: AreaSelection): void {
    setRegion(selection)
    zip.regionPicked()
  }

  function toggleDefault(): void {
    unsent.members.default = Number(!record.value.isDefault)
  }

  function clearForm(): void {
    unsent.members = cleared(record.value)
    Object.assign(values, fieldsOf(record.value), { zipcode: '' })
    zip.forget()
    void toast(t('cleared'))
  }

  function leave(saved: Fields): void {
    const { redirect = '' } = page.query
    const next = redirect && (toPageLink(redirect) ?? toPageLink(safeDecodeURIComponent(redirect)))
    const below = pageBelow(page)
    addressChosen.send(page, { what: 'saved', id: record.value.id, address: readAddress(saved) })
    // A checkout right below keeps its remarks, and quotes anew.
    if (next && !(below && addressOf(below) === next)) page.replace(next)
    else page.close()
  }

  const typed = () => ({
    name: values.name.trim(),
    mobile: normalizeJapanesePhone(values.mobile),
    postcode: values.zipcode.trim(),
    address: values.address.trim(),
    address_full: values.addressFull.trim(),
  })

  const awaitsRegion = ref(false)
  const saving = computed(() => awaitsRegion.value || form.busy())

  async function regionFits(): Promise<boolean> {
    awaitsRegion.value = true
    const fits = await zip.regionFits()
    awaitsRegion.value = false
    return fits
  }

  async function confirm(): Promise<void> {
    const shown = record.value.formattedAddress
    if (saving.value || (form.check('zipcode') && !(await regionFits()))) return
    if (form.check('zipcode') && form.check('name') && !(await sms.completeNumber())) return
    const entered = { ...unsent.members, ...typed() }
    const region = record.value.formattedAddress
    await form.submit({
      // Nobody has seen yet what has come since the tap.
      confirm:
        region === shown
          ? undefined
          : { title: t('saveWithRegion'), text: `${entered.postcode}\n${region}`, confirm: t('save') },
      call: () => saveAddress(entered, address ? 'edit' : 'add', sms.needsMobileVerification ? values.code : ''),
      success: t(address ? 'editSuccess' : 'addSuccess'),
      failure: t('saveFailed'),
      done: () => leave(entered),
    })
  }

  return { record, form, sms, picker, zip, successSelectAddress, toggleDefault, clearForm, saving, confirm }
}
