// The seven fields of a used car, as the form, a draft and a post hold them.

import { firstFigure, recordOf } from '@/lib/fields'

export const INSPECTION_STATES = ['valid', 'none', 'unknown'] as const
export const REPAIR_HISTORIES = ['none', 'yes', 'unknown'] as const

export interface VehicleFieldValues {
  /** A code of the catalog, or what the author typed. */
  vehicle_brand: string
  vehicle_model: string
  vehicle_year: string
  /** Kilometres; empty when they aren't stated. */
  vehicle_mileage: string
  vehicle_inspection_status: (typeof INSPECTION_STATES)[number]
  /** "2027-03", the last month of a valid inspection. */
  vehicle_inspection_month: string
  vehicle_repair_history: (typeof REPAIR_HISTORIES)[number]
}

export function readVehicleFields(record: unknown): VehicleFieldValues {
  // 0 km is a mileage.
  const text = (name: keyof VehicleFieldValues) => firstFigure(recordOf(record)[name])
  const status = INSPECTION_STATES.find((state) => state === text('vehicle_inspection_status')) ?? 'unknown'
  return {
    vehicle_brand: text('vehicle_brand'),
    vehicle_model: text('vehicle_model'),
    vehicle_year: text('vehicle_year'),
    vehicle_mileage: text('vehicle_mileage'),
    vehicle_inspection_status: status,
    vehicle_inspection_month: status === 'valid' ? text('vehicle_inspection_month') : '',
    vehicle_repair_history: REPAIR_HISTORIES.find((state) => state === text('vehicle_repair_history')) ?? 'unknown',
  }
}

export const emptyVehicleFields = (): VehicleFieldValues => readVehicleFields({})

export const FIRST_VEHICLE_YEAR = 1900

/** 1900-01 to 2099-12. */
export const isInspectionMonth = (text: string): boolean => /^(19|20)\d\d-(0[1-9]|1[0-2])$/.test(text)

type VehicleFault = 'brandModelRequired' | 'yearRequired' | 'yearInvalid' | 'mileageInvalid' | 'inspectionInvalid'

/** The first fault as a key of `vehicleT`, or empty. Who looks for a car need not name one. */
export function validateVehicleFields(values: unknown, intent = 'sell', now = new Date()): VehicleFault | '' {
  const car = readVehicleFields(values)
  const { vehicle_year: year, vehicle_mileage: mileage } = car
  const offered = intent !== 'wanted'
  if (offered && !(car.vehicle_brand && car.vehicle_model)) return 'brandModelRequired'
  if (offered && !year) return 'yearRequired'
  if (year && !(/^\d{4}$/.test(year) && Number(year) >= FIRST_VEHICLE_YEAR && Number(year) <= now.getFullYear()))
    return 'yearInvalid'
  if (!offered) return ''
  if (!/^\d*$/.test(mileage) || Number(mileage) > 9_999_999) return 'mileageInvalid'
  if (car.vehicle_inspection_status === 'valid' && !isInspectionMonth(car.vehicle_inspection_month))
    return 'inspectionInvalid'
  return ''
}

/** What is sent holds every field, or the server would empty it. */
export interface VehiclePayload extends Record<keyof VehicleFieldValues, unknown> {
  vehicle_brand: string
  vehicle_model: string
  vehicle_year: number | null
  vehicle_mileage: number | null
  vehicle_inspection_status: VehicleFieldValues['vehicle_inspection_status'] | null
  vehicle_inspection_month: string
  vehicle_repair_history: VehicleFieldValues['vehicle_repair_history'] | null
}

/** Goes with every post: the empty values of one that offers no used car clear what an earlier version held. */
export function buildVehiclePayload(values: unknown, intent = 'sell', isUsedCar = true): VehiclePayload {
  const car = readVehicleFields(isUsedCar ? values : {})
  const offered = isUsedCar && intent !== 'wanted'
  return {
    vehicle_brand: car.vehicle_brand,
    vehicle_model: car.vehicle_model,
    vehicle_year: car.vehicle_year ? Number(car.vehicle_year) : null,
    vehicle_mileage: offered && car.vehicle_mileage ? Number(car.vehicle_mileage) : null,
    vehicle_inspection_status: offered ? car.vehicle_inspection_status : null,
    vehicle_inspection_month: offered ? car.vehicle_inspection_month : '',
    vehicle_repair_history: offered ? car.vehicle_repair_history : null,
  }
}
