import type { Component } from 'vue'
import { ENTRY_ROUTE } from '@/app/routes'
import { config } from '@/config'
import { withTexts } from '@/i18n/catalog'
import HomePage from '@/pages/index.vue'

const files = import.meta.glob<{ default: Component }>(['/src/pages/**/*.vue', '!/src/pages/index.vue'])

/** The page of a route, with its texts. The build has checked that each route has its file. */
export async function importPage(path: string): Promise<Component> {
  // Almost everybody starts there: it comes along with the app.
  if (path === ENTRY_ROUTE) return withTexts(Promise.resolve(HomePage))
  if (path === '/debug' && config.debug) return (await withTexts(import('@/areas/debug/DebugPage.vue'))).default
  return (await withTexts(files[`/src${path}.vue`]())).default
}
