/*
 * Both ways need a bridge with the consent version that the app's question describes. On Android
 * the stored consent is read first, and a refusal also drops the registrations that still wait to
 * be reported.
 */
import { choose } from '@/app/dialogs'
import { toast } from '@/app/toast'
import texts from '@/areas/ads/texts/privacy'
import { useText } from '@/i18n/useText'
import { openAppSettings, systemInfo } from '@/platform/device'
import { knowsConsentVersion, readConsent, storeConsent } from './adMeasurement'
import { storedGoogleRegistration, storedMetaRegistration } from './stored'

const t = useText(texts)
let asking = false

/** Lets the user change the consent: iOS has it in its settings, Android asks. It counts from the app's next show. */
export async function chooseAdMeasurement(): Promise<void> {
  if (!(await knowsConsentVersion())) return
  if (systemInfo().os === 'ios') await openAppSettings()
  else await askForConsent()
}

async function askForConsent(): Promise<void> {
  const consent = await readConsent()
  // `asking` is tested after the wait and set at once, so of two overlapping calls only one opens
  // the question.
  if (!consent || consent === 'unknown' || asking) return
  asking = true
  const answer = await choose({
    title: t('measurementTitle'),
    text: t('measurementQuestion'),
    confirm: t('allow'),
    cancel: t('decline'),
  })
  asking = false
  if (answer === 'dismissed') return
  // The records go before the refusal is saved, so they are gone even if saving fails.
  if (answer === 'cancelled') {
    storedGoogleRegistration.remove()
    storedMetaRegistration.remove()
  }
  // Only a plain `false` counts as failure; a bridge that answers nothing causes no message.
  if ((await storeConsent(answer === 'confirmed')) === false) void toast(t('saveError'))
}
