/** The address of a link that opens the phone's dialler. Whatever is no part of a number is left out. */
export const phoneLink = (number: string): string => `tel:${number.normalize('NFKC').replace(/[^\d+]/g, '')}`
