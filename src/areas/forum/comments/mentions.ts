// "@name" in a comment that is being written.

import type { Id } from '@/lib/fields'

export interface MentionCandidate {
  id: Id
  /** Empty where the server names nobody: such a candidate can't be picked. */
  name: string
}

const TYPED = /@([^\s@]+)$/

/** The word after an "@" at the end of the text. */
export const mentionKeyword = (text: string): string => TYPED.exec(text)?.[1] ?? ''

export const insertMention = (text: string, name: string): string => text.replace(TYPED, () => `@${name} `)

/** Deleting the space after the mention of a picked user deletes the mention. */
export function withoutBrokenMention(before: string, text: string, picked: readonly MentionCandidate[]): string {
  const mention = picked.map(({ name }) => `@${name} `).find((last) => before.endsWith(last))
  return mention && text === before.slice(0, -1) ? before.slice(0, -mention.length) : text
}

/** Those of the picked users who still stand in the text: "@Anna" doesn't mention An. */
export const mentionedIn = (text: string, picked: readonly MentionCandidate[]): MentionCandidate[] =>
  picked.filter(({ name }) =>
    text
      .split(`@${name}`)
      .slice(1)
      .some((after) => !/^[\p{L}\p{M}\p{N}]/u.test(after)),
  )
