// Builds the pages of the phone's app into dist-app/, and packs them into the file by which a running app renews them.
// `npm run package -- trial` takes sample settings, too, and names the file so.

import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { build } from 'vite'
import { zip } from './zip'

const FOLDER = 'dist-app'

const mode = process.argv[2] ?? 'release'
process.env.VITE_NATIVE_APP = '1'
await build({ mode, logLevel: 'warn', build: { outDir: FOLDER } })

const { version } = JSON.parse(readFileSync(`${FOLDER}/version.json`, 'utf8'))
const names = readdirSync(FOLDER, { recursive: true, encoding: 'utf8' })
  .map((name) => name.replaceAll('\\', '/'))
  .filter((name) => !name.endsWith('.br') && statSync(`${FOLDER}/${name}`).isFile())
  .sort()
const file = zip(names.map((name) => ({ name, content: readFileSync(`${FOLDER}/${name}`) })))
const name = `kobanest-${mode === 'release' ? '' : `${mode}-`}${version}.wgt`
writeFileSync(name, file)
console.log(`${FOLDER}/ holds the pages that the shell brings along. The back-end offers ${name} with
  wgtVersion   ${version}
  packageSize  ${file.length}
  sha256       ${createHash('sha256').update(file).digest('hex')}`)
