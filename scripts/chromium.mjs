// Finds the browser for the browser tests: the one CHROMIUM_PATH names, else the first on PATH, else Playwright's own.
// Run as a program, it also installs one when there is none: Debian's for root on a machine that has it, or Playwright's.

import { spawnSync } from 'node:child_process'
import { accessSync, constants, statSync } from 'node:fs'
import { delimiter, join, resolve } from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'

// The headless shell comes first: it needs less than half the processor time of the whole browser.
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'microsoft-edge',
]

function program(path) {
  try {
    accessSync(path, constants.X_OK)
    return statSync(path).isFile()
  } catch {
    return false
  }
}

function onPath(name) {
  return (process.env.PATH ?? '')
    .split(delimiter)
    .filter(Boolean)
    .map((folder) => join(folder, name))
    .find(program)
}

export function findChromium() {
  const named = process.env.CHROMIUM_PATH
  if (named) {
    if (!program(named)) throw new Error(`CHROMIUM_PATH names ${named}, which is no program.`)
    return resolve(named)
  }
  for (const name of names) {
    const path = onPath(name)
    if (path) return path
  }
}

async function playwrightHasOne() {
  const { chromium } = await import('@playwright/test')
  return chromium.launch().then(
    (browser) => browser.close().then(() => true),
    () => false,
  )
}

/** The browser's path, or nothing where Playwright finds its own. */
export async function ensureChromium() {
  const found = findChromium()
  if (found || (await playwrightHasOne())) return found

  const hasApt = process.getuid?.() === 0 && onPath('apt-get')
  if (hasApt) {
    console.log('No Chromium found: installing it with apt-get.')
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }
    const apt = (...args) => spawnSync('apt-get', ['-qq', ...args], { stdio: ['ignore', 'ignore', 'inherit'], env })
    const install = (...packages) => apt('install', '-y', '--no-install-recommends', ...packages)
    // Ubuntu lacks chromium-common, and gets Playwright's: its own Chromium comes as a snap.
    const packages = ['chromium', 'chromium-common', 'fonts-noto-cjk', 'fonts-noto-core']
    apt('update')
    // Debian 11 has no headless shell.
    if (install('chromium-headless-shell', ...packages).status !== 0) install(...packages)
    const installed = findChromium()
    if (installed) return installed
  }

  const playwright = fileURLToPath(import.meta.resolve('@playwright/test/cli'))
  const options = ['--only-shell', ...(hasApt ? ['--with-deps'] : [])]
  spawnSync(process.execPath, [playwright, 'install', ...options, 'chromium'], { stdio: 'inherit' })
  if (await playwrightHasOne()) return undefined
  throw new Error(
    'The browser tests need Chromium or Chrome, and none was found.\n' +
      '  Debian or Ubuntu: sudo apt-get install chromium fonts-noto-cjk fonts-noto-core\n' +
      '  Installed elsewhere: CHROMIUM_PATH=/path/to/chrome npm test',
  )
}

if (process.argv[1] && import.meta.url === pathToFileURL(process.argv[1]).href) {
  try {
    console.log((await ensureChromium()) ?? "Playwright's Chromium")
  } catch (error) {
    console.error(error.message)
    process.exit(1)
  }
}
