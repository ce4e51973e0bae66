import { isRecord } from '@/lib/fields'

/** Custom pages are designed in px of a 375 px wide screen; the app draws in units of 1/750 of the window. */
function toRpx(value: unknown): unknown {
  if (!value || typeof value === 'object') return value
  return String(value).replace(/(\d+(?:\.\d+)?)px/, (_, px) => `${Number(px) * 2}rpx`)
}

const convert = (fields: unknown) =>
  isRecord(fields) ? Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, toRpx(value)])) : fields

export function convertHomeModules(modules: Record<string, unknown>): Record<string, unknown> {
  const { homeModules } = modules
  if (!isRecord(homeModules) || !Array.isArray(homeModules.item)) return modules
  const item = homeModules.item.map((row) =>
    isRecord(row) ? { ...row, style: convert(row.style), params: convert(row.params) } : row,
  )
  return { ...modules, homeModules: { ...homeModules, item } }
}
