import type { Component } from 'vue'
import { ENTRY_ROUTE } from '@/app/routes'
import { config } from '@/config'
import { loadTexts, withTexts } from '@/i18n/catalog'
import HomePage from '@/pages/index.vue'

/**
 * `import()` takes a turn of the browser even for a file that it has, and an empty frame would be drawn meanwhile.
 * Almost everybody starts on the home page: it comes along with the app.
 */
const atHand = new Map<string, Component>([[ENTRY_ROUTE, HomePage]])

/** The list of all other pages. The first screen does without, but the first tap shouldn't have to wait for it. */
export const importPageList = () => import('./otherPages')

async function importOther(path: string): Promise<Component> {
  const { otherPages } = await importPageList()
  return (await otherPages[`/src${path}.vue`]()).default
}

/** The page of a route, with its texts. The build has checked that each route has its file. */
export async function importPage(path: string): Promise<Component> {
  if (path === '/debug' && config.debug) return (await withTexts(import('@/areas/debug/DebugPage.vue'))).default
  const page = atHand.get(path) ?? (await importOther(path))
  atHand.set(path, page)
  await loadTexts()
  return page
}
