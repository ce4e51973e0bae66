/** Fills "{name}" with the value of that name, or with nothing. */
export const format = (text = '', values: Record<string, unknown> = {}): string =>
  text.replace(/\{(\w+)\}/g, (_, name) => String(values[name] ?? ''))
