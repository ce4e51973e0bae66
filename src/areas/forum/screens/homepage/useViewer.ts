// Who looks at a homepage. Somebody may sign in or out, or switch accounts, while the page lies under another one.
import { computed, onScopeDispose, ref, watch } from 'vue'
import { storedUser } from '@/stores/stored'
import { useUserStore } from '@/stores/user'

/** `onChange` makes the page start over for the new viewer. */
export function useViewer(userId: () => string, onChange: () => unknown) {
  const user = useUserStore()
  let closed = false

  /** Empty for a guest, and while another tab of the browser has signed somebody else in. */
  function whoNow(): string {
    const kept = storedUser.read()
    const same = !!kept && String(kept.id) === String(user.id) && kept.token === user.token
    return same && user.isLoggedIn() ? String(user.id) : ''
  }
  const viewerId = ref(whoNow())

  /** True when the page has started over. */
  function viewerChanged(): boolean {
    const now = whoNow()
    if (now === viewerId.value) return false
    viewerId.value = now
    onChange()
    return true
  }

  /** `const current = holdViewer()` before a call, and after it nothing happens unless `current()`. */
  function holdViewer(): () => boolean {
    const then = whoNow()
    return () => !closed && whoNow() === then
  }

  watch(() => [user.id, user.token, user.isLogin], viewerChanged)
  onScopeDispose(() => {
    closed = true
  })

  const isSelf = computed(() => !!viewerId.value && viewerId.value === userId())
  return { viewerId, isSelf, viewerChanged, holdViewer }
}
