import { normalizeSupportedLang } from '@/i18n/languages'
import { launchArguments } from '@/platform/launch'
import { useCommonStore } from '@/stores/common'

let handled = ''
/** Until the wanted language is stored, following the stored one would undo it. */
let switching: Promise<void> | undefined

/** The language that a launch argument text asks for, or an empty text. */
export function languageOf(launchText: string): string {
  const fields = launchText.slice(launchText.indexOf('?') + 1).replace(/^[?#]/, '')
  const found = [...new URLSearchParams(fields)].find(([name, value]) => name.toLowerCase() === 'lang' && value.trim())
  return found?.[1].trim() ?? ''
}

/** A launch's language counts once; later the user's own choice wins. At the start it may also be in the first page's query. */
export async function syncLaunchLang(askedByPage = ''): Promise<void> {
  const text = launchArguments()
  const wanted = askedByPage.trim() || (text !== handled && languageOf(text))
  handled = text
  const common = useCommonStore()
  if (wanted && normalizeSupportedLang(wanted) !== common.lang) {
    switching = common.setLang(wanted)
    return switching
  }
  await switching?.catch(() => {})
  await common.syncLang()
}
