import { expect, it } from 'vitest'
import { resolveManagementAccess } from './managementAccess'

it.each<[unknown, number, boolean, boolean]>([
  [undefined, 0, false, false],
  [{ group_id: 'staff' }, 0, false, false],
  [{ group_id: 1, has_moderator_scope: true }, 1, false, false],
  [{ group_id: '2', has_moderator_scope: '1' }, 2, true, false],
  [{ group_id: 2, has_moderator_scope: false, managed_categories: [7] }, 2, true, false],
  [{ group_id: 2, moderator_categories: [{ id: 7 }] }, 2, true, false],
  [{ group_id: 2, moderator_categories: [], managed_categories: [] }, 2, false, false],
  [{ group_id: 0, userinfo: { group_id: 3 }, managed_categories: [7] }, 3, false, true],
  [{ group_id: '', raw: { group_id: 3 } }, 3, false, true],
])('%j is of group %i, workbench %j, management centre %j', (user, groupId, workbench, centre) => {
  expect(resolveManagementAccess(user)).toMatchObject({
    groupId,
    canEnterModeratorWorkbench: workbench,
    canEnterSuperAdminCenter: centre,
  })
})
