// The products and group deals that each user keeps as favourites, and those that they have looked at.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import type { GoodsKind } from '../../../src/links/mall'
import { sample, type World } from '../../world'
import { sampleUserId } from '../account/users'
import { catalogue, type SampleGoods } from './goods'

interface GoodsMark {
  userId: number
  goods: SampleGoods
  /** Seconds */
  createtime: number
}

/** Linh's, over the last days. */
const marksOfLinh = (world: World, ids: number[]): GoodsMark[] =>
  ids.flatMap((id, i) =>
    catalogue(world)
      .filter((goods) => goods.id === id)
      .map((goods) => ({
        userId: sampleUserId('linh'),
        goods,
        createtime: nowInSeconds() - 600 - i * 5 * 3600,
      })),
  )

/** The newest comes first. */
const marks = sample((world) => ({
  favorites: marksOfLinh(world, [101, 105, 32, 113, 116, 107]),
  footprints: marksOfLinh(world, [101, 102, 31, 103, 104, 105, 106, 32, 107, 113, 114, 115, 117, 118, 119, 120]),
}))

type List = 'favorites' | 'footprints'

export const marksOf = (world: World, list: List, userId: number | undefined, kind?: GoodsKind): GoodsMark[] =>
  marks(world)[list].filter((mark) => mark.userId === userId && (!kind || mark.goods.kind === kind))

export const isMarked = (world: World, list: List, userId: number | undefined, goods: SampleGoods): boolean =>
  marksOf(world, list, userId).some((mark) => mark.goods === goods)

/** Puts it first in the user's list, or takes it out. */
export function setMark(world: World, list: List, userId: number, goods: SampleGoods, on = true): void {
  const others = marks(world)[list].filter((mark) => mark.userId !== userId || mark.goods !== goods)
  marks(world)[list] = on ? [{ userId, goods, createtime: nowInSeconds() }, ...others] : others
}
