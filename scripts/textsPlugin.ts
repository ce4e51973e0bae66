// Turns the text files into bundles, one file per language each, so that a phone loads only what it shows: one bundle
// of the text files that the first screen imports, and one per area of all others.
// Checks them on the way: a key given twice, a lost placeholder, or a translation that is missing or was written for
// a text of another meaning stops the build.

import { createHash } from 'node:crypto'
import { mkdirSync, writeFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { type Plugin, runnerImport } from 'vite'
import type { TextEntry, Texts } from '../src/i18n/defineTexts'
import { DERIVED_LANGS, type DerivedLang, type Lang, SUPPORTED_LANGS } from '../src/i18n/languages.ts'
import type { Phrases } from '../src/i18n/phrases'
import { startFiles, withImports } from './chunks.ts'
import { type StartWords, withStartScript } from './startScript.ts'

const textFile = /\/src\/(?:areas\/([^/]+)|(app))\/texts\/[^/]+\.ts$/
const areaOf = (file: string) => textFile.exec(file)?.slice(1).find(Boolean)

interface Catalog {
  files: Map<string, Record<Lang, Record<string, string>>>
  sections: Map<string, string>
  phrases: Record<Lang, Phrases>
}

interface Sources {
  files: Record<string, Texts>
  chineseToJapanese: [string, string][]
  japaneseToChinese: [string, string][]
  fromChinese: Record<string, readonly string[]>
}

const source = `
export const files = import.meta.glob(['/src/app/texts/*.ts', '/src/areas/*/texts/*.ts'], { eager: true, import: 'default' })
export { chineseToJapanese, japaneseToChinese } from '/src/i18n/phrases/visible.ts'
export { default as fromChinese } from '/src/i18n/phrases/fromChinese.ts'
`

const isDerived = (language: Lang): language is DerivedLang => DERIVED_LANGS.some((one) => one === language)

const byLanguage = <L extends Lang, T>(languages: readonly L[], make: (language: L) => T) =>
  Object.fromEntries(languages.map((language) => [language, make(language)])) as Record<L, T>

const placeholders = (text: string) => (text.match(/\{\w+\}/g) ?? []).sort().join()

/** A plural has two forms and goes with a value that the text shows: "{count} {count|post|posts}". */
const hasBrokenPlural = (text: string) =>
  [...text.matchAll(/\{(\w+)\|([^}]*)\}/g)].some(
    ([, name, forms]) => !text.includes(`{${name}}`) || forms.split('|').length !== 2,
  )

/** Two texts with the same Chinese may be a hint and a complaint; then no other language has one text for both. */
const agree = (one: TextEntry, other: TextEntry) =>
  (['en-US', 'ja-JP', 'vi-VN'] as const).some((language) => one[language] === other[language])

async function readCatalog(root: string, report?: (faults: string) => void): Promise<Catalog> {
  const cache = resolve(root, 'node_modules/.cache')
  const entry = resolve(cache, `texts-${process.pid}.ts`)
  mkdirSync(cache, { recursive: true })
  writeFileSync(entry, source)
  const { module } = await runnerImport<Sources>(entry, {
    root,
    configFile: false,
    logLevel: 'error',
    resolve: { alias: { '@': resolve(root, 'src') } },
  })
  return buildCatalog(module, report)
}

function stop(faults: string): never {
  throw new Error(faults)
}

