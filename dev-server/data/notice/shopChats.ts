/*
 * Remembers which shop a customer's conversation with an owner is about. The key has a direction,
 * so callers must pass the customer first; the same two people the other way round are a different
 * entry.
 */
import { sample, type World } from '../../world'
import { sampleUserIds } from '../account/users'
import { type SampleShop, shopOf } from '../mall/shops'
import { SAMPLE_SHOP } from './sampleMessages'

/** The shop that a customer's conversation with its owner is about, by "customer:owner". */
const shopChats = sample(
  (world) => new Map([[`${sampleUserIds.get('linh')}:${shopOf(world, SAMPLE_SHOP)?.ownerId}`, SAMPLE_SHOP]]),
)

export const shopOfChat = (world: World, userId: number, peerId: number): SampleShop | undefined =>
  shopOf(world, shopChats(world).get(`${userId}:${peerId}`))

/**
 * One shop per pair: opening a chat about another shop of the same owner replaces the former one.
 */
export const openShopChat = (world: World, userId: number, shop: SampleShop) =>
  void shopChats(world).set(`${userId}:${shop.ownerId}`, shop.id)
