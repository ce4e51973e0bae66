// Makers and models by their codes and names. It is large: what draws a card gets it through `useVehicleCatalog`.

import { currentLang } from '@/i18n/catalog'
import type { Lang } from '@/i18n/languages'
import brands from './brands.txt?raw'

export interface VehicleModel {
  /** Posts store it, so it never changes. A model's code is unique within its maker only. */
  code: string
  names: VehicleNames
  /** Found by the search, never shown. */
  aliases: readonly string[]
}

interface VehicleBrand extends VehicleModel {
  models: readonly VehicleModel[]
}

export type VehicleNames = Readonly<Record<Lang, string>>

function readEntry(line: string): VehicleModel {
  const [entry, ...aliases] = line.split('~').map((part) => part.trim())
  const [code, en, ja = en, cn = en, tw = cn, ko = en] = entry.split('|')
  const names = { 'en-US': en, 'ja-JP': ja, 'zh-CN': cn, 'zh-TW': tw, 'ko-KR': ko, 'vi-VN': en, 'ne-NP': en }
  return { code, names, aliases }
}

export const VEHICLE_BRANDS: readonly VehicleBrand[] = brands
  .trim()
  .split(/\r?\n\r?\n/)
  .filter((block) => !block.startsWith('#'))
  .map((block) => {
    const [brand, ...models] = block.split('\n').map(readEntry)
    return { ...brand, models }
  })

export const findVehicleBrand = (code: string) => VEHICLE_BRANDS.find((brand) => brand.code === code)

export const findVehicleModel = (brandCode: string, code: string) =>
  findVehicleBrand(brandCode)?.models.find((model) => model.code === code)

/** What the catalog lacks shows as it was typed. */
export const vehicleBrandName = (code: string, lang: Lang = currentLang.value): string =>
  findVehicleBrand(code)?.names[lang] ?? code

export const vehicleModelName = (brandCode: string, code: string, lang: Lang = currentLang.value): string =>
  findVehicleModel(brandCode, code)?.names[lang] ?? code

/** "Toyota Prius" */
export const vehicleName = (brandCode: string, modelCode: string): string =>
  `${vehicleBrandName(brandCode)} ${vehicleModelName(brandCode, modelCode)}`.trim()
