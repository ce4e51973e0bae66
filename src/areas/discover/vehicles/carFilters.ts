import { FIRST_VEHICLE_YEAR } from '@/areas/forum/listings/vehicleFields'

export interface CarFilterForm {
  /** A maker's code; empty for every make. */
  brand: string
  yearMin: string
  yearMax: string
  priceMin: string
  priceMax: string
  sellerType: '' | 'dealer' | 'personal'
  includeCompleted: boolean
}

export interface CarFilterQuery {
  vehicle_year_min?: number
  vehicle_year_max?: number
  amount_min?: number
  amount_max?: number
  vehicle_brand?: string
  seller_type?: 'dealer' | 'personal'
  include_completed?: '1'
}

const MAX_PRICE = 999_999_999

export const emptyCarFilters = (): CarFilterForm => ({
  brand: '',
  yearMin: '',
  yearMax: '',
  priceMin: '',
  priceMax: '',
  sellerType: '',
  includeCompleted: false,
})

/**
 * Either end may be left open, and full-width digits count. Null unless the given ones are whole numbers within the
 * limits, and in order.
 */
function readRange(from: string, to: string, least: number, most: number): (number | undefined)[] | null {
  const ends = [from, to].map((end) => end.normalize('NFKC').trim())
  if (!ends.every((end) => /^\d*$/.test(end))) return null
  const [min, max] = ends.map((end) => (end ? Number(end) : undefined))
  const [low, high] = [min ?? least, max ?? most]
  return least <= low && low <= high && high <= most ? [min, max] : null
}

/** Only what is set; null for a form with a wrong year or price. */
export function buildCarFilterParams(
  form: CarFilterForm,
  currentYear = new Date().getFullYear(),
): CarFilterQuery | null {
  const years = readRange(form.yearMin, form.yearMax, FIRST_VEHICLE_YEAR, currentYear)
  const prices = readRange(form.priceMin, form.priceMax, 0, MAX_PRICE)
  if (!years || !prices) return null
  const query: CarFilterQuery = {
    vehicle_year_min: years[0],
    vehicle_year_max: years[1],
    amount_min: prices[0],
    amount_max: prices[1],
    vehicle_brand: form.brand.trim() || undefined,
    seller_type: form.sellerType || undefined,
    include_completed: form.includeCompleted ? '1' : undefined,
  }
  return Object.fromEntries(Object.entries(query).filter(([, value]) => value !== undefined))
}
