// Which modules share a file of the build. By itself the build makes one for each set of pages that have something in
// common: a hundred for a post, most of them tiny.

import { readFileSync } from 'node:fs'
import type { Plugin, Rolldown } from 'vite'
import { type RoutePath, routes } from '../src/app/routes.ts'

/** What people send each other in a chat: often somebody's first look at the app. */
export const SENT_PAGES = {
  post: '/pages/forum/v2/postDetails',
  goods: '/pages/product/goods',
  deal: '/pages/apps/groups/goods',
  news: '/pages/article/details',
} satisfies Record<string, RoutePath>

const fileOf = (page: RoutePath) => `/src${page}.vue`
const MAIN = '/src/main.ts'

/** No group has anything in it that only some of these need. */
const EXACT = {
  ...Object.fromEntries(Object.entries(SENT_PAGES).map(([name, page]) => [name, fileOf(page)])),
  old: fileOf('/pages/forum/postDetails'),
  // Comes with every start, once the first screen is drawn.
  cart: '/src/areas/mall/cart/useCartStore.ts',
}

type Modules = Parameters<Rolldown.CodeSplittingNameFunction>[1]

/** By module the files of the pages that need it. */
function readUsers(modules: Modules, root: string, pages: readonly string[]): Map<string, Set<string>> {
  const users = new Map<string, Set<string>>()
  for (const page of pages) {
    const needed = new Set([root + page])
    for (const id of needed) {
      users.set(id, (users.get(id) ?? new Set()).add(page))
      for (const next of modules.getModuleInfo(id)?.importedIds ?? []) needed.add(next)
    }
  }
  return users
}

/**
 * The first screen comes in two files beside the app's entry. What the sent pages need beyond it is grouped by how many
 * others need it, too, or these would load far too much. No two files need each other that way.
 */
export function fileGroups(root: string, staticPages: readonly string[]): Rolldown.CodeSplittingNameFunction {
  const webPages = staticPages.map((page) => `/${page}`)
  const starts = [MAIN, ...Object.values(EXACT), ...webPages, ...routes.map(({ path }) => fileOf(path))]
  let users: ReturnType<typeof readUsers> | undefined
  return (id, modules) => {
    users ??= readUsers(modules, root, starts)
    const pages = users.get(id) ?? new Set()
    const isForWeb = webPages.some((page) => pages.has(page))
    if (pages.has(MAIN)) return id === root + MAIN ? null : isForWeb ? 'base' : 'app'
    const exact = Object.entries(EXACT).filter(([, file]) => pages.has(file))
    if (isForWeb || !exact.length) return null
    const others = pages.size - exact.length
    return [...exact.map(([name]) => name), [1, 4, 12].filter((count) => others >= count).length].join('-')
  }
}

const icons = readFileSync('node_modules/@lucide/vue/dist/esm/lucide-vue.mjs', 'utf8')
const iconFile = (icon: string) => new RegExp(`default as ${icon}\\b.* from '\\./(.*)'`).exec(icons)?.[1]

/** Each icon is imported from its own file: through the list of all, every page would seem to need every icon. */
export const singleIcons: Plugin = {
  name: 'single-icons',
  apply: 'build',
  transform: {
    filter: { code: "from '@lucide/vue'" },
    handler: (code) =>
      code.replace(/import \{([^}]*)\} from '@lucide\/vue'/g, (_, names: string) =>
        (names.match(/\w+/g) ?? [])
          .map((icon) => `import ${icon} from '@lucide/vue/dist/esm/${iconFile(icon)}'`)
          .join('\n'),
      ),
  },
}
