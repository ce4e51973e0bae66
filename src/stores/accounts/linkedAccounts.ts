// Which providers' accounts are linked to the user's. Back-ends of several ages say it in several shapes.

import { isRecord } from '@/lib/fields'

export const PROVIDERS = ['x', 'google', 'apple'] as const
export type Provider = (typeof PROVIDERS)[number]
export type LinkedAccountStatus = Record<Provider, boolean>

export const noLinkedAccounts = (): LinkedAccountStatus => ({ x: false, google: false, apple: false })

const NAME_FIELDS = ['platform', 'provider', 'type', 'name', 'key']
const STATE_FIELDS = ['is_bind', 'isBound', 'bound', 'bind', 'status', 'value', 'has_bind', 'hasBound']
const ID_FIELDS = ['openid', 'unionid', 'third_id', 'thirdId', 'id']
const LIST_FIELDS = ['list', 'rows', 'bindings', 'items']
const YES = ['1', 'true', 'yes', 'bound', 'bind', '已绑定']

function providerOf(name: unknown): Provider | undefined {
  const word = String(name ?? '')
    .toLowerCase()
    .replace(/[\s_-]/g, '')
  if (word === 'x' || word.includes('twitter')) return 'x'
  return (['google', 'apple'] as const).find((provider) => word.includes(provider))
}

function saysLinked(value: unknown): boolean {
  if (typeof value === 'number') return value === 1
  if (typeof value === 'string') return YES.includes(value.trim().toLowerCase())
  if (Array.isArray(value)) return value.length > 0
  if (isRecord(value)) return Object.keys(value).length > 0
  return !!value
}

/** Undefined when the value is no record, or a record that says nothing of the kind. */
function stateOf(value: unknown): boolean | undefined {
  if (!isRecord(value)) return undefined
  const field = STATE_FIELDS.find((name) => value[name] !== undefined && value[name] !== null)
  if (field) return saysLinked(value[field])
  return ID_FIELDS.some((name) => value[name]) || undefined
}

export function readBindingStatus(data: unknown): LinkedAccountStatus {
  const status = noLinkedAccounts()
  const set = (name: unknown, linked: boolean) => {
    const provider = providerOf(name)
    if (provider) status[provider] = linked
  }
  const visit = (entry: unknown) => {
    if (typeof entry === 'string') set(entry, true)
    if (!isRecord(entry)) return
    set(NAME_FIELDS.map((name) => entry[name]).find(Boolean), stateOf(entry) ?? true)
    for (const [key, value] of Object.entries(entry)) set(key, stateOf(value) ?? saysLinked(value))
  }

  if (Array.isArray(data)) data.forEach(visit)
  else if (isRecord(data)) {
    LIST_FIELDS.map((name) => data[name])
      .find(Array.isArray)
      ?.forEach(visit)
    visit(data)
  }
  return status
}
