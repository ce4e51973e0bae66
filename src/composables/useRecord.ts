import { getCurrentInstance, isReactive, onBeforeMount, shallowReactive } from 'vue'
import { isRefusal, type Result, tellLoadFailure } from '@/app/http/results'
import { changesSince } from './changesSince'
import { newsIn, onLostAnswer } from './lostAnswers'
import { useLatestRequest } from './useLatestRequest'

export interface RemoteRecord<T> {
  /** Undefined until the first response. It stays while a reload runs, and when that fails. */
  data: T | undefined
  state: 'idle' | 'loading' | 'failed' | 'loaded'
  /** Why the last request failed, in the server's words where it has some. */
  problem: string
  /** The last request failed by the server's no: the connection is fine. */
  refused: boolean
  /** Loads, or reloads. The newest request wins. */
  load(): Promise<void>
  /** Shows what an action has changed, without a reload. A response on its way is older, and fills in around it. */
  update(changes: Partial<T>): void
  /** Forgets the data and the request on its way: before loading another record. */
  clear(): void
}

interface RecordOptions<T> {
  /** False: nothing is requested until `load()`. */
  immediate?: boolean
  /** From a cache; shown until the response is there. */
  initial?: T
  /** A failed reload shows no toast. */
  quiet?: boolean
}

/** What a page loads in one go: `const order = useRecord(() => fetchOrder(page.query.id))`, drawn by `RecordView`. */
export function useRecord<T>(
  fetchRecord: () => Promise<Result<T>>,
  { immediate = true, initial, quiet }: RecordOptions<T> = {},
): RemoteRecord<T> {
  const latest = useLatestRequest()
  let isLoaded = false

  /** True when the server has answered. `unseen` leaves everything as it is until then. */
  async function request(unseen = false): Promise<boolean> {
    const before = unseen && JSON.stringify(record.data)
    const withChanges = changesSince(record.data)
    const result = await latest.send(fetchRecord)
    if (!result || (unseen && !result.ok && !isRefusal(result))) return false
    if (result.ok) {
      isLoaded = true
      const data = withChanges(record.data, result.data)
      Object.assign(record, { state: 'loaded', data: before === JSON.stringify(data) ? record.data : data })
    } else Object.assign(record, { state: 'failed', problem: result.message, refused: isRefusal(result) })
    // Without data, the failed state says it.
    if (record.data !== undefined && !quiet) tellLoadFailure(result)
    return true
  }

  onLostAnswer(async () => {
    if (!isLoaded) return false
    const before = newsIn(record.data)
    return record.state !== 'loading' && (await request(true)) ? newsIn(record.data) !== before : undefined
  })

  const record: RemoteRecord<T> = shallowReactive({
    data: initial,
    state: initial === undefined ? 'idle' : 'loaded',
    problem: '',
    refused: false,
    async load() {
      Object.assign(record, { state: 'loading', problem: '', refused: false })
      await request()
    },
    update(changes) {
      if (!record.data) return
      // Whoever holds a reactive record, such as a post, sees the change as well.
      if (isReactive(record.data)) Object.assign(record.data, changes)
      else record.data = { ...record.data, ...changes }
      if (record.state === 'failed') Object.assign(record, { state: 'loaded', problem: '' })
    },
    clear() {
      latest.cancel()
      Object.assign(record, { state: 'idle', problem: '', data: undefined })
    },
  })

  // After the component's setup, so that `fetchRecord` may use what is declared further down.
  if (immediate && getCurrentInstance()) onBeforeMount(() => void record.load())
  else if (immediate) void record.load()
  return record
}
