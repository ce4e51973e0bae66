import { sample, type World } from '../../world'
import { sampleUserIds } from '../account/users'
import { type SampleShop, shops } from './shops'

/** By user, the latest first. Linh follows two pages of them. */
const follows = sample((world) => new Map([[sampleUserIds.get('linh'), shops(world).slice(1, 14)]]))

export const followedShops = (world: World, userId: number | undefined): SampleShop[] =>
  follows(world).get(userId) ?? []

/** Answers whether the user follows the shop now. */
export function toggleShopFollow(world: World, userId: number, shop: SampleShop): boolean {
  const before = followedShops(world, userId)
  const followed = !before.includes(shop)
  follows(world).set(userId, followed ? [shop, ...before] : before.filter((other) => other !== shop))
  shop.fans += followed ? 1 : -1
  return followed
}
