/*
 * Serves profiles, a person's comments and favourites, and the follows and blocks between people.
 * Those ties are pairs of ids under a name such as `follows`, read with `has` and `idsOf` and
 * changed with `turn`. A shop follow is kept apart from the follow of its owner, and `setFindUser`
 * is the route that brings the two into line. Blocking also touches the follows, and the post
 * lists leave out people the caller has blocked.
 */
import type { WireFollow, WireProfile } from '../../../src/areas/forum/people/wire'
import { userOf } from '../../data/account/users'
import { comments } from '../../data/forum/comments'
import { postOf } from '../../data/forum/posts'
import { missingUser } from '../../data/forum/refusals'
import { followersOf, has, idsOf, turn } from '../../data/forum/relations'
import { commentRow, homepageRow, personRow } from '../../data/forum/rows'
import { followedShops, toggleShopFollow } from '../../data/mall/followedShops'
import { shops } from '../../data/mall/shops'
import { notify } from '../../data/notice/notices'
import { type Call, number, page, Refusal, routes, signedIn, text } from '../../routes'
import type { World } from '../../world'
import { isCalled, postPage } from './lists'

/** 1: the viewer follows them. 2: they follow back. */
const relationOf = (world: World, viewerId: number | undefined, id: number): number =>
  has(world, 'follows', viewerId, id) ? 1 + Number(has(world, 'follows', id, viewerId ?? 0)) : 0

function followPage({ world, user: viewer, body }: Call, ids: readonly number[]) {
  // Without a keyword this is an empty text, which every name contains.
  const word = text(body.keyword).toLowerCase()
  // Ids that no longer belong to a user fall out before paging, so the total counts only people
  // shown. The row id is the place in the filtered list, from 70001 on, and changes with the
  // keyword; `user_id` is the lasting one.
  const rows = ids
    .flatMap((id) => userOf(world, id) ?? [])
    .filter((user) => isCalled(user, word))
    .map(
      (user, i): WireFollow => ({
        id: 70_001 + i,
        user_id: user.id,
        user: { ...personRow(user), user_no: 20_000_000 + user.id },
        isFollow: relationOf(world, viewer?.id, user.id),
      }),
    )
  return page(rows, body)
}

export default routes({
  'POST /kobanest/find/user/userInfo': ({ world, user: viewer, body }): WireProfile => {
    const user = userOf(world, body.id)
    if (!user) throw new Refusal(missingUser)
    return {
      user: personRow(user),
      post_count: homepageRow(world, user).post_count,
      fans: followersOf(world, user.id).length,
      follow: idsOf(world, 'follows', user.id).length,
      isFollow: has(world, 'follows', viewer?.id, user.id) ? 1 : 0,
      isBlockedByMe: has(world, 'blocks', viewer?.id, user.id) ? 1 : 0,
      isBlockedByPeer: has(world, 'blocks', user.id, viewer?.id ?? 0) ? 1 : 0,
    }
  },

  'GET /bbs/user/homepage': ({ world, body }) => {
    const user = userOf(world, body.user_id)
    if (!user) throw new Refusal(missingUser)
    return { user: homepageRow(world, user) }
  },

  'GET /bbs/user/comments': ({ world, user: viewer, body }) => {
    // Comments under an alias are left out, as listing them under the person would tell who wrote
    // them.
    const written = comments(world)
      .filter(({ userId, alias }) => userId === number(body.user_id) && !alias)
      .sort((a, b) => b.createtime - a.createtime)
    const result = page(written, body)
    return { ...result, data: result.data.map((comment) => commentRow(world, comment, viewer)) }
  },

  'GET /favorite/my': signedIn((call) => {
    // Only posts are looked up; any other type gets an empty page.
    const kept = text(call.body.type) === 'post' ? idsOf(call.world, 'favorites', call.user.id) : []
    return postPage(
      call,
      kept.map((id) => postOf(call.world, id)).filter((post) => !!post),
    )
  }),

  'GET /bbs/follow/followerList': (call) => followPage(call, followersOf(call.world, number(call.body.user_id))),
  'GET /bbs/follow/followList': (call) => followPage(call, idsOf(call.world, 'follows', number(call.body.user_id))),

  'GET /bbs/follow/isFollowing': signedIn(({ world, user, body }) => ({
    is_following: has(world, 'follows', user.id, number(body.target_user_id)) ? 1 : 0,
  })),

  'POST /bbs/follow/toggle': signedIn(({ world, user, body }) => {
    const target = userOf(world, body.target_user_id)
    // Following oneself is refused with the same message as an unknown user.
    if (!target || target.id === user.id) throw new Refusal(missingUser)
    // Left undefined when nothing is sent, so that `turn` switches the state over instead of
    // setting it.
    const wanted = body.follow === undefined ? undefined : number(body.follow) === 1
    const follow = turn(world, 'follows', user.id, target.id, wanted)
    // Only a follow is announced; ending one stays silent.
    if (follow) notify(world, { modules: 'bbs_follow', to: target.id, from: user.id })
    return { follow: follow ? 1 : 0, relation: relationOf(world, user.id, target.id) }
  }),

  // Follows a person, and with them their shop. The mall sends no `follow`: there the shop's state is turned over.
  'POST /kobanest/find/user/setFindUser': signedIn(({ world, user, body }) => {
    const id = number(body.id)
    const shop = shops(world).find(({ ownerId }) => ownerId === id)
    // The id of a shop's owner is enough, even where no such user is found.
    if (body.type !== 'follow' || !(shop || userOf(world, id))) throw new Refusal(missingUser)
    // Undefined without a shop, which the lines below tell apart from a shop not followed.
    const followsShop = shop && followedShops(world, user.id).includes(shop)
    // With nothing sent, a shop decides by its own state: followed becomes false, not followed
    // becomes true. Without a shop it stays undefined and the person's follow is switched over.
    const wanted = body.follow === undefined ? shop && !followsShop : number(body.follow) === 1
    // Owners may follow their own shop, but no follow of oneself is stored; the wish is then
    // passed on to the shop alone.
    const follows = id === user.id ? !!wanted : turn(world, 'follows', user.id, id, wanted)
    // The toggle can only switch, so it runs only when the states differ. Someone who already
    // follows the shop and sends `follow` 1 gains the person, and the shop stays followed.
    if (shop && follows !== followsShop) toggleShopFollow(world, user.id, shop)
    return { data: Number(follows), follow: Number(follows), fans: shop?.fans ?? followersOf(world, id).length }
  }),

  'POST /bbs/user_block/set': signedIn(({ world, user, body }) => {
    const target = userOf(world, body.target_user_id)
    if (!target || target.id === user.id) throw new Refusal(missingUser)
    // Every action except `unblock` blocks, a missing one included.
    const isBlocked = turn(world, 'blocks', user.id, target.id, text(body.action) !== 'unblock')
    // The caller's follow ends with the block. A follow in the other direction stays, and
    // unblocking does not bring the old one back.
    if (isBlocked) turn(world, 'follows', user.id, target.id, false)
    return { isBlockedByMe: isBlocked ? 1 : 0 }
  }),
})
