// "@name" in a comment that is being written.

import type { Id } from '@/lib/fields'

export interface MentionCandidate {
  id: Id
  /** Empty where the server names nobody: such a candidate can't be picked. */
  name: string
}

const TYPED = /@([^\s@]+)$/
const FINISHED = /@[^\s@]+ $/

/** The word after an "@" at the end of the text. */
export const mentionKeyword = (text: string): string => TYPED.exec(text)?.[1] ?? ''

export const insertMention = (text: string, name: string): string => text.replace(TYPED, () => `@${name} `)

/** Deleting the space after a mention deletes the mention. */
export const withoutBrokenMention = (before: string, text: string): string =>
  text === before.slice(0, -1) && FINISHED.test(before) ? before.replace(FINISHED, '') : text

/** Those of the picked users who still stand in the text: "@Anna" doesn't mention An. */
export const mentionedIn = (text: string, picked: readonly MentionCandidate[]): MentionCandidate[] =>
  picked.filter(({ name }) =>
    text
      .split(`@${name}`)
      .slice(1)
      .some((after) => !/^[\p{L}\p{M}\p{N}]/u.test(after)),
  )
