import type { Rolldown } from 'vite'
import { SENT_PAGES } from './fileGroups.ts'

/** A chunk of the build and all that it imports statically, however deep. */
export function withImports<Chunk extends { imports: string[] }>(
  chunk: Chunk,
  chunks: Partial<Record<string, Chunk>>,
): Chunk[] {
  const found = new Set([chunk])
  for (const { imports } of found) for (const name of imports) if (chunks[name]) found.add(chunks[name])
  return [...found]
}

/**
 * The scripts, styles and texts that the first screen needs, and those that each page needs beyond them. `{lang}` stands
 * for the language of the texts.
 */
export function neededFiles(bundle: Rolldown.OutputBundle) {
  const all = Object.values(bundle).filter((file) => file.type === 'chunk')
  const chunks = Object.fromEntries(all.map((chunk) => [chunk.fileName, chunk]))
  const filesOf = (chunk: Rolldown.OutputChunk) =>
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
  return { first: [...first], pages }
}

/** What a start asks for along with the app's script: on any page, on each of those that are sent, and on all others. */
export function startFiles(bundle: Rolldown.OutputBundle) {
  const { first, pages } = neededFiles(bundle)
  const list = Object.keys(bundle).filter((file) => file.includes('/otherPages-'))
  return {
    any: first.filter((file) => file.includes('{lang}')),
    '/pages/index': [],
    other: list,
    ...Object.fromEntries(Object.values(SENT_PAGES).map((page) => [page, [...list, ...pages[page]]])),
  }
}
