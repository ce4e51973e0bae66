import { MERCHANT_CONSOLE_PATH } from '@/app/links/webFrame'
import { config } from '@/config'

const ADDRESS = /^(https?):\/\/([^/?#@]+)(\/[^?#]*)?(?:\?([^#]*))?(?:#.*)?$/i
const TICKET = /(^|&)ticket=[\da-f]{64}(&|$)/i

/** Only the console's own entry, with a ticket, may be opened under its name. */
export function isAllowedMerchantConsoleUrl(address: string, rootDomain = config.rootDomain): boolean {
  const text = address.trim()
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is kept out
  if (/[\u0000-\u0020\\]/.test(text)) return false
  const [, scheme = '', authority = '', path, query = ''] = ADDRESS.exec(text) ?? []
  const host = authority.toLowerCase().replace(/:\d+$/, '')
  const isLocal = host === 'localhost' || host === '127.0.0.1'
  const isOurs = scheme.toLowerCase() === 'https' && `.${host}`.endsWith(`.${rootDomain}`)
  return (isLocal || isOurs) && path === MERCHANT_CONSOLE_PATH && TICKET.test(query)
}
