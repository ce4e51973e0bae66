// Which of two versions is newer.

/** The first run of digits with dots between them: "1.5.61" of "v1.5.61 (build 7)". */
const digitsOf = (version: string): string => /\d+(\.\d+)*/.exec(version)?.[0] ?? ''

/** 1, 0 or -1. A text without digits is older than any version above 0. */
export function compareResourceVersions(a: string, b: string): number {
  const [left, right] = [a, b].map((version) => digitsOf(version).split('.').map(Number))
  const length = Math.max(left.length, right.length)
  const differences = Array.from({ length }, (_, i) => (left[i] ?? 0) - (right[i] ?? 0))
  return Math.sign(differences.find(Boolean) ?? 0)
}

export const selectNewestResourceVersion = (...versions: string[]): string =>
  versions
    .map((version) => version.trim())
    .filter(Boolean)
    .reduce((best, version) => (best && compareResourceVersions(version, best) <= 0 ? best : version), '')

interface Build {
  name: string
  /** A whole number; absent when nobody told one. */
  code?: number | string | null
}

/** A build under a lower name is never newer. Beyond that the codes decide, or the names where a code is missing. */
export function isNewerBuild(published: Build, running: Build): boolean {
  const named = !!digitsOf(published.name) && !!digitsOf(running.name)
  const byName = named ? compareResourceVersions(published.name, running.name) : 0
  if (byName < 0) return false
  const [code, own] = [published.code, running.code].map((code) => Number(code ?? Number.NaN))
  return Number.isFinite(code) && Number.isFinite(own) ? code > own : byName > 0
}
