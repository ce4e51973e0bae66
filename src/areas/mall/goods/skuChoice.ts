// Which options can be chosen together, and which SKU they name. A choice holds one option's position for each spec
// group, and -1 for a group without one.

import { bracketed } from '@/i18n/punctuation'
import type { GoodsDetail } from './goodsDetail'
import { type GoodsSku, isOnOffer } from './goodsSku'

export type Choice = readonly number[]
type Variants = Pick<GoodsDetail, 'skus' | 'specGroups'>

/** The choice that names each SKU, in the order of the SKUs. The only option of a group is that of every SKU. */
export function skuPaths({ skus, specGroups }: Variants): Choice[] {
  const positions = specGroups.map(({ options }) => new Map(options.map((option, i) => [option, i])))
  const positionOf = (g: number, option: string) =>
    specGroups[g].options.length === 1 ? 0 : (positions[g].get(option) ?? -1)
  return skus.map(({ difference }) => specGroups.map(({ position }, g) => positionOf(g, difference[position])))
}

/** For each group, the options that some SKU has together with what is chosen in the other groups. */
export const availableOptions = (paths: readonly Choice[], choice: Choice): Set<number>[] =>
  choice.map((_, group) => {
    const fits = (path: Choice) => choice.every((option, g) => g === group || option < 0 || option === path[g])
    return new Set(paths.filter(fits).map((path) => path[group]))
  })

/** Where two SKUs have the same options, the first is sold. -1 for none. */
export const skuIndexOf = (paths: readonly Choice[], choice: Choice): number =>
  paths.findIndex((path) => path.every((option, g) => option === choice[g]))

/** The first on offer and in stock, else the first on offer, else the first. */
export function getDefaultSku(goods: GoodsDetail): GoodsSku {
  const offered = goods.skus.filter((sku) => isOnOffer(sku, goods.kind))
  return offered.find(({ stock }) => stock !== 0) ?? offered[0] ?? goods.skus[0] ?? goods.fallbackSku
}

/** Options that read the same once translated keep the merchant's word, or get a number. */
export function formatSpecOptionText(option: string, options: readonly string[], translate: (text: string) => string) {
  const label = translate(option)
  const twins = options.filter((other) => translate(other) === label)
  if (twins.length < 2) return label
  return label === option ? `${label} ${twins.indexOf(option) + 1}` : label + bracketed(option)
}
