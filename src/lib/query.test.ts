import { expect, test } from 'vitest'
import { buildQuery, getParam, isAbsoluteUrl, splitAddress } from './query'

test('what is built reads back the same', () => {
  const record = { url: 'https://a.example/?x=1&y=2', name: '東京 都', empty: '' }
  expect({ ...splitAddress(`/pages/a?${buildQuery({ ...record, none: null })}`).query }).toEqual(record)
})

test('odd query texts', () => {
  expect({ ...getParam('id=5&gr=100%&&note=a=b&flag') }).toEqual({ id: '5', gr: '100%', note: 'a=b', flag: '' })
  expect(getParam('').constructor).toBeUndefined()
})

test.each([
  ['https://a.example', true],
  ['//a.example/b', true],
  ['data:image/png;base64,', true],
  ['/bbs/a?url=https://a.example', false],
  ['uploads/a.jpg', false],
])('%s is absolute: %s', (url, absolute) => {
  expect(isAbsoluteUrl(url)).toBe(absolute)
})
