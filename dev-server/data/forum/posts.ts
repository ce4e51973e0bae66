// The posts of a world: the written ones spread over four months, and behind them the morning threads of the past, so
// that the long lists are a thousand posts long.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sample, type World } from '../../world'
import { sampleUserId, sampleUserIds, users } from '../account/users'
import { DAY, HOUR, MINUTE } from '../common/times'
import { type Area, areaNamed, areas } from './areas'
import { type Board, boardCoded } from './boards'
import { clipRow, clips } from './clips'
import type { Engagement } from './engagement'
import { engagementOfMarks } from './engagementMarks'
import { listingOf } from './listings'
import { archive, linesOf, type Written, written } from './postFiles'

export interface SamplePost {
  id: number
  userId: number
  board: Board
  /** The city; none for the whole country. */
  area?: Area
  title: string
  content: string
  media: object[]
  tags: string[]
  linkedUrl: string
  /** Seconds */
  createtime: number
  updatetime: number
  /** Seconds, 0 when it isn't pinned. */
  topTime: number
  featured: boolean
  /** Takes no comments and no edits. */
  locked: boolean
  pendingAudit: boolean
  /** Taken out of lists and search after a report. */
  limited?: boolean
  /** The name that an anonymous author goes by. */
  alias: string
  likes: number
  favorites: number
  views: number
  shares: number
  /** How many the sample starts with; made up when absent. */
  comments?: number
  /** Go into every row as they are: `post_type`, `biz_status`, the ids of linked goods, the fields of listings and cars. */
  details: Record<string, unknown>
  /** Of a poll, survey or activity. */
  engagement?: Engagement
  /** How many responses the sample starts with. */
  responses?: number
  translations: Written['translations']
}

const units: Record<string, number> = { m: MINUTE, h: HOUR, d: DAY }

/** "34m", "2h", "3d" in seconds. */
function ageOf(text: string | undefined): number | undefined {
  const [, count, unit] = /^(\d+)([mhd])$/.exec(text ?? '') ?? []
  return count ? Number(count) * units[unit] : undefined
}

/** Always the same number from 0 to 1 for the same text, so that a world looks the same at every start. */
export function luck(seed: string): number {
  let hash = 2166136261
  for (const letter of seed) hash = Math.imul(hash ^ (letter.codePointAt(0) ?? 0), 16777619)
  return ((Math.imul(hash ^ (hash >>> 15), 2246822507) >>> 0) % 100_000) / 100_000
}

const lastVideoId = sample(() => ({ value: 7000 }))

function mediaOf(world: World, { pictures, video }: Record<string, string>): object[] {
  const videos = video?.split('|') ?? []
  const images = (pictures ?? '').split(' ').filter(Boolean)
  return [
    ...videos.map((mark) => clipRow(world, ++lastVideoId(world).value, mark)),
    ...images.map((name) => ({ type: 1, url: `/uploads/${name}.svg`, width: 690, height: 320 })),
  ].map((item, i) => Object.assign(item, { sort: i + 1 }))
}

function detailsOf(marks: Record<string, string>): Record<string, unknown> {
  if (marks.intent) return { post_type: 'post', ...listingOf(marks) }
  if ('mutual' in marks)
    return {
      post_type: 'mutual',
      sub_category_code: marks.kind ?? 'other',
      biz_status: marks.mutual === 'resolved' ? 'resolved' : 'ongoing',
    }
  return { post_type: 'post', goods_id: Number(marks.goods ?? 0), groups_goods_id: Number(marks.deal ?? 0) }
}

function kindOf(marks: Record<string, string>, now: number): Pick<SamplePost, 'details' | 'engagement' | 'responses'> {
  const { type, ...rest } = engagementOfMarks(marks, now) ?? {}
  if (!type) return { details: detailsOf(marks) }
  return { details: { post_type: type, biz_status: 'ended' in marks ? 'finished' : 'ongoing' }, ...rest }
}

/** A plain post that nobody has seen yet. */
const blankPost = (createtime: number): Omit<SamplePost, 'id' | 'userId' | 'board'> => ({
  title: '',
  content: '',
  media: [],
  tags: [],
  linkedUrl: '',
  createtime,
  updatetime: createtime,
  topTime: 0,
  featured: false,
  locked: false,
  pendingAudit: false,
  alias: '',
  likes: 0,
  favorites: 0,
  views: 0,
  shares: 0,
  details: { post_type: 'post' },
  translations: {},
})

