import { createHash } from 'node:crypto'
import { expect, it } from 'vitest'
import { signRequest } from './signature'

const md5 = (text: string) => createHash('md5').update(text).digest('hex')
const key = md5('seed')

it.each([
  ['nothing', '/x', undefined, `/api/x?appKey=${key}`],
  ['own query', '/x?a=1', { b: 2 }, `/api/x?a=1?appKey=${key}&b=2`],
  [
    'all kinds of values',
    '/x',
    { z: 'é &', Z: null, gone: undefined, list: [1, '2'], flag: false },
    `/api/x?Z=&appKey=${key}&flag=false&list=%5B1%2C%222%22%5D&z=%C3%A9%20%26`,
  ],
  ['a forged key', '/x', { appKey: 'mine' }, `/api/x?appKey=${key}`],
  ['half an emoji', '/x', { b: 'a\ud83d' }, `/api/x?appKey=${key}&b=a%EF%BF%BD`],
])('signs %s', (_, url, data, signed) => {
  expect(signRequest(url, data, 'seed')).toBe(md5(signed))
})
