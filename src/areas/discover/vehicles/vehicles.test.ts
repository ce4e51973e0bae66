import { describe, expect, it } from 'vitest'
import {
  findVehicleBrand,
  VEHICLE_BRANDS,
  vehicleBrandName,
  vehicleModelName,
  vehicleName,
} from '@/areas/forum/listings/vehicleCatalog'
import { buildVehiclePayload, readVehicleFields, validateVehicleFields } from '@/areas/forum/listings/vehicleFields'
import { vehicleTransactionNotice } from '@/areas/forum/listings/vehicleNotice'
import { buildVehicleRows } from '@/areas/forum/listings/vehicleRows'
import { readBoardPost } from '@/areas/forum/posts/forumPost'
import { buildCarFilterParams, emptyCarFilters } from './carFilters'
import { matchesVehicleSearch } from './vehicleSearch'

const NOW = new Date(2026, 5, 15)
const car = {
  vehicle_brand: 'toyota',
  vehicle_model: 'prius',
  vehicle_year: 2015,
  vehicle_mileage: 62000,
  vehicle_inspection_status: 'valid',
  vehicle_inspection_month: '2026-06',
  vehicle_repair_history: 'none',
}
const post = (fields: object) =>
  readBoardPost({ category_code: 'cars', sub_category_code: 'car', intent_code: 'sell', tag: '太田市', ...fields })

describe('the fields of a car', () => {
  it('keep a month only with a valid inspection', () =>
    expect(readVehicleFields({ ...car, vehicle_inspection_status: 'VALID', vehicle_model: null })).toMatchObject({
      vehicle_model: '',
      vehicle_year: '2015',
      vehicle_inspection_status: 'unknown',
      vehicle_inspection_month: '',
    }))

  it.each([
    [{ vehicle_year: 2026, vehicle_mileage: '09999999' }, 'sell', ''],
    [{ vehicle_model: ' ' }, 'free', 'brandModelRequired'],
    [{ vehicle_year: '' }, 'sell', 'yearRequired'],
    [{ vehicle_year: 2027 }, 'sell', 'yearInvalid'],
    [{ vehicle_year: 1899 }, 'sell', 'yearInvalid'],
    [{ vehicle_year: 15 }, 'wanted', 'yearInvalid'],
    [{ vehicle_mileage: 10_000_000 }, 'sell', 'mileageInvalid'],
    [{ vehicle_mileage: '1,000' }, 'sell', 'mileageInvalid'],
    [{ vehicle_inspection_month: '' }, 'sell', 'inspectionInvalid'],
    [{ vehicle_brand: '', vehicle_year: '', vehicle_inspection_month: '' }, 'wanted', ''],
  ])('with %o, to %s: "%s"', (change, intent, fault) =>
    expect(validateVehicleFields({ ...car, ...change }, intent, NOW)).toBe(fault),
  )

  it('are sent as far as they apply', () => {
    expect(buildVehiclePayload(car)).toEqual(car)
    expect(Object.values(buildVehiclePayload(car, 'wanted'))).toEqual(['toyota', 'prius', 2015, null, null, '', null])
    expect(Object.values(buildVehiclePayload(car, 'sell', false))).toEqual(['', '', null, null, null, '', null])
  })
})

it.each([
  [{}, {}],
  [
    { yearMax: '2018', priceMin: ' 0 ' },
    { vehicle_year_max: 2018, amount_min: 0 },
  ],
  [
    { brand: 'toyota', sellerType: 'dealer' as const, includeCompleted: true },
    { vehicle_brand: 'toyota', seller_type: 'dealer', include_completed: '1' },
  ],
  [{ yearMin: '2020', yearMax: '2010' }, null],
  [{ yearMax: '1899' }, null],
  [{ yearMin: '2027' }, null],
  [{ yearMin: '２０１８' }, { vehicle_year_min: 2018 }],
  [{ priceMax: '80万' }, null],
])('the car filter %o asks for %o', (form, query) =>
  expect(buildCarFilterParams({ ...emptyCarFilters(), ...form }, 2026)).toEqual(query),
)

describe('the catalog', () => {
  it('has well-formed codes, each once in its list, and all names', () => {
    for (const entries of [VEHICLE_BRANDS, ...VEHICLE_BRANDS.map(({ models }) => models)]) {
      expect(new Set(entries.map(({ code }) => code)).size).toBe(entries.length)
      expect(entries.filter(({ code }) => !/^[a-z0-9]+(-[a-z0-9]+)*$/.test(code))).toEqual([])
      expect(entries.filter(({ names }) => !Object.values(names).every(Boolean))).toEqual([])
    }
  })

  it.each([
    ['', 'benz', 'mercedes-benz'],
    ['', 'ﾄﾖﾀ', 'toyota'],
    ['', 'メルセデス･ベンツ', 'mercedes-benz'],
    ['', ' - ', 'toyota'],
    ['mazda', 'MX5', 'roadster'],
  ])('finds under "%s" for "%s" first %s', (brand, query, code) =>
    expect(
      (findVehicleBrand(brand)?.models ?? VEHICLE_BRANDS).find((entry) => matchesVehicleSearch(entry, query))?.code,
    ).toBe(code),
  )

  it('names what it knows, and leaves the rest as typed', () => {
    expect([vehicleBrandName('byd', 'zh-TW'), vehicleBrandName('tesla', 'ne-NP')]).toEqual(['比亞迪', 'Tesla'])
    expect([vehicleModelName('mini', 'mini'), vehicleModelName('rover', 'mini')]).toEqual(['MINI', 'Mini'])
    expect([vehicleName('toyota', 'My own'), vehicleName('Toyota', 'prius')]).toEqual(['Toyota My own', 'Toyota prius'])
  })
})

describe('the facts of a car', () => {
  it.each([
    [
      { amount_min: 5000 },
      ['name', '2015', '¥5,000', '太田市', '62,000 km', 'Valid until 2026-06', 'No structural repairs'],
    ],
    [
      { vehicle_mileage: 0, vehicle_inspection_month: '2026-05', vehicle_repair_history: '', intent_code: 'free' },
      ['name', '2015', '¥0', '太田市', '0 km', 'Expired (2026-05)'],
    ],
    [{ vehicle_year: null, intent_code: 'wanted' }, ['name', 'Any year', 'Open to offers', '太田市']],
    [{ sub_category_code: 'home' }, []],
    [{ category_code: 'second' }, []],
  ])('with %o', (fields, values) =>
    expect(buildVehicleRows(post({ ...car, ...fields }), 'name', NOW).map(({ value }) => value)).toEqual(values),
  )

  it('name a dealer and their guarantee, unless the post is anonymous', () => {
    const user = { is_certified_dealer: '1', dealer_guarantee_summary: ' Six months ' }
    expect(vehicleTransactionNotice(post({ user }))).toMatchObject({ dealer: true, guarantee: 'Six months' })
    expect(vehicleTransactionNotice(post({ user, is_anonymous: 1 }))).toEqual({
      dealer: false,
      text: expect.stringContaining('private individual'),
      guarantee: '',
    })
  })
})
