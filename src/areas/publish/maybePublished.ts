import { choose } from '@/app/dialogs'
import { useText } from '@/i18n/useText'
import { homepageLink } from '@/links/forum'
import { openPage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import texts from './texts/compose'

const t = useText(texts)

/** For a post whose answer never came: its user can look whether it is out. True for the other button. */
export async function askToLook(otherwise: 'continueEditing' | 'publishAgain'): Promise<boolean> {
  const { id } = useUserStore()
  const answer = await choose({
    title: t('maybePublishedTitle'),
    text: t('maybePublishedDesc'),
    confirm: t('viewOwnPosts'),
    cancel: t(otherwise),
  })
  if (answer === 'confirmed') openPage(homepageLink(id))
  return answer === 'cancelled'
}
