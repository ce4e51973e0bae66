// `npm run bench`: the files tests/bench/*.bench.ts, one after the other, in the set-up of the browser tests.

import { defineConfig } from '@playwright/test'
import browserTests from './playwright.config'

export default defineConfig({
  ...browserTests,
  testDir: 'tests/bench',
  testMatch: '*.bench.ts',
  workers: 1,
  timeout: 300_000,
  reporter: './tests/bench/tableReporter.ts',
})
