import { userOf } from '../../data/account/users'
import { idsOf, since } from '../../data/forum/relations'
import { personRow } from '../../data/forum/rows'
import { page, routes, signedIn } from '../../routes'

export default routes({
  'POST /bbs/user_block/list': signedIn(({ world, user, body }) => {
    const blocked = idsOf(world, 'blocks', user.id).flatMap((id) => userOf(world, id) ?? [])
    const rows = blocked.map((other, i) => ({
      id: blocked.length - i,
      blocked_user_id: other.id,
      user: { ...personRow(other), bio: other.bio },
      createtime: since(world, 'blocks', user.id, other.id),
    }))
    return page(rows, body)
  }),
})
