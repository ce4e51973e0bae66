import type { NativeAnswer } from '@/platform/native'

/** For steps of which each needs the one before: what the phone could not do ends them all. */
export function nativeValue<T>(answer: NativeAnswer<T>): T {
  if (answer.is === 'done') return answer.value
  throw new Error(answer.is === 'failed' ? answer.code || answer.message : 'RESOURCE_OPERATION_UNAVAILABLE')
}
