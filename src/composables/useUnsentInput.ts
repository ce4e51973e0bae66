import { type ShallowRef, shallowRef, watch } from 'vue'
import { useUserStore } from '@/stores/user'

/** A page starts anew after a sign-in, and finds here what its reader had entered as a guest. */
const guestInput = new Map<string, unknown>()

/** What the user has entered and not sent yet. `key` names the form, such as by its post's id. */
export function useUnsentInput<T>(key: string): ShallowRef<T | undefined> {
  const input = shallowRef(guestInput.get(key) as T | undefined) as ShallowRef<T | undefined>
  if (useUserStore().isLoggedIn()) guestInput.delete(key)
  else watch(input, (value) => guestInput.set(key, value))
  return input
}
