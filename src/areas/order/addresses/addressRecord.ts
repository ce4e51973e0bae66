import { type Fields, firstText, idOf, recordOf, textOf } from '@/lib/fields'

/** The place of an address, as the area picker tells it and the server keeps it. */
export interface AreaSelection {
  country: string
  province: string
  city: string
  district: string
  formatted_address: string
  citycode: string
  adcode: string
  location: unknown
}

const BLANK = {
  name: '',
  mobile: '',
  default: 0,
  postcode: '',
  country: '',
  province: '',
  city: '',
  citycode: '',
  district: '',
  adcode: '',
  formatted_address: '',
  address: '',
  address_name: '',
  address_full: '',
  location: '',
}

export function readAddress(value: unknown) {
  const row = recordOf(value)
  return {
    id: idOf(row.id),
    name: textOf(row.name),
    mobile: textOf(row.mobile),
    isDefault: textOf(row.default) === '1',
    postcode: firstText(row.postcode, row.zipcode, row.adcode),
    province: textOf(row.province),
    city: textOf(row.city),
    district: textOf(row.district),
    formattedAddress: textOf(row.formatted_address),
    address: textOf(row.address),
    addressName: textOf(row.address_name),
    addressFull: textOf(row.address_full),
    /** The row as it came: a save must send back every member, also those that the app doesn't know. */
    members: row,
  }
}
export type AddressRecord = ReturnType<typeof readAddress>

export const withBlanks = (members: Fields): Fields => ({ ...BLANK, ...members })

/** Keeps the id, the default flag and the members that the app doesn't know. */
export const cleared = ({ members, isDefault }: AddressRecord): Fields => ({
  ...members,
  ...BLANK,
  default: Number(isDefault),
})

const joined = (...parts: string[]) => parts.filter(Boolean).join(' ')

export const formatRegion = ({ province, city, district }: AddressRecord): string => joined(province, city, district)

/** Down to the room, without which a parcel goes back. */
export const formatStreet = ({ address, addressFull }: AddressRecord): string => joined(address, addressFull)

export const formatPlace = (row: AddressRecord): string => joined(formatRegion(row), formatStreet(row))

export const addressAsText = (row: AddressRecord): string => joined(formatPlace(row), row.name, row.mobile)
