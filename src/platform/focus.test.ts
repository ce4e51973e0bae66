import { expect, test } from 'vitest'
import { returnFocus } from './focus'

test('a button that is off for a while keeps its place among the stops of the Tab key, and a heading gets none', () => {
  document.body.innerHTML = '<button disabled></button><h2></h2>'
  const stops = [...document.body.children].map((element) => {
    returnFocus(element)
    return element.getAttribute('tabindex')
  })
  expect(stops).toEqual([null, '-1'])
})
