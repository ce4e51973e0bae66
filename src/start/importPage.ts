import type { Component } from 'vue'
import { ENTRY_ROUTE } from '@/app/routes'
import { config } from '@/config'
import { loadTexts, withTexts } from '@/i18n/catalog'
import HomePage from '@/pages/index.vue'

const files = import.meta.glob<{ default: Component }>(['/src/pages/**/*.vue', '!/src/pages/index.vue'])

/**
 * `import()` takes a turn of the browser even for a file that it has, and an empty frame would be drawn meanwhile.
 * Almost everybody starts on the home page: it comes along with the app.
 */
const atHand = new Map<string, Component>([[ENTRY_ROUTE, HomePage]])

/** The page of a route, with its texts. The build has checked that each route has its file. */
export async function importPage(path: string): Promise<Component> {
  if (path === '/debug' && config.debug) return (await withTexts(import('@/areas/debug/DebugPage.vue'))).default
  const page = atHand.get(path) ?? (await files[`/src${path}.vue`]()).default
  atHand.set(path, page)
  await loadTexts()
  return page
}
