import { useText } from '@/i18n/useText'
import { writeClipboard } from '@/platform/clipboard'
import texts from './texts/common'
import { toast } from './toast'

const t = useText(texts)

/** Copies a text and says so, in the caller's words if it has some: "Link copied". */
export async function copy(text: unknown, done = t('copied'), failed = t('copyFailed')): Promise<boolean> {
  const content = String(text ?? '')
  const copied = !!content && (await writeClipboard(content))
  void toast(copied ? done : failed, { icon: copied ? 'success' : 'error' })
  return copied
}
