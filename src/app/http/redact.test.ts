import { expect, it } from 'vitest'
import { redact, redactAddress } from './redact'

it('keeps secrets out of the log, wherever they stand', () => {
  const data = { page: 1, password: 'x', list: [{ invite_code: 'x', access_token: null }], user: { Secret: {} } }
  const hidden = '[REDACTED]'
  expect(redact(data)).toEqual({
    page: 1,
    password: hidden,
    list: [{ invite_code: hidden, access_token: hidden }],
    user: { Secret: hidden },
  })
  expect(redactAddress('/x?captcha=12&id=5&token=a%26b')).toBe(`/x?captcha=${hidden}&id=5&token=${hidden}`)
})
