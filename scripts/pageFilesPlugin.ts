// Writes page-files.json for src/start/prefetchPages.ts: the files that each route needs beyond the first screen's.
// A route without a page stops the build, and so does a page without a route.

import type { Plugin } from 'vite'
import { routes } from '../src/app/routes.ts'
import { neededFiles } from './chunks.ts'

export const pageFilesPlugin: Plugin = {
  name: 'page-files',
  generateBundle: {
    // After Vite has dropped the chunks that held nothing but styles.
    order: 'post',
    handler(_options, bundle) {
      const { pages } = neededFiles(bundle)
      const lacking = routes.filter(({ path }) => !(path in pages)).map(({ path }) => `src${path}.vue`)
      if (lacking.length) this.error(`The route table names pages that have no file: ${lacking.join(', ')}`)
      const unknown = Object.keys(pages).filter((page) => !routes.some(({ path }) => path === page))
      if (unknown.length) this.error(`The route table (src/app/routes.ts) lacks these pages: ${unknown.join(', ')}`)
      this.emitFile({ type: 'asset', fileName: 'page-files.json', source: JSON.stringify(pages) })
    },
  },
}
