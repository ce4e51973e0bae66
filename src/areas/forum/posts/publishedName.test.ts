import { expect, test } from 'vitest'
import { publishedName } from './publishedName'

test.each([
  ['Cat', true, 'Cat', false],
  [' Cat ', true, 'Cat', false],
  [' ', true, '', false],
  [undefined, true, '', false],
  ['Cat', false, '', true],
  [' ', false, '', false],
  [undefined, false, '', false],
])(
  'begun as %j where aliases are taken: %s, it goes out as "%s", after a question: %s',
  (typed, takes, alias, asks) => {
    const name = publishedName(typed, takes)
    expect([name.alias, !!name.confirm]).toEqual([alias, asks])
  },
)
