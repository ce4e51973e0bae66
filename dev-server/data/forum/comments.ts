// What people answered. Each post draws its comments from the lines that fit its kind.
import { sample, type World } from '../../world'
import { sampleUserIds } from '../account/users'
import { linesOf } from './postFiles'
import { luck, posts, type SamplePost } from './posts'

export interface SampleComment {
  id: number
  postId: number
  userId: number
  content: string
  /** Seconds */
  createtime: number
  likes: number
  /** From 1, by time. */
  floor: number
}

const lines = linesOf('comments.txt').map((line) => {
  const [kind, by, content] = line.split('|').map((cell) => cell.trim())
  return { kind, by, content }
})

function kindOf({ board, details, title }: SamplePost): string {
  if (details.intent_code) return 'list'
  return ['tasukeai', 'visa', 'tax', 'health', 'tech', 'local-help', 'lost'].includes(board.code) ||
    /[?？]$/.test(title)
    ? 'ask'
    : 'tell'
}

export const comments = sample((world: World): SampleComment[] => {
  const now = Math.floor(Date.now() / 1000)
  let last = 900_000
  return posts(world).flatMap((post) => {
    const fitting = lines.filter(({ kind }) => kind === kindOf(post))
    const wanted = post.comments ?? Math.floor(luck(`${post.content}comments`) ** 2 * (post.title ? 14 : 4))
    // Nobody says two things under one post.
    return fitting
      .map((line) => ({ line, order: luck(post.content + line.content) }))
      .sort((a, b) => a.order - b.order)
      .filter(({ line }, i, all) => all.findIndex((other) => other.line.by === line.by) === i)
      .slice(0, post.pendingAudit ? 0 : wanted)
      .map(({ line, order }, i, all): SampleComment => {
        last += 1
        return {
          id: last,
          postId: post.id,
          userId: sampleUserIds.get(line.by) ?? 0,
          content: line.content,
          createtime: Math.round(post.createtime + ((now - post.createtime) * (i + order)) / (all.length * 1.5 + 1)),
          likes: Math.floor(order * 9),
          floor: i + 1,
        }
      })
  })
})

/** Counted once for all posts of a list. */
export function commentCounts(world: World): Map<number, number> {
  const counts = new Map<number, number>()
  for (const { postId } of comments(world)) counts.set(postId, (counts.get(postId) ?? 0) + 1)
  return counts
}
