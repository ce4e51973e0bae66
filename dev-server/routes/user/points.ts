import { scoreRowsOf } from '../../data/user/points'
import { page, routes, signedIn } from '../../routes'

export default routes({
  'POST /kobanest/user/scoreLog': signedIn(({ world, user, body }) =>
    page(scoreRowsOf(world, user.id), body, 'list_rows'),
  ),
})
