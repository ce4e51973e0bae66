import { isAdmin } from '../../data/admin/rights'
import { routes, signedIn } from '../../routes'

export default routes({
  'GET /bbs/admin/accessStatus': signedIn(({ user }) => ({ can_access: isAdmin(user), group_id: user.group_id })),
})
