import { normalizeSupportedLang } from '@/i18n/languages'
import { splitAddress } from '@/lib/query'
import { launchArguments } from '@/platform/launch'
import { useCommonStore } from '@/stores/common'

let handled = ''

/** The language that a launch argument text asks for. It counts once: later the user's own choice stands. */
export function languageOf(launchText: string): string {
  const { query } = splitAddress(launchText.includes('?') ? launchText : `?${launchText.replace(/^#/, '')}`)
  const name = Object.keys(query).find((name) => name.toLowerCase() === 'lang' && query[name].trim())
  return name ? query[name].trim() : ''
}

export async function syncLaunchLang(): Promise<void> {
  const text = launchArguments()
  const wanted = text !== handled && languageOf(text)
  handled = text
  if (wanted && normalizeSupportedLang(wanted) !== useCommonStore().lang) await useCommonStore().setLang(wanted)
  else await useCommonStore().syncLang()
}
