// The page builder's sizes, styles and class names as this app draws them.

import { oss } from '@/app/pictureUrls'
import { type Fields, rawTextOf, textOf } from '@/lib/fields'

export type Style = Record<string, string | undefined>

/** Nothing for an empty setting. "rpx" is 1/750 of the app's width. */
export const cssValue = (value: unknown): string | undefined =>
  rawTextOf(value)
    .trim()
    .replace(/(?<![\w/.-])(-?\d*\.?\d+)rpx\b/g, 'calc($1 * var(--rpx))') || undefined

/** Box, ground and type; nothing that places a block elsewhere. */
const ALLOWED =
  /^(margin|padding|border|background|font|text|color|line-height|box-shadow|opacity|overflow|(m(in|ax)-)?(width|height))(-|$)/

export function blockStyle(style: Fields): Style {
  const entries = Object.entries(style).map(([name, value]) => [
    name.replace(/[A-Z]/g, '-$&').toLowerCase(),
    cssValue(value),
  ])
  return Object.fromEntries(entries.filter(([name = '', value]) => value && ALLOWED.test(name)))
}

export function backgroundImage(picture: unknown, width: number, height: number): string | undefined {
  const address = oss(textOf(picture), width, height)
  return address ? `url(${JSON.stringify(address)})` : undefined
}

/** "4", "col-4" and "col-4-20" are four columns. */
export const columnsOf = (setting: unknown, fallback: number): number =>
  Number(/^(?:col-)?([1-6])(?!\d)/.exec(textOf(setting))?.[1] ?? fallback)

// biome-ignore format: a table
const TINTS = Object.entries({
  red: 'rose', pink: 'rose', orange: 'coral', yellow: 'amber', brown: 'amber', olive: 'olive', green: 'green',
  cyan: 'teal', blue: 'blue', purple: 'violet', mauve: 'plum',
})

/** The token of a colour class such as "text-red" or "bg-blue light"; nothing for one that we don't know. */
export function tintOf(classes: unknown, shade: '' | '-soft' | '-text' = ''): string | undefined {
  const words = textOf(classes).split(/[\s_-]+/)
  const tint = TINTS.find(([colour]) => words.includes(colour))?.[1]
  return tint && `var(--tint-${tint}${shade})`
}

/** In four columns, the pictures (counted from 1) that take the whole row, its left half or its right half. */
const ARRANGEMENTS: Record<number, { full?: number[]; left: number[]; right: number[] }> = {
  11: { left: [1], right: [2] },
  12: { full: [1], left: [2, 4], right: [3, 5] },
  13: { full: [1], left: [2, 5, 7], right: [6, 8] },
  14: { left: [1, 3, 6, 8], right: [2, 7, 9] },
  15: { left: [1, 6, 8], right: [2, 5, 7, 9] },
  16: { left: [1, 7], right: [2, 8] },
  17: { left: [1, 3], right: [2, 4] },
}

export const pictureColumns = (layout: number): number => (ARRANGEMENTS[layout] ? 4 : columnsOf(layout, 1))

export function pictureCell(layout: number, position: number): Style {
  const { full = [], left = [], right = [] } = ARRANGEMENTS[layout] ?? {}
  if (full.includes(position)) return { gridColumn: '1 / 5' }
  if (left.includes(position)) return { gridColumn: '1 / 3', gridRow: layout === 11 ? 'span 2' : undefined }
  return right.includes(position) ? { gridColumn: '3 / 5' } : {}
}
