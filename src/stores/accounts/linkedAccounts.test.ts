import { expect, test } from 'vitest'
import { noLinkedAccounts, readBindingStatus } from './linkedAccounts'

test.each([
  [[{ platform: 'google', status: 0 }, 'Apple'], { apple: true }],
  [
    { twitter: 0, google: true, apple: { openid: 'a1' } },
    { google: true, apple: true },
  ],
  [{ list: [{ type: 'x', bind: 'yes' }], total: 1 }, { x: true }],
  [{ x: '已绑定' }, { x: true }],
  [{ x: 'no', Google_Account: [] }, {}],
  [{ provider: 'apple-id' }, { apple: true }],
  [{ apple: { id: 3, is_bind: 0 }, google: {} }, {}],
  [7, {}],
  [{}, {}],
])('reads %j', (data, linked) => {
  expect(readBindingStatus(data)).toEqual({ ...noLinkedAccounts(), ...linked })
})
