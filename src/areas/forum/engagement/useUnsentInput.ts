import { type ShallowRef, shallowRef, watch } from 'vue'
import type { Id } from '@/lib/fields'
import { useUserStore } from '@/stores/user'

/** By post. The page starts anew after a sign-in, and finds here what its reader had entered as a guest. */
const guestInput = new Map<Id, unknown>()

/** What the reader has changed in a post's poll or form and not sent yet. It outlasts reloads of the post. */
export function useUnsentInput<T>(postId: Id): ShallowRef<T | undefined> {
  const input = shallowRef(guestInput.get(postId) as T | undefined) as ShallowRef<T | undefined>
  if (useUserStore().isLoggedIn()) guestInput.delete(postId)
  else watch(input, (value) => guestInput.set(postId, value))
  return input
}
