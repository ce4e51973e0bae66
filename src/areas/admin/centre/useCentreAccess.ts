import { type Ref, shallowRef } from 'vue'
import { withData } from '@/app/http/results'
import { getAsAdmin } from '@/areas/admin/api'
import texts from '@/areas/admin/texts/centre'
import { useRefusal } from '@/areas/admin/useRefusal'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { useText } from '@/i18n/useText'
import { numberOf, recordOf } from '@/lib/fields'
import { onPageLoad } from '@/platform/pages'
import { refreshUser } from '@/session/refreshUser'
import { resolveManagementAccess } from '@/stores/managementAccess'
import { useUserStore } from '@/stores/user'
import { USER_GROUP_ID } from '@/stores/userGroups'

const t = useText(texts)

const verifySuperAdminAccess = async () =>
  withData(await getAsAdmin('/bbs/admin/accessStatus'), (data) => {
    const { can_access, group_id } = recordOf(data)
    return can_access === true && numberOf(group_id) === USER_GROUP_ID.SUPER_ADMIN
  })

/** True once the user's record and the server both say that this is an administrator. Everybody else is sent away. */
export function useCentreAccess(): Readonly<Ref<boolean>> {
  const user = useUserStore()
  const managementAccessGranted = shallowRef(false)
  const latest = useLatestRequest()
  const rejectManagementAccess = useRefusal(() => t('noPermissionAccessManagement'))

  onPageLoad(async () => {
    if (!user.isLoggedIn()) return rejectManagementAccess()
    // Where the refresh fails, the stored record counts.
    if (!(await latest.send(() => refreshUser({ quiet: true })))) return
    if (!resolveManagementAccess(user).isSuperAdmin) return rejectManagementAccess()
    const access = await latest.send(verifySuperAdminAccess)
    if (!access) return
    managementAccessGranted.value = access.ok && access.data
    if (!managementAccessGranted.value) rejectManagementAccess(access.ok ? undefined : access)
  })
  return managementAccessGranted
}