export function buildCatalog(
  { files, chineseToJapanese, japaneseToChinese, fromChinese }: Sources,
  report: (faults: string) => void = stop,
): Catalog {
  const problems: string[] = []
  const dictionary = byLanguage(DERIVED_LANGS, (): Record<string, string> => ({}))
  const rows = Object.entries(files).flatMap(([file, { section, entries }]) =>
    Object.entries(entries ?? {}).map(([key, entry]) => ({ file, section, key: `${section}.${key}`, entry })),
  )
  for (const [chinese, translations] of Object.entries(fromChinese))
    DERIVED_LANGS.forEach((language, i) => {
      dictionary[language][chinese] = translations[i]
    })
  // The texts that every area uses come first, so an area's special wording stays its own.
  // Where Chinese needs no word, another text's ending would stand for nothing at all.
  const lenders = byLanguage(DERIVED_LANGS, (): Record<string, (typeof rows)[number]> => ({}))
  for (const row of rows)
    for (const language of DERIVED_LANGS) {
      const { 'zh-CN': chinese, [language]: text } = row.entry
      if (!chinese || text === undefined || dictionary[language][chinese] !== undefined) continue
      dictionary[language][chinese] = text
      lenders[language][chinese] = row
    }

  const byFile: Catalog['files'] = new Map()
  const sections: Catalog['sections'] = new Map()
  const seen = new Map<string, string>()
  const owner = new Map<string, string>()
  for (const { file, section, key, entry } of rows) {
    const area = areaOf(file) ?? 'app'
    const twice = seen.get(key)
    if (twice) problems.push(`${key} stands in ${twice} and in ${file}`)
    seen.set(key, file)
    if ((owner.get(section) ?? area) !== area)
      problems.push(`the section ${section} has texts in the areas ${owner.get(section)} and ${area} (${file})`)
    owner.set(section, area)
    sections.set(file, section)
    let texts = byFile.get(file)
    if (!texts) {
      texts = byLanguage(SUPPORTED_LANGS, () => ({}))
      byFile.set(file, texts)
    }
    for (const language of SUPPORTED_LANGS) {
      const text = entry[language] ?? (isDerived(language) ? dictionary[language][entry['zh-CN']] : undefined)
      if (text === undefined)
        problems.push(`${key} has no text in ${language}, nor is "${entry['zh-CN']}" translated elsewhere`)
      else if (placeholders(text) !== placeholders(entry['zh-CN']))
        problems.push(`${key} has other placeholders in ${language}`)
      else if (hasBrokenPlural(text)) problems.push(`${key} has a broken plural in ${language}`)
      const lender = isDerived(language) && entry[language] === undefined && lenders[language][entry['zh-CN']]
      if (lender && !agree(lender.entry, entry))
        problems.push(
          `${key} shares nothing but its Chinese with ${lender.key}, so it needs its own text in ${language}`,
        )
      texts[language][key] = text ?? entry['en-US']
    }
  }
  const phrasesInChinese = [...chineseToJapanese.map(([from]) => from), ...japaneseToChinese.map(([, to]) => to)]
  for (const phrase of new Set(phrasesInChinese))
    for (const language of DERIVED_LANGS)
      if (dictionary[language][phrase] === undefined) problems.push(`the phrase "${phrase}" has no text in ${language}`)
  if (problems.length) report(`The text files have faults:\n  ${problems.join('\n  ')}`)

  const toChinese: Record<string, string> = {}
  for (const [chinese, japanese] of chineseToJapanese) if (japanese) toChinese[japanese] ??= chinese
  Object.assign(toChinese, Object.fromEntries(japaneseToChinese))
  const toJapanese = Object.fromEntries(chineseToJapanese.filter(([, japanese]) => japanese))
  // The listed phrases only: the text files' words reach a page by their keys.
  const listed = [...Object.keys(fromChinese), ...phrasesInChinese]
  const phrases = byLanguage(SUPPORTED_LANGS, (language): Phrases => {
    if (isDerived(language))
      return {
        visible: toChinese,
        extended: Object.fromEntries(listed.map((phrase) => [phrase, dictionary[language][phrase]])),
      }
    const visible = { 'zh-CN': toChinese, 'ja-JP': toJapanese, 'en-US': {}, 'vi-VN': {} }[language]
    return { visible, extended: {} }
  })
  return { files: byFile, sections, phrases }
}

const textsOf = (catalog: Catalog, files: string[], language: Lang) =>
  Object.assign({}, ...files.map((file) => catalog.files.get(file)?.[language]))

/** Each text file's bundle. The hash in a bundle's name covers all languages, so the app needs to know one name only. */
export function bundleTexts(catalog: Catalog, firstScreen: Set<string>) {
  const groups = new Map<string, string[]>()
  for (const file of catalog.files.keys()) {
    const group = firstScreen.has(file) ? 'first' : (areaOf(file) ?? 'app')
    groups.set(group, [...(groups.get(group) ?? []), file])
  }
  return [...groups].map(([group, files]) => {
    const texts = byLanguage(SUPPORTED_LANGS, (language) => textsOf(catalog, files, language))
    const hash = createHash('sha256').update(JSON.stringify(texts)).digest('hex').slice(0, 8)
    return { name: `texts-${group}-${hash}`, files, texts }
  })
}

/** JSON.parse of a text is several times faster than the same data as a script. */
const asModule = (value: unknown) => `export default JSON.parse(${JSON.stringify(JSON.stringify(value))})`

