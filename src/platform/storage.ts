// The phone's key-value storage. Values are declared where they belong, with key and default, and read as the default
// when what lies there is broken or of another kind. A small store fills up: then values that can be rebuilt make room.

interface Kinds {
  string: string
  number: number
  boolean: boolean
  record: object | null
  list: unknown[]
}

type Value = Kinds[keyof Kinds]
/** `''` stands for any text, not for the empty one. */
type KindOf<T> = T extends string ? string : T extends number ? number : T extends boolean ? boolean : T

export interface Stored<T> {
  key: string
  read(): T
  /** Whether anything lies there. */
  exists(): boolean
  /** False when the phone refused it; the value is then kept until the app ends. */
  write(value: T): boolean
  remove(): void
}

/** What the phone refused to write or remove lives here, so that the running app still works. */
const refused = new Map<string, string | null>()

// Listed in the store itself, so that they are known in a run that never loads their declaration.
const REBUILDABLE_KEYS = 'kobanest:rebuildable-keys'

function readRaw(key: string): string | null {
  const held = refused.get(key)
  if (held !== undefined) return held
  try {
    return localStorage.getItem(key)
  } catch {
    return null
  }
}

function writeRaw(key: string, raw: string | null): boolean {
  try {
    if (raw === null) localStorage.removeItem(key)
    else localStorage.setItem(key, raw)
    refused.delete(key)
    return true
  } catch {
    return false
  }
}

function parse(raw: string | null): unknown {
  if (raw === null) return undefined
  try {
    return JSON.parse(raw)
  } catch {
    // Plain texts are written by web pages beside the app and by earlier versions.
    return raw
  }
}

const isRecord = (value: unknown) => typeof value === 'object' && !Array.isArray(value)

const readers: { [K in keyof Kinds]: (value: unknown, raw: string | null) => Kinds[K] | undefined } = {
  string: (value, raw) => (typeof value === 'string' ? value : value === null ? undefined : (raw ?? undefined)),
  number: (value) => (value !== '' && value !== null && Number.isFinite(Number(value)) ? Number(value) : undefined),
  boolean: (value) => (typeof value === 'boolean' ? value : value === 1 || value === 'true' ? true : undefined),
  record: (value) => {
    const inner = typeof value === 'string' ? parse(value) : value
    return isRecord(inner) ? (inner as object | null) : undefined
  },
  list: (value) => {
    const inner = typeof value === 'string' ? parse(value) : value
    return Array.isArray(inner) ? inner : undefined
  },
}

function keysIn(list: string): string[] {
  const keys = parse(readRaw(list))
  return Array.isArray(keys) ? keys.map(String) : []
}

function addKeyTo(list: string, key: string): void {
  const keys = keysIn(list)
  if (!keys.includes(key)) save(list, JSON.stringify([...keys, key]))
}

function remove(key: string): void {
  if (!writeRaw(key, null)) refused.set(key, null)
}

function save(key: string, raw: string): boolean {
  do {
    if (writeRaw(key, raw)) return true
  } while (makeRoom(key))
  refused.set(key, raw)
  return false
}

/** Drops one value that can be rebuilt, the largest first. */
function makeRoom(except: string): boolean {
  const largest = keysIn(REBUILDABLE_KEYS)
    .filter((key) => key !== except)
    .map((key) => ({ key, size: readRaw(key)?.length ?? 0 }))
    .sort((a, b) => b.size - a.size)[0]
  return !!largest?.size && writeRaw(largest.key, null)
}

function kindOf(value: Value): keyof Kinds {
  if (Array.isArray(value)) return 'list'
  const type = typeof value
  return type === 'string' || type === 'number' || type === 'boolean' ? type : 'record'
}

/** `stored('kobanest:seen', false)`, `stored<Draft | null>('kobanest:draft', null, { read: readDraft })` */
export function stored<T extends Value>(
  key: string,
  fallback: T,
  options: {
    /** A cache: it makes room when the store is full. */
    rebuildable?: boolean
    /** Checks the fields of a record or list, which another version of the app may have written. */
    read?: (value: unknown) => NoInfer<T>
  } = {},
): Stored<KindOf<T>> {
  const read = readers[kindOf(fallback)]
  return {
    key,
    read() {
      const raw = readRaw(key)
      const value = read(parse(raw), raw) ?? undefined
      if (value === undefined) return structuredClone(fallback) as KindOf<T>
      return (options.read ? options.read(value) : value) as KindOf<T>
    },
    exists: () => readRaw(key) !== null,
    write(value) {
      if (options.rebuildable) addKeyTo(REBUILDABLE_KEYS, key)
      return save(key, JSON.stringify(value))
    },
    remove: () => remove(key),
  }
}

/** Those that the phone has refused, too. */
export function storedKeys(): string[] {
  try {
    return [...new Set([...Object.keys(localStorage), ...refused.keys()])]
  } catch {
    return [...refused.keys()]
  }
}

/** Drops the values whose key begins so, except those to keep. For stores with one value per record. */
export function dropStored(prefix: string, keep: (key: string) => boolean): void {
  for (const key of storedKeys()) if (key.startsWith(prefix) && !keep(key)) writeRaw(key, null)
}

/** Runs when another tab of the same browser has changed the value. */
export function onChangeElsewhere({ key }: Stored<unknown>, run: () => void): () => void {
  const listener = (event: StorageEvent) => {
    if (event.storageArea === localStorage && (event.key === key || event.key === null)) run()
  }
  addEventListener('storage', listener)
  return () => removeEventListener('storage', listener)
}

/** For this tab alone: it outlives a reload, and goes with the tab. What finds no room is not kept. */
export function storedListInTab(key: string) {
  return {
    read(): unknown[] {
      try {
        return readers.list(parse(sessionStorage.getItem(key)), null) ?? []
      } catch {
        return []
      }
    },
    write(values: unknown[]): void {
      try {
        sessionStorage.removeItem(key)
        if (values.length) sessionStorage.setItem(key, JSON.stringify(values))
      } catch {
        // Full, or a browser without storage.
      }
    },
  }
}
