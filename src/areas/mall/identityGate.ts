import { ask } from '@/app/dialogs'
import { useText } from '@/i18n/useText'
import { openPage } from '@/platform/pages'
import { refreshUser } from '@/session/refreshUser'
import { useUserStore } from '@/stores/user'
import { CERTIFICATE_WALLET_ROUTE, isUserIdentityVerified } from './identityVerification'
import texts from './texts/purchaseVerification'

const t = useText(texts)

/** Whether the user is verified. Where the stored record says no, the server is asked: it may have approved since. */
export async function refreshIdentityVerificationStatus(): Promise<boolean> {
  const verified = () => isUserIdentityVerified(useUserStore().$state)
  return verified() || ((await refreshUser({ quiet: true })).ok && verified())
}

/** Explains why the purchase stops here, and offers the way to the documents. */
export async function showIdentityVerificationGuide(): Promise<void> {
  if (await ask({ title: t('title'), text: t('content'), confirm: t('confirm'), cancel: t('cancel') }))
    openPage(CERTIFICATE_WALLET_ROUTE)
}
