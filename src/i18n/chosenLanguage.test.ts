/*
 * Follows the stored language from mirroring the device to holding the user's choice.
 */
import { afterEach, expect, test } from 'vitest'
import { getStoredOrSystemLang, LANG_STORAGE_KEY, setStoredUserLang } from './chosenLanguage'

const speak = (...languages: string[]) => {
  window.kobanestSystem = { languages }
}
afterEach(() => {
  window.kobanestSystem = undefined
})

test('the language follows the device until the user chooses', () => {
  speak('fr', 'ko')
  expect(getStoredOrSystemLang()).toBe('ko-KR')
  speak('vi')
  expect(getStoredOrSystemLang()).toBe('vi-VN')
  expect(localStorage.getItem(LANG_STORAGE_KEY)).toContain('vi-VN')

  // The device still speaks `vi` here, so the next line shows that the choice outranks it.
  expect(setStoredUserLang('en_gb')).toBe('en-US')
  expect(getStoredOrSystemLang()).toBe('en-US')
})
