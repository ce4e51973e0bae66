import { get, post } from '@/app/http/request'
import { type Result, withData } from '@/app/http/results'
import { withPage } from '@/app/http/withPage'
import { type Fields, type Id, idOf, isRecord, recordOf, wireId } from '@/lib/fields'
import { type AddressRecord, readAddress } from './addressRecord'
import { readAreas } from './areas'
import { readVerificationEnabled } from './verification'

export async function fetchAddresses(page: number) {
  const query = { page, limit: 10 }
  return withPage(await get('/kobanest/address/getaddress', query), { ...query, endsAt: 'lastOrShortPage' }, (row) =>
    isRecord(row) ? readAddress(row) : undefined,
  )
}

/** The server only lists addresses. Null when the user has none with this id. */
export async function fetchAddress(id: Id): Promise<Result<AddressRecord | null>> {
  for (let page = 1; ; page += 1) {
    const result = await fetchAddresses(page)
    if (!result.ok) return result
    const address = result.data.rows.find((row) => row.id === id)
    if (address || !result.data.more) return { ...result, data: address ?? null }
  }
}

export const saveAddress = (data: Fields, type: 'add' | 'edit', smsCode: string) =>
  post('/kobanest/address/address', { data, type, sms_code: smsCode })

export const setDefaultAddress = ({ members }: AddressRecord) =>
  post('/kobanest/address/address', { data: { ...members, default: '1' }, type: 'edit' })

export const deleteAddress = (id: Id) =>
  post('/kobanest/address/deladdress', { id: wireId(id) }, { quiet: true, codeless: true })

export const loadMobileVerificationConfig = async () =>
  withData(await get('/kobanest/address/verificationconfig', {}, { quiet: true }), readVerificationEnabled)

export const requestMobileCode = (mobile: string) => post('/kobanest/address/sendmobilecode', { mobile })

/** The prefectures for 0, else what lies in this prefecture or city. */
export const fetchAddressAreas = async (pid: Id | 0) =>
  withData(await get('/kobanest/common/area', { pid }, { quiet: true }), readAreas)

/** The ids of prefecture, city and town; null unless the server knows all three. */
export const fetchAreaIdsByZip = async (zipcode: string) =>
  withData(await get('/kobanest/common/areaByZip', { zipcode }, { quiet: true }), (data) => {
    const { prefecture_id, city_id, town_id } = recordOf(data)
    const ids = [idOf(prefecture_id), idOf(city_id), idOf(town_id)]
    return ids.every(Boolean) ? ids : null
  })
