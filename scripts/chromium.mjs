// Finds the browser for the browser tests: the one CHROMIUM_PATH names, else the first on PATH.
// Run as a program, it also installs Debian's when there is none and this is root on a machine with apt-get.

import { execFileSync } from 'node:child_process'
import { accessSync, constants, statSync } from 'node:fs'
import { delimiter, join, resolve } from 'node:path'
import { pathToFileURL } from 'node:url'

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

export function ensureChromium() {
  const found = findChromium()
  if (found) return found
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    console.log('No Chromium found: installing it with apt-get.')
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' }
    const packages = ['chromium', 'chromium-headless-shell', 'fonts-noto-cjk', 'fonts-noto-core']
    execFileSync('apt-get', ['update', '-qq'], { stdio: 'inherit', env })
    execFileSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', ...packages], {
      stdio: ['ignore', 'ignore', 'inherit'],
      env,
    })
    const installed = findChromium()
    if (installed) return installed
  }
  throw new Error(
    'The browser tests need Chromium or Chrome, and none was found.\n' +
      '  Debian or Ubuntu: sudo apt-get install chromium fonts-noto-cjk fonts-noto-core\n' +
      '  Installed elsewhere: CHROMIUM_PATH=/path/to/chrome npm test',
  )
}

if (process.argv[1] && import.meta.url === pathToFileURL(process.argv[1]).href) {
  try {
    console.log(ensureChromium())
  } catch (error) {
    console.error(error.message)
    process.exit(1)
  }
}
