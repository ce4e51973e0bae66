import { expect, test } from 'vitest'
import { getHighlightSegments } from './highlight'

test.each([
  ['Tea and TEA', ' tea ', '[Tea] and [TEA]'],
  ['米 (国産100%)', '(', '米 [(]国産100%)'],
  ['a.b', '*', 'a.b'],
  ['axb a.b', 'a.b', 'axb [a.b]'],
  ['aaa', 'aa', '[aa]a'],
  ['a', '', 'a'],
])('%j with %j typed is marked %j', (text, typed, shown) => {
  expect(
    getHighlightSegments(text, typed)
      .map(({ text, marked }) => (marked ? `[${text}]` : text))
      .join(''),
  ).toBe(shown)
})
