import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import type { DiscoverSubmitOutcome } from '@/areas/publish/submitOutcome'
import type { Stored } from '@/platform/storage'

/** What differs between writing a new post and editing one. */
export interface ComposeMode {
  /** Whether the form is filled in yet, and else why not. */
  readonly status: { is: 'ready' | 'loading' } | { is: 'blocked'; text: string; retry?: () => void }
  /** Of a new post. */
  readonly onItsWay?: Stored<boolean>
  /** The Cancel button. */
  handleCancel(): Promise<void>
  /** Asked before a tab takes the page's place. */
  mayLeave?: () => Promise<boolean>
  /** The server has accepted the post; the page may be closed by now. */
  saved(): void
  /** Tells the user so, and leaves the page. */
  finish(outcome: DiscoverSubmitOutcome, board: ForumBoard): void
}