export function textsPlugin(): Plugin {
  let root = ''
  let building = false
  let allAtOnce = false
  let report: ((faults: string) => void) | undefined
  let catalog: Promise<Catalog> | undefined
  let bundles: ReturnType<typeof bundleTexts> | undefined
  const read = () => {
    catalog ??= readCatalog(root, report)
    return catalog
  }
  /** A module's path from the project's root; empty for what lies outside. */
  const pathOf = (id: string) => {
    const file = id.replaceAll('\\', '/').split('?')[0]
    return file.startsWith(root) ? file.slice(root.length) : ''
  }
  return {
    name: 'texts',
    enforce: 'pre',
    configResolved(config) {
      root = config.root
      building = config.command === 'build'
      allAtOnce = !!process.env.VITEST
      // Who tries a page out may translate it later.
      if (config.command === 'serve' && !allAtOnce) report = (faults) => config.logger.error(faults)
    },
    async buildStart() {
      catalog = undefined
      bundles = undefined
      // Else each module that needs a text would repeat what is wrong with one.
      if (building) await read()
    },
    resolveId: (id) => (id.startsWith('virtual:texts/') || id.startsWith('virtual:phrases/') ? `\0${id}` : undefined),
    async load(id) {
      const [, kind, name, language] = /^\0virtual:(texts|phrases)\/([^/]+)(?:\/(.+))?$/.exec(id) ?? []
      if (kind === 'phrases') return asModule((await read()).phrases[name as Lang])
      if (kind !== 'texts') return
      // Without a build there are no chunks to tell the first screen by: an area's texts come as a whole.
      if (language) {
        const catalog = await read()
        const files = [...catalog.files.keys()].filter((file) => areaOf(file) === name)
        return asModule(textsOf(catalog, files, language as Lang))
      }
      const file = (code: string) => JSON.stringify(`virtual:texts/${name}/${code}`)
      const register = `import { registerTexts } from '@/i18n/catalog'\n`
      // Unit tests look texts up without opening a page first, so there all languages come along.
      return allAtOnce
        ? register +
            SUPPORTED_LANGS.map((code, i) => `import t${i} from ${file(code)}\n`).join('') +
            `registerTexts('${name}', { ${SUPPORTED_LANGS.map((code, i) => `'${code}': t${i}`).join(', ')} })`
        : register +
            `registerTexts('${name}', { ${SUPPORTED_LANGS.map((code) => `'${code}': () => import(${file(code)})`).join(', ')} })`
    },
    async transform(_code, id) {
      const path = pathOf(id)
      const area = areaOf(path)
      if (!area) return
      const section = (await read()).sections.get(path)
      const register = building
        ? `import { registerTextBundle } from '@/i18n/catalog'\nregisterTextBundle('__BUNDLE_OF_${path}__')`
        : `import 'virtual:texts/${area}'`
      return { code: `${register}\nexport default { section: '${section}' }`, map: null }
    },
    async renderChunk(code, _chunk, _options, { chunks }) {
      const catalog = await read()
      const first = Object.values(chunks).flatMap((chunk) => (chunk.isEntry ? withImports(chunk, chunks) : []))
      bundles ??= bundleTexts(catalog, new Set(first.flatMap(({ moduleIds }) => moduleIds.map(pathOf))))
      const bundleOf = (file: string) => bundles?.find(({ files }) => files.includes(file))?.name ?? ''
      return { code: code.replace(/__BUNDLE_OF_(\S+?\.ts)__/g, (_, file) => bundleOf(file)), map: null }
    },
    generateBundle() {
      for (const { name, texts } of bundles ?? [])
        for (const language of SUPPORTED_LANGS)
          this.emitFile({ type: 'asset', fileName: `assets/${name}.${language}.js`, source: asModule(texts[language]) })
    },
    transformIndexHtml: {
      order: 'post',
      async handler(html, { path, bundle }) {
        if (!html.includes('type="module"')) return undefined
        const catalog = await read()
        const words = byLanguage(SUPPORTED_LANGS, (language): StartWords => {
          const texts = textsOf(catalog, ['/src/app/texts/frame.ts'], language)
          return [texts['frame.pageFailed'], texts['frame.checkConnection'], texts['frame.retry']]
        })
        return withStartScript(html, words, bundle && path === '/index.html' ? startFiles(bundle) : undefined)
      },
    },
    handleHotUpdate({ file, server }) {
      if (!areaOf(file) && !file.includes('/i18n/phrases/')) return
      catalog = undefined
      server.moduleGraph.invalidateAll()
      server.ws.send({ type: 'full-reload' })
      return []
    },
  }
}
