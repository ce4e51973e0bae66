// A package is code: only what has the digest that the server named may be installed.

import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex } from '@noble/hashes/utils.js'
import { pause } from '@/lib/time'
import { packageSize, readPackage } from '@/platform/packages'
import { nativeValue } from './nativeValue'
import type { ResourceCandidate } from './resourcePackage'

const SLICE = 256 * 1024

/** Reads and digests slice by slice, so that a package of 50 MB neither fills the memory nor holds up the app. */
export async function verifyPackage(
  path: string,
  expected: Pick<ResourceCandidate, 'packageSize' | 'sha256'>,
  onProgress: (percent: number) => void,
  signal: AbortSignal,
): Promise<void> {
  const size = nativeValue(await packageSize(path))
  if (expected.packageSize && size !== expected.packageSize) throw new Error('RESOURCE_SIZE_MISMATCH')
  const digest = sha256.create()
  for (let offset = 0; offset < size; offset += SLICE) {
    const slice = nativeValue(await readPackage(path, offset, Math.min(SLICE, size - offset)))
    signal.throwIfAborted()
    digest.update(Uint8Array.from(atob(slice), (letter) => letter.charCodeAt(0)))
    onProgress(Math.min(100, ((offset + SLICE) / size) * 100))
    await pause()
  }
  if (bytesToHex(digest.digest()) !== expected.sha256) throw new Error('RESOURCE_HASH_MISMATCH')
}
