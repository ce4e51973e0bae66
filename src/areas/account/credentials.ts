// What counts as an e-mail address and as a password.

export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text.trim())

/** The sign-in page takes no more than 32 characters. */
export const isNewPassword = (text: string): boolean => text.length >= 6 && text.length <= 32 && !!text.trim()
