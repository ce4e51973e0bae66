import type { VehicleModel } from '@/areas/forum/listings/vehicleCatalog'

/** Width, case, spaces and punctuation make no difference: "ﾄﾖﾀ" is "トヨタ", and "MX5" is "MX-5". */
const searchForm = (text: string) =>
  text
    .normalize('NFKC')
    .toLowerCase()
    .replace(/[\s\-\u2010-\u2015・._:/+()]/g, '')

export function matchesVehicleSearch({ code, names, aliases }: VehicleModel, query: string): boolean {
  const wanted = searchForm(query)
  return (
    !wanted ||
    [...new Set([code, ...Object.values(names), ...aliases])].some((text) => searchForm(text).includes(wanted))
  )
}
