import type { AskOptions } from '@/app/dialogs'
import texts from '@/areas/forum/texts/publishedName'
import { useText } from '@/i18n/useText'

const t = useText(texts)

interface PublishedName {
  /** The name that is sent along; without one it appears under the account's. */
  alias: string
  /** Asked before it is sent: it was begun under another name, which can't be used here. */
  confirm?: AskOptions
}

/** Under which name a post or comment goes out. Every way to send one asks here. */
export function publishedName(typedName: string | undefined, takesAlias: boolean): PublishedName {
  const name = typedName?.trim() ?? ''
  if (takesAlias || !name) return { alias: name }
  return { alias: '', confirm: { title: t('title'), text: t('text', { name }), confirm: t('confirm') } }
}