const WAITING_CITIES = ['新宿区', '大阪市', '名古屋市', '横浜市']

/** Each line of the file, once for each city. The first 45 lie in the boards of `mayu`. */
function waitingPosts(world: World, now: number): SamplePost[] {
  const lines = linesOf('waiting.txt').map((line) => line.split('|').map((cell) => cell.trim()))
  return WAITING_CITIES.flatMap((city) => lines.map((line) => [city, ...line])).map(
    ([city, by, title, content, pictures], i) => ({
      ...blankPost(now - (20 + i * 25) * MINUTE),
      id: 45_001 + i,
      userId: sampleUserId(by),
      board: boardCoded(i >= 45 ? 'toshi' : i % 3 ? 'tasukeai' : 'region-talk'),
      area: areaNamed(city),
      title: title.replace('{city}', city),
      content,
      media: mediaOf(world, { pictures }),
      pendingAudit: true,
    }),
  )
}

export const posts = sample((world: World): SamplePost[] => {
  const now = nowInSeconds()
  const authorOf = (username: string) => {
    const id = sampleUserIds.get(username)
    if (!id) throw new Error(`Nobody is called ${username}`)
    return id
  }

  // The languages and boards take turns.
  const shuffled = [...written].sort((a, b) => luck(a.title + a.text) - luck(b.title + b.text))
  const told = shuffled.map((post, i): SamplePost => {
    const { marks, title, text } = post
    const age = ageOf(marks.ago) ?? (11 + i * 7 + i * i * 3) * MINUTE
    const popularity = luck(`${title}${text}likes`) ** 3
    const number = (name: string, otherwise: number) => Number(marks[name] ?? Math.round(otherwise))
    return {
      ...blankPost(now - age),
      id: Number(marks.id ?? 0),
      userId: authorOf(post.by),
      board: boardCoded(post.board),
      area: areaNamed(post.city),
      title,
      content: text,
      media: mediaOf(world, marks),
      tags: marks.tags?.split('|') ?? [],
      linkedUrl: marks.link ?? '',
      topTime: 'top' in marks ? now - (ageOf(marks.top) ?? age) : 0,
      featured: 'featured' in marks,
      locked: 'locked' in marks,
      pendingAudit: 'pending' in marks,
      alias: marks.anonymous ?? '',
      likes: number('likes', 3 + popularity * 90),
      favorites: number('stars', popularity * 24),
      views: number('views', 60 + popularity * 2400),
      ...(marks.comments && { comments: Number(marks.comments) }),
      ...kindOf(marks, now),
      translations: post.translations,
    }
  })

  const writers = users(world).filter(({ level }) => level > 1)
  const regions = areas.filter(({ level }) => level === 'region')
  const board = boardCoded('region-talk')
  const clipNames = Object.keys(clips)
  const past = Array.from({ length: 800 }, (_, i): SamplePost => {
    const region = regions[i % regions.length]
    const age = (125 + Math.floor(i / regions.length)) * DAY + Math.round(luck(`hour${i}`) * 300) * MINUTE
    return {
      ...blankPost(now - age),
      id: 0,
      userId: writers[Math.floor(luck(`writer${i}`) * writers.length)].id,
      board,
      area: region,
      content: archive[(i * 7 + Math.floor(i / archive.length)) % archive.length],
      // Enough videos for a long evening of swiping.
      media: i % 7 === 6 ? mediaOf(world, { video: clipNames[i % clipNames.length] }) : [],
      likes: Math.round(luck(`likes${i}`) * 20),
      views: Math.round(30 + luck(`views${i}`) * 300),
    }
  })

  const all = [...told, ...past].sort((a, b) => b.createtime - a.createtime)
  return [...waitingPosts(world, now), ...all.map((post, i) => ({ ...post, id: post.id || 40_000 + all.length - i }))]
})

export const postOf = (world: World, id: unknown): SamplePost | undefined =>
  posts(world).find((post) => post.id === Number(id))

/** Never used again, not even after the post was deleted. */
const lastId = sample(() => ({ value: 50_000 }))

export function addPost(world: World, fields: Pick<SamplePost, 'userId' | 'board'> & Partial<SamplePost>): SamplePost {
  const post = { ...blankPost(nowInSeconds()), comments: 0, ...fields, id: ++lastId(world).value }
  posts(world).unshift(post)
  return post
}

export function removePost(world: World, post: SamplePost): void {
  posts(world).splice(posts(world).indexOf(post), 1)
}
