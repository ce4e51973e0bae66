import { expect, it } from 'vitest'
import { classifyApiError, firstMessage, pickResponseMessage } from './apiError'

const wait = (retry_after: unknown) => ({ msg: '3', data: { reason: 'order_rate_limited', retry_after } })

it.each([
  ['serverBusy', 502, { msg: 'Bad gateway' }],
  ['requestFailed', 200, '<!DOCTYPE  html><p>Hello'],
  ['requestFailed', 404, { msg: 'x <Body class="a">' }],
  ['', 200, { msg: '<header>' }],
  ['', 429, wait(30)],
  ['rateLimited', 429, wait('30')],
  ['rateLimited', 429, wait(0)],
  ['rateLimited', 200, { msg: '您的操作过于频繁' }],
  ['rateLimited', 200, { message: 'Rate-limit reached' }],
  ['rateLimited', 200, { error: 'allowed: w/10/min.' }],
  ['', 200, { msg: 'new/10/min' }],
  ['imageFormatUnsupported', 200, { data: { failed: [{}, { errMsg: 'Unsupported image format' }] }, msg: 'x' }],
  ['', 200, null],
])('the class is "%s" for HTTP %d with %j', (expected, status, body) => {
  expect(classifyApiError(body, status)).toBe(expected)
})

it('takes the first words that an answer has, failed items only for the class', () => {
  const body = { failed: [{ message: ' too large ' }], msg: ' ', data: { msg: 'partly' } }
  expect(firstMessage(body)).toBe('too large')
  expect(pickResponseMessage(body)).toBe('partly')
  expect(pickResponseMessage({ res: { message: 'inner' } })).toBe('inner')
  expect(pickResponseMessage({ msg: {} }, 'fallback')).toBe('fallback')
})
