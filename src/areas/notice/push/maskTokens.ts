import type { Fields } from '@/lib/fields'
import { TOKEN_FIELDS } from './nativePushResult'

const SECRET_FIELDS = new Set([...TOKEN_FIELDS, 'cid', 'storedCid'])

const mask = (text: string) => (text.length > 18 ? `${text.slice(0, 12)}...${text.slice(-6)}` : text)

/** The details with all tokens and client ids cut short: also where a response or an error message repeats one. */
export function maskTokens(details: Fields): Fields {
  const secrets = new Set<string>()
  const json = JSON.stringify(details, (name, value) => {
    if (SECRET_FIELDS.has(name) && typeof value === 'string' && value.trim()) secrets.add(value.trim())
    return value
  })
  const maskAll = (text: string) => [...secrets].reduce((rest, secret) => rest.split(secret).join(mask(secret)), text)
  return JSON.parse(json, (_, value) => (typeof value === 'string' ? maskAll(value) : value))
}
