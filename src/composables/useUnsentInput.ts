import { onScopeDispose, type Reactive, reactive } from 'vue'
import { usePage, visits } from '@/platform/pages'
import { useUserStore } from '@/stores/user'

/** By user and form. In memory alone: it outlives a session, but not the app. */
const unsent = new Map<string, object>()

/**
 * What the user enters and has not sent yet, as a record to write into: `const draft = useUnsentInput('feedback',
 * () => ({ text: '' }))`. The key names the form, such as by its post's id. A page starts anew when the session ends or
 * the user changes. The same user then finds the record here again, and nobody else; what a guest has entered goes to
 * whoever signs in. Leaving the page drops it. With `forAnybody` the next user finds it, too.
 */
export function useUnsentInput<T extends object>(
  key: string,
  empty: () => T,
  { forAnybody = false } = {},
): Reactive<T> {
  const page = usePage()
  const user = useUserStore()
  const currentId = () => (user.isLoggedIn() && !forAnybody ? user.id : 0)
  const userId = currentId()
  const [own, guests] = [`${userId}:${key}`, `0:${key}`]
  const input = (unsent.get(guests) ?? unsent.get(own) ?? reactive(empty())) as Reactive<T>
  unsent.delete(guests)
  unsent.set(own, input)

  onScopeDispose(() => {
    const startsAnew = visits.value.some(({ id }) => id === page.id)
    if (!startsAnew && currentId() === userId && unsent.get(own) === input) unsent.delete(own)
  })
  return input
}
