// What people answered. Each post draws its comments from the lines that fit its kind.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sample, type World } from '../../world'
import { sampleUserId } from '../account/users'
import { linesOf } from './postFiles'
import { luck, posts, removePost, type SamplePost } from './posts'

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
  images?: string[]
  /** The name that its author goes by on the secret-talk board. */
  alias?: string
  /** Of a reply: the first comment of its thread, and the comment that it answers. */
  threadId?: number
  answers?: number
  /** The best answer to a request for help. */
  best?: boolean
  /** Those that somebody has asked for before, by language. */
  translations?: Record<string, string>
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

const chatter = lines.filter(({ kind }) => kind === 'tell').map(({ by, content }) => `${by} | | | ${content}`)

/** The posts whose comments are written by hand. A comment's id is `idBase` plus its floor. */
const threads: Record<number, { idBase: number; rows: string[] }> = {
  501: { idBase: 950_000, rows: linesOf('thread.txt') },
  701: { idBase: 951_000, rows: [...chatter.slice(0, 30), ...linesOf('videoThread.txt')] },
}

function thread(post: SamplePost, now: number): SampleComment[] {
  const { idBase, rows } = threads[post.id]
  const written: SampleComment[] = []
  for (const [i, line] of rows.entries()) {
    const [by, answers, pictures, content, ...held] = line.split('|').map((cell) => cell.trim())
    const answered = written[Number(answers) - 1]
    written.push({
      id: idBase + i + 1,
      postId: post.id,
      userId: sampleUserId(by),
      content,
      createtime: Math.round(post.createtime + ((now - post.createtime) * (i + 1)) / (rows.length + 5)),
      likes: Math.floor(luck(content) ** 2 * 14),
      floor: i + 1,
      images: pictures ? pictures.split(' ').map((name) => `/uploads/${name}.svg`) : [],
      threadId: answered && (answered.threadId ?? answered.id),
      answers: answered?.id,
      translations: Object.fromEntries(held.map((one) => [one.slice(0, 5), one.slice(6)])),
    })
  }
  return written
}

const aliases = ['夜ふかし', 'Mochi', '路人甲']

export const comments = sample((world: World): SampleComment[] => {
  const now = nowInSeconds()
  let last = 900_000
  return posts(world).flatMap((post) => {
    if (threads[post.id]) return thread(post, now)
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
          userId: sampleUserId(line.by),
          content: line.content,
          createtime: Math.round(post.createtime + ((now - post.createtime) * (i + order)) / (all.length * 1.5 + 1)),
          likes: Math.floor(order * 9),
          floor: i + 1,
          alias: post.board.code === 'secret' ? aliases[i] : undefined,
        }
      })
  })
})

/** Oldest first. */
export const commentsOf = (world: World, postId: number): SampleComment[] =>
  comments(world).filter((comment) => comment.postId === postId)

/** A deleted comment's id and floor are not given again. */
const issued = sample(() => ({ id: 960_000, floors: new Map<number, number>() }))

export function addComment(world: World, fields: Omit<SampleComment, 'id' | 'createtime' | 'likes' | 'floor'>) {
  const last = issued(world)
  const floor = (last.floors.get(fields.postId) ?? commentsOf(world, fields.postId).at(-1)?.floor ?? 0) + 1
  last.floors.set(fields.postId, floor)
  const comment: SampleComment = {
    ...fields,
    id: ++last.id,
    createtime: nowInSeconds(),
    likes: 0,
    floor,
  }
  comments(world).push(comment)
  return comment
}

export function removeComment(world: World, comment: SampleComment): void {
  comments(world).splice(comments(world).indexOf(comment), 1)
}

export function removePostWithComments(world: World, post: SamplePost): void {
  for (const comment of commentsOf(world, post.id)) removeComment(world, comment)
  removePost(world, post)
}

/** Counted once for all posts of a list. */
export function commentCounts(world: World): Map<number, number> {
  const counts = new Map<number, number>()
  for (const { postId } of comments(world)) counts.set(postId, (counts.get(postId) ?? 0) + 1)
  return counts
}
