import { stored } from '@/platform/storage'

const PUSH_CID_STORAGE_KEY = 'kobanest:push_cid'

/** Written as a record; earlier versions wrote the bare client id. Both read as a text. */
export const storedPushCid = stored<string | object>(PUSH_CID_STORAGE_KEY, '')

export const clearPushBindingState = () => storedPushCid.remove()
