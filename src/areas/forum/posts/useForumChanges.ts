// Tells lists that posts were changed elsewhere. Small, as the start of the app needs it.

import { storedPostListDirty, storedPostLists } from './stored'

let changes = 0
let ownMark = 0
let changedAt = 0

export const forumChangeCount = () => changes
/** Milliseconds; what was asked for earlier is out of date, or meant for another reader. */
export const forumChangedAt = () => changedAt

/** After any change that a list would show: a post published, edited, deleted, pinned; another user signed in. */
export function markForumPostListDirty(): void {
  changes += 1
  changedAt = ownMark = Date.now()
  storedPostLists.remove()
  storedPostListDirty.write(ownMark)
}

/** A guest has signed in. What they like is news, but not where they were: the kept lists stay until the next one opens. */
export const markGuestsPostLists = (): void => void storedPostListDirty.write(Date.now())

/**
 * For a list that stays open: `const takeChanges = useForumChanges()`, and on each show `if (takeChanges()) reload()`.
 * The stored mark is gone once any list has seen it, so each list counts along, too.
 */
export function useForumChanges(): () => boolean {
  let seen = changes
  return () => {
    const mark = storedPostListDirty.read()
    if (mark) storedPostListDirty.remove()
    // Left by another tab, or by an earlier run of the app.
    if (mark && mark !== ownMark) {
      changes += 1
      changedAt = Date.now()
      storedPostLists.remove()
    }
    const changed = seen !== changes
    seen = changes
    return changed
  }
}
