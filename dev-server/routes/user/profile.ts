import { ownRecord } from '../../data/account/users'
import { routes, signedIn } from '../../routes'

export default routes({
  'POST /kobanest/user/refresh': signedIn(({ user }) => ({ userinfo: ownRecord(user), statistics: {} })),
})
