import { firstText, flagOf, type Id, idOf, isRecord, recordOf } from '@/lib/fields'

/** Whom a conversation is with. */
export interface ChatPeer {
  name: string
  avatar: string
  online: boolean
  /** Both empty unless the peer is a shop. Messages to a shop go to its owner. */
  shopId: Id
  ownerId: Id
}

export function readChatPeer(data: unknown): ChatPeer {
  const outer = recordOf(data)
  const peer = isRecord(outer.data) ? outer.data : outer
  const shop = recordOf(peer.shop)
  const isShop = firstText(peer.target_type, peer.targetType).toLowerCase() === 'shop'
  return {
    name: firstText(peer.shopname, peer.name, peer.shop_name, peer.title),
    avatar: firstText(peer.avatar, peer.logo, peer.image),
    online: flagOf(peer.isOnline),
    shopId: isShop ? idOf(peer.shop_id, peer.shopId, peer.id, shop.shop_id, shop.id) : '',
    ownerId: isShop ? idOf(peer.user_id) : '',
  }
}
