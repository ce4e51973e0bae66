import { type Component, shallowRef } from 'vue'
import { reloadForNewFiles } from '@/app/reloadForNewFiles'
import { withTexts } from '@/i18n/catalog'

/** A component whose file its place does without at first. Show a way to `retry` once it has `failed`. */
export function useLateComponent<T extends Component>(load: () => Promise<{ default: T }>) {
  const component = shallowRef<T>()
  const failed = shallowRef(false)

  async function request(): Promise<void> {
    failed.value = false
    try {
      component.value = (await withTexts(load())).default
    } catch {
      failed.value = true
    }
  }
  void request()

  async function retry(): Promise<void> {
    await request()
    if (failed.value) await reloadForNewFiles()
  }

  return { component, failed, retry }
}
