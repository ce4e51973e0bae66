// Writes page-files.json for src/start/prefetchPages.ts: the files that each route needs beyond the first screen's.
// A route without a page stops the build, and so does a page without a route.

import type { Plugin } from 'vite'
import { routes } from '../src/app/routes.ts'
import { withImports } from './chunks.ts'

/** A start on another page than the home page needs their list at once: it comes along with the app's script. */
function preloadList(href: string): void {
  if (!/^(#\/pages\/index.*)?$/.test(location.hash))
    document.head.append(Object.assign(document.createElement('link'), { rel: 'modulepreload', crossOrigin: '', href }))
}

export const pageFilesPlugin: Plugin = {
  name: 'page-files',
  transformIndexHtml(_html, { path, bundle }) {
    const list = Object.values(bundle ?? {}).find(({ name }) => name === 'otherPages')
    if (path !== '/index.html' || !list) return
    return [{ tag: 'script', children: `(${preloadList})('./${list.fileName}')`, injectTo: 'head-prepend' }]
  },
  generateBundle: {
    // After Vite has dropped the chunks that held nothing but styles.
    order: 'post',
    handler(_options, bundle) {
      const all = Object.values(bundle).filter((file) => file.type === 'chunk')
      const chunks = Object.fromEntries(all.map((chunk) => [chunk.fileName, chunk]))
      const filesOf = (chunk: (typeof all)[number]) =>
        withImports(chunk, chunks).flatMap(({ fileName, viteMetadata, code }) => [
          fileName,
          ...(viteMetadata?.importedCss ?? []),
          ...(code.match(/texts-\w+-[0-9a-f]{8}/g) ?? []).map((name) => `assets/${name}.{lang}.js`),
        ])
      const first = new Set(all.filter(({ isEntry, name }) => isEntry && name === 'index').flatMap(filesOf))
      const pages: Record<string, string[]> = {}
      for (const chunk of all)
        for (const id of chunk.moduleIds) {
          const route = /\/src(\/pages\/[^?]+)\.vue$/.exec(id.replaceAll('\\', '/'))?.[1]
          if (route) pages[route] = [...new Set(filesOf(chunk))].filter((file) => !first.has(file))
        }
      const lacking = routes.filter(({ path }) => !(path in pages)).map(({ path }) => `src${path}.vue`)
      if (lacking.length) this.error(`The route table names pages that have no file: ${lacking.join(', ')}`)
      const unknown = Object.keys(pages).filter((page) => !routes.some(({ path }) => path === page))
      if (unknown.length) this.error(`The route table (src/app/routes.ts) lacks these pages: ${unknown.join(', ')}`)
      this.emitFile({ type: 'asset', fileName: 'page-files.json', source: JSON.stringify(pages) })
    },
  },
}
