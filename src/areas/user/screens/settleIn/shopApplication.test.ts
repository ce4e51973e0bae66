/*
 * Checks phone input the way a form would use it: typed text is cleaned and cut first, and the
 * result is then validated.
 */
import { expect, test } from 'vitest'
import { handlePhoneInput, validatePhone } from './shopApplication'

// The first row becomes `0312345678`, ten digits. The second has twelve digits and passes because
// the last is cut off, leaving `09012345678`. The rest fail for one reason each: nine digits, no
// leading 0, and a 0 in second place.
test.each([
  ['03-1234 5678', true],
  ['090123456789', true],
  ['031234567', false],
  ['9012345678', false],
  ['0012345678', false],
])('the phone number typed as %s passes: %s', (typed, passes) => {
  // Validating the raw text instead would change the second row, since twelve digits are too many
  // without the cut.
  expect(validatePhone(handlePhoneInput(typed))).toBe(passes)
})
