// A shop in the directory, and on its own pages.

import { type MallShopCard, plainShopText, readRowImage, readShopCard } from '@/areas/mall/goods/goodsRow'
import {
  type Fields,
  firstOf,
  firstText,
  flagOf,
  type Id,
  idOf,
  isRecord,
  listOf,
  normalizeCounter,
  rawTextOf,
  recordOf,
  textOf,
} from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { normalizeFollowFlag } from './shopFollow'
import type { WireShopCategory, WireShopInfo } from './wire'

interface ShopDirectoryItem extends MallShopCard {
  description: string
  city: string
  /** Run by the makers of the app. */
  selfOperated: boolean
}

export interface ShopCategoryItem {
  name: string
  /** Its id and those of all below it: "3,4,5". */
  filterValue: string
}

export interface ShopBanner {
  title: string
  image: string
  link: string
  /** As the advert opener takes it, which also reads whether it needs a user. */
  item: Fields
}

export interface ShopInfoRecord extends ShopDirectoryItem {
  verified: boolean
  /** The server's own word for the shop. */
  tagText: string
  /** HTML */
  bio: string
  /** Whom one follows and chats with. */
  ownerId: Id
  followed: boolean
  fans: number
  domainSlug: string
  domainStatus: string
  banners: ShopBanner[]
  categories: ShopCategoryItem[]
}

const MOST_CATEGORIES = 12

export function readShopDirectoryItem(item: unknown): ShopDirectoryItem {
  const shop = wireOf<WireShopInfo>(item)
  return {
    ...readShopCard(item),
    id: rawTextOf(shop.id ?? shop.shop_id),
    description: plainShopText(firstOf(shop.description, shop.bio, shop.subtitle)),
    city: plainShopText(shop.city),
    selfOperated: flagOf(shop.isself),
  }
}

/** Parents before their children. */
function collectCategoryIds(item: unknown): string[] {
  const { id, category_id, cid, childlist, children } = wireOf<WireShopCategory>(item)
  const below = listOf([childlist, children].find(Array.isArray)).flatMap(collectCategoryIds)
  return [rawTextOf(id ?? category_id ?? cid), ...below].filter(Boolean)
}

function readShopCategory(item: unknown): ShopCategoryItem {
  const { name, title, category_name } = wireOf<WireShopCategory>(item)
  return {
    name: firstText(name, title, category_name),
    filterValue: [...new Set(collectCategoryIds(item))].join(',') || textOf(name),
  }
}

const getFollowValue = (holder: unknown) => {
  const { isFollow, is_follow, follow } = recordOf(holder)
  return isFollow ?? is_follow ?? follow
}

/** What the shop's header shows. It may stand in a record of its own inside the payload. */
function readStoreInfo(payload: unknown) {
  const outer = wireOf<WireShopInfo>(payload)
  const nested = [outer.shop, outer.store, outer.merchant, outer.seller, outer.shopInfo, outer.shop_info].find(isRecord)
  const named = firstOf(outer.shopname, outer.avatar, outer.name, outer.store_name)
  const shop = named || !Object.keys(nested ?? {}).length ? outer : wireOf<WireShopInfo>(nested)
  const card = readShopDirectoryItem(shop)
  const name = card.name || plainShopText(shop.title)
  return {
    ...card,
    name,
    avatar: readRowImage(shop),
    description: card.description === name ? '' : card.description,
    verified: textOf(shop.verify) === '3',
    tagText: firstText(shop.tagText, shop.tag_text, shop.label),
    fans: normalizeCounter(
      shop.fans,
      shop.followers,
      shop.fans_count,
      shop.follow_count,
      recordOf(shop.find_user).fans,
    ),
  }
}

export function readShopInfo(payload: unknown, id: Id): ShopInfoRecord {
  const shop = wireOf<WireShopInfo>(payload)
  const categories = [shop.category, shop.categories, shop.categoryModules, shop.menus, shop.navs, shop.classify]
  return {
    ...readStoreInfo(payload),
    id,
    bio: typeof shop.bio === 'string' ? shop.bio : '',
    ownerId: idOf(recordOf(shop.find_user).user_id, shop.user_id),
    followed: normalizeFollowFlag(getFollowValue(shop) ?? getFollowValue(shop.find_user)),
    domainSlug: textOf(shop.domain_slug),
    domainStatus: textOf(shop.domain_status),
    banners: listOf(shop.banner)
      .map(recordOf)
      .map((row) => ({
        title: firstText(row.title, row.name),
        image: textOf(row.image),
        link: firstText(row.link, row.url, row.path, row.href),
        item: row,
      }))
      .filter(({ image }) => image),
    categories: listOf(categories.find(Array.isArray)).slice(0, MOST_CATEGORIES).map(readShopCategory),
  }
}
