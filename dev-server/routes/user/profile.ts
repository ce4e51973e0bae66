import { ownRecord, type SampleUser, users } from '../../data/account/users'
import { areaOf } from '../../data/forum/areas'
import { placeName } from '../../data/home/placeNames'
import { ownCoupons } from '../../data/mall/coupons'
import { followedShops } from '../../data/mall/followedShops'
import { marksOf } from '../../data/mall/marks'
import { unreadCounts } from '../../data/notice/unreadCounts'
import { orderCounts } from '../../data/order/orders'
import { badBirthday, badNickname, longBio, takenNickname, unknownArea } from '../../data/user/refusals'
import { type Call, number, Refusal, routes, signedIn, text } from '../../routes'

function checkedTexts({ world, user, body }: Call): Partial<SampleUser> {
  if (body.nickname === undefined) return {}
  const [nickname, bio, birthday] = [body.nickname, body.bio, body.birthday].map((value) => text(value).trim())
  if (!nickname || [...nickname].length > 30) throw new Refusal(badNickname)
  if (users(world).some((other) => other !== user && other.nickname === nickname)) throw new Refusal(takenNickname)
  if ([...bio].length > 200) throw new Refusal(longBio)
  if (birthday && !(Date.parse(`${birthday}T00:00+09:00`) <= Date.now())) throw new Refusal(badBirthday)
  return { nickname, bio, birthday, gender: number(body.gender) }
}

function checkedRegion({ body, lang }: Call): Partial<SampleUser> {
  if (!body.province_id && !body.city_id) return {}
  const [parent, child] = [body.province_id, body.city_id].map(areaOf)
  if (!parent || child?.pid !== parent.id) throw new Refusal(unknownArea)
  const names = new Set([parent, child].map(({ name }) => placeName(name, lang)))
  return { province_id: parent.id, city_id: child.id, region: [...names].join(' · ') }
}

export default routes({
  'POST /kobanest/user/refresh': signedIn(({ world, user }) => ({
    userinfo: ownRecord(user),
    statistics: {
      dynamic: {
        collection: marksOf(world, 'favorites', user.id).length,
        footprint: marksOf(world, 'footprints', user.id).length,
        coupon: ownCoupons(world, user.id).length,
        concern: followedShops(world, user.id).length,
      },
      notice: unreadCounts(world, user.id),
      order: orderCounts(world, user.id),
    },
  })),

  'POST /kobanest/user/profile': signedIn((call) => {
    const { user, body } = call
    Object.assign(user, checkedTexts(call), checkedRegion(call), body.avatar ? { avatar: text(body.avatar) } : {})
    return { avatar: user.avatar, region_text: user.region, province_id: user.province_id, city_id: user.city_id }
  }),

  'GET /kobanest/common/about': () => ({
    name: 'KOBANEST',
    logo: '/uploads/logo.svg',
    copyright: `© ${new Date().getFullYear()} KOBANEST`,
  }),
})
