// Some boards take posts only from users whose identity document has been approved.

import { ask } from '@/app/dialogs'
import { useText } from '@/i18n/useText'
import { flagOf, isRecord, recordOf } from '@/lib/fields'
import { openPage } from '@/platform/pages'
import { refreshUser } from '@/session/refreshUser'
import { useUserStore } from '@/stores/user'
import texts from './texts/realname'

const FORUM_CERTIFICATE_WALLET_ROUTE = '/pages/user/setting/certificate'

export const getForumRealnameCopy = useText(texts)

const isForumUserIdentityVerified = (user: unknown): boolean => flagOf(recordOf(user).is_verified)

export function isForumRealnameRequiredResponse(body: unknown): boolean {
  const { data, need_realname } = recordOf(body)
  return flagOf(isRecord(data) ? data.need_realname : need_realname)
}

/** Null when the server didn't tell; it then decides on the post itself. */
export async function refreshForumIdentityVerificationStatus(): Promise<boolean | null> {
  const user = useUserStore()
  if (isForumUserIdentityVerified(user.$state)) return true
  return (await refreshUser({ quiet: true })).ok ? isForumUserIdentityVerified(user.$state) : null
}

/** True when the user went to the certificate wallet. The page below keeps its form. */
export async function showForumRealnameGuide(message = ''): Promise<boolean> {
  const t = getForumRealnameCopy
  const text = message.trim() || t('content')
  const confirmed = await ask({ title: t('title'), text, confirm: t('confirm'), cancel: t('cancel') })
  return confirmed && openPage(FORUM_CERTIFICATE_WALLET_ROUTE)
}
