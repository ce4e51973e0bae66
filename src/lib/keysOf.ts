/** Keys for the rows of a list of texts, in which one may stand twice. */
export const keysOf = (texts: readonly string[]) =>
  texts.map((text, i) => (texts.indexOf(text) === i ? text : `${text} ${i}`))
