import { userOf, users } from '../../data/account/users'
import type { LogEntry } from '../../data/admin/deed'
import { adminLog } from '../../data/admin/log'
import { asAdmin, isAdmin } from '../../data/admin/rights'
import { staffPage } from '../../data/admin/rows'
import { boardNames } from '../../data/admin/userRow'
import { number, routes } from '../../routes'
import type { World } from '../../world'

const logRow = (world: World, { operatorId, userId, boardIds, detail, ...entry }: LogEntry) => ({
  ...entry,
  operator_name: userOf(world, operatorId)?.nickname,
  user_id: userId,
  user_name: userOf(world, userId)?.nickname,
  detail: { ...detail, category_ids: boardIds, categories: boardNames(boardIds) },
})

export default routes({
  'GET /bbs/admin/adminLogList': asAdmin(({ world, body }) => {
    const found = adminLog(world).filter(
      ({ operatorId, action, createtime }) =>
        (!body.operator_id || operatorId === number(body.operator_id)) &&
        (!body.action || action === body.action) &&
        createtime >= number(body.start_time) &&
        createtime <= (number(body.end_time) || createtime),
    )
    return staffPage(found, body, (entry) => logRow(world, entry))
  }),

  // Former moderators too, as long as the log names them.
  'GET /bbs/admin/adminLogOperatorList': asAdmin(({ world }) =>
    users(world)
      .filter(({ id, group_id }) => group_id > 1 || adminLog(world).some(({ operatorId }) => operatorId === id))
      .sort((a, b) => b.group_id - a.group_id)
      .map((user) => ({ id: user.id, nickname: user.nickname, role: isAdmin(user) ? 'admin' : 'moderator' })),
  ),
})
