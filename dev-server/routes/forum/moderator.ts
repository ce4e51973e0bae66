/*
 * Lists the boards the signed-in user manages, in the order of the boards and as the usual board
 * rows.
 */
import { boards } from '../../data/forum/boards'
import { boardRow } from '../../data/forum/rows'
import { routes, signedIn } from '../../routes'

export default routes({
  'GET /bbs/moderator/myCategories': signedIn(({ world, user }) =>
    boards
      .filter((board) => user.managed_categories.some(({ id }) => id === board.id))
      .map((board) => boardRow(world, board)),
  ),
})
