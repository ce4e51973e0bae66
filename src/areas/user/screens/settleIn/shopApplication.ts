/*
 * Holds the shape of a shop application and the phone rules around it. `sanitizePhone` is the
 * base: input handling and validation both pass through it, so they agree on what counts as a
 * digit. It leaves the length alone, and the cut to eleven digits happens only in
 * `handlePhoneInput`.
 */
import { withPlainDigits } from '@/lib/typedNumber'

/**
 * Values as the form holds them; `sendShopApplication` trims and cleans them when sending.
 */
export interface ShopApplication {
  name: string
  /**
   * May still contain separators, since both validation and sending clean it again.
   */
  phone: string
  email: string
  company: string
}

/**
 * The conversion has to come first: `\D` matches everything except ASCII 0 to 9, so digits in
 * another form would be deleted rather than kept. A country code is not translated: `+81
 * 90-1234-5678` becomes `819012345678`, which `validatePhone` rejects for its missing leading 0.
 */
export const sanitizePhone = (value: string): string => withPlainDigits(value).replace(/\D/g, '')

/**
 * Cutting after the cleaning keeps separators from using up the limit: `090-1234-5678` is 13
 * characters long but still yields all 11 digits. Digits past the eleventh are dropped without
 * notice.
 */
export const handlePhoneInput = (typed: string): string => sanitizePhone(typed).slice(0, 11)

/** A Japanese number, with its area code. */
export const validatePhone = (value: string): boolean => /^0[1-9]\d{8,9}$/.test(sanitizePhone(value))
