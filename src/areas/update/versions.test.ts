/*
 * Pins down how versions compare, which of several is the newest, when a build counts as newer and
 * which store link each platform gets. Apart from the newest-version test, the checks are tables
 * whose rows hold the inputs and the expected result, so a new case is a new row.
 */
import { expect, test } from 'vitest'
import { storeLinkOf } from './storeLink'
import { compareResourceVersions, isNewerBuild, selectNewestResourceVersion } from './versions'

// Parts compare as numbers, so 1.10 beats 1.9, and the 7 of the build stays out of it.
test.each([
  ['', '1.0.0', -1],
  ['1.2', '1.2.0', 0],
  ['v1.10 (build 7)', '1.9', 1],
])('%j against %j: %i', (a, b, result) => {
  expect(compareResourceVersions(a, b)).toBe(result)
})

test('the newest of several versions', () => {
  // 1.10 and 1.10.0 tie, and a tie keeps the earlier one.
  expect(selectNewestResourceVersion(' ', '1.2', '1.10', '1.10.0')).toBe('1.10')
  expect(selectNewestResourceVersion('', ' ')).toBe('')
})

// An empty code becomes the number 0 and still decides (0 > 1249 fails), while undefined becomes
// NaN and leaves it to the names.
test.each([
  ['a lower name with a higher code', '1.5.60', 1300, false],
  ['a higher name without a code', '1.5.62', undefined, true],
  ['a higher name with an empty code', '1.5.62', '', false],
  ['a name without digits and a higher code', 'spring', '1250', true],
  ['the same build', '1.5.61', 1249, false],
])('%s', (_case, name, code, newer) => {
  expect(isNewerBuild({ name, code }, { name: '1.5.61', code: '1249' })).toBe(newer)
})

const play = 'play.google.com/store/apps/details?hl=ja&id=com.kobanest.app'
test.each([
  ['ios', { iosLink: ' apps.apple.com/jp/app/id1 ', androidLink: '/a.apk' }, 'https://apps.apple.com/jp/app/id1'],
  ['ios', { iosLink: 'com.kobanest.app', androidLink: '/a.apk' }, ''],
  ['android', { androidLink: '/app/a.apk', googlePlayLink: play }, 'https://files.test/app/a.apk'],
  ['android', { androidLink: '//cdn.test/a.apk' }, 'https://cdn.test/a.apk'],
  ['android', { googlePlayLink: play }, 'market://details?id=com.kobanest.app'],
  ['android', {}, ''],
])('the store on %s for %j', (os, info, link) => {
  expect(storeLinkOf(info, os, 'https://files.test/')).toBe(link)
})
