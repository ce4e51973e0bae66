import { useText } from '@/i18n/useText'
import { isEmail } from './credentials'
import texts from './texts/authLinkEmail'

const t = useText(texts)

/** The rules of a form that asks for an e-mail address and the code sent there. */
export const emailRules = {
  email: (email: string) => (!email ? t('emailRequired') : isEmail(email) ? '' : t('emailInvalid')),
  code: (code: string) => (!code ? t('codeRequired') : code.length < 4 ? t('codeIncomplete') : ''),
}
