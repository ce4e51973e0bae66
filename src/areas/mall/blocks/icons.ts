import {
  Bell,
  Gift,
  Headphones,
  Heart,
  House,
  LayoutGrid,
  Package,
  Search,
  Share2,
  ShoppingCart,
  SquarePen,
  Star,
  Store,
  Tag,
  Ticket,
  UserRound,
  UsersRound,
} from '@lucide/vue'
import type { Component } from 'vue'
import { textOf } from '@/lib/fields'

/** By a part of the glyph's name in the page builder's icon font. */
const ICONS: [RegExp, Component][] = [
  [/xiaoxi|notice/, Bell],
  [/shouye|zhuye|home/, House],
  [/wode/, UserRound],
  [/gouwuche|cart/, ShoppingCart],
  [/kefu|unie737|service/, Headphones],
  [/yijian/, SquarePen],
  [/fenxiang|share/, Share2],
  [/sousuo|search/, Search],
  [/fenlei|category/, LayoutGrid],
  [/dianpu|shop/, Store],
  [/pintuan|group/, UsersRound],
  [/youhuiquan|coupon/, Ticket],
  [/dingdan|order/, Package],
  [/shoucang|favor/, Star],
  [/guanzhu|like/, Heart],
  [/liwu|gift/, Gift],
]

export const iconOf = (classes: unknown): Component => ICONS.find(([name]) => name.test(textOf(classes)))?.[1] ?? Tag
