// The order of the boards on the compose page, and which one a new post starts on.

import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { normalizeForumBoardName } from '@/areas/forum/boards/forumNames'
import { findChannelForCategory } from '@/areas/forum/listings/channels'
import { isNaishoForumContent } from '@/areas/forum/posts/authorRules'

const DEFAULT_PUBLISH_BOARD_CODE = 'seikatsu'
const PUBLISH_BOARD_PRIORITY_CODES: readonly string[] = ['seikatsu', 'toshi', 'nihon_aruaru']

const codeOf = (board: ForumBoard) => board.code.toLowerCase()

export function prioritizePublishBoards(boards: readonly ForumBoard[]): ForumBoard[] {
  const first = PUBLISH_BOARD_PRIORITY_CODES.flatMap((code) => boards.filter((board) => codeOf(board) === code))
  return [...first, ...boards.filter((board) => !first.includes(board))]
}

/** The board that an address asks for; all empty where it asks for none. */
export interface WantedBoard {
  id: string
  name: string
  channel: string
}

/** By the server's name, or by the one that the reader sees. */
export const isBoardNamed = (board: ForumBoard, name: string): boolean =>
  [board.name, normalizeForumBoardName(board.name)].includes(name)

/** Undefined when the wanted board is not listed, or belongs to another channel than the wanted one. */
export function findWantedBoard(boards: readonly ForumBoard[], { id, name, channel }: WantedBoard) {
  const onChannel = (board: ForumBoard) => findChannelForCategory(board)?.code === channel
  const found =
    boards.find((board) => board.id === id) ??
    boards.find((board) => isBoardNamed(board, name)) ??
    boards.find(onChannel)
  return found && (!channel || onChannel(found)) ? found : undefined
}

export const defaultPublishBoard = (boards: readonly ForumBoard[]): ForumBoard | undefined =>
  boards.find((board) => codeOf(board) === DEFAULT_PUBLISH_BOARD_CODE) ?? boards[0]

/** The secret-talk board, where an author may go by another name. */
export const isNaishoCategory = (board?: ForumBoard): boolean =>
  board?.code === 'naisho' || isNaishoForumContent({ category: board })
