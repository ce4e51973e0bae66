/** What is shared of a post, a product or an invitation. Any part may be empty. */
export interface SharePayload {
  title: string
  text: string
  url: string
}

/** Title, text and address on lines of their own, none of them twice. */
export function buildSystemShareText({ title, text, url }: SharePayload): string {
  const oneLine = (part: string) => part.replace(/\s+/g, ' ').trim()
  return [...new Set([oneLine(title), oneLine(text), url.trim()])].filter(Boolean).join('\n')
}
