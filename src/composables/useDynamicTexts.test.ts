import { expect, test } from 'vitest'
import { useDynamicTexts } from './useDynamicTexts'

test.each(['__proto__', 'constructor'])('the name %s is a text like any other', (name) => {
  expect(useDynamicTexts(() => [], 'names')(name)).toBe(name)
})
