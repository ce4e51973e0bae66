// Videos on their way: announced, sent to the storage, then processed for a few seconds.

import { randomUUID } from 'node:crypto'
import { type Fields, number, Refusal, text } from '../../routes'
import { sample, type World } from '../../world'
import { postOf, posts } from './posts'

interface SampleVideo {
  id: number
  userId: number
  size: number
  /** What the storage wants to see beside the file. */
  policy: string
  stored?: { url: string; file: File }
  /** Milliseconds */
  completedAt?: number
  duration: number
  broken: boolean
  postId?: number
}

const QUEUED_FOR = 2000
const READY_AFTER = 6000
const COVERS = ['coast', 'sakura', 'town', 'market', 'lantern', 'snow']

export const videos = sample((): SampleVideo[] => [])

export const noSuchVideo = { 'ja-JP': '動画が見つかりません', 'en-US': 'Video not found', 'zh-CN': '视频不存在' }

export function addVideo(world: World, userId: number, size: number): SampleVideo {
  const video = { id: 9001 + videos(world).length, userId, size, policy: randomUUID(), duration: 0, broken: false }
  videos(world).push(video)
  return video
}

export const ownVideo = (world: World, userId: number, id: unknown): SampleVideo | undefined =>
  videos(world).find((video) => video.id === number(id) && video.userId === userId)

/** A file that is neither MP4 nor WebM fails, and so does one whose name holds "broken". */
export async function startProcessing(video: SampleVideo, file: File): Promise<void> {
  const bytes = Buffer.from(await file.arrayBuffer())
  const isVideo = /^(.{4}ftyp|.E\xdf\xa3)/s.test(bytes.toString('latin1', 0, 8))
  const header = bytes.indexOf('mvhd')
  if (header > 0 && header + 24 <= bytes.length)
    video.duration = number(bytes.readUInt32BE(header + 20) / bytes.readUInt32BE(header + 16))
  video.broken = !isVideo || /broken/i.test(file.name)
  video.completedAt ??= Date.now()
}

function statusOf({ completedAt, broken }: SampleVideo): string {
  if (!completedAt) return 'uploading'
  const age = Date.now() - completedAt
  if (age < QUEUED_FOR) return 'queued'
  if (broken) return 'failed'
  return age < READY_AFTER ? 'processing' : 'ready'
}

/** With getters, so that a post which keeps the row shows how far the video is whenever it is sent. */
export const videoRow = (video: SampleVideo) => ({
  type: 2,
  id: video.id,
  video_id: video.id,
  duration: video.duration,
  post_id: video.postId ?? 0,
  get status() {
    return statusOf(video)
  },
  get url() {
    return statusOf(video) === 'ready' ? (video.stored?.url ?? '') : ''
  },
  get cover_url() {
    return ['processing', 'ready'].includes(statusOf(video)) ? `/uploads/${COVERS[video.id % COVERS.length]}.svg` : ''
  },
})

const findIn = (media: object[], id: unknown) =>
  (media as Fields[]).find(({ video_id }) => video_id && video_id === number(id))

/** A video that came with one of the user's sample posts. */
export function sampleVideoRow(world: World, userId: number, id: unknown): Fields | undefined {
  const post = posts(world).find((post) => post.userId === userId && findIn(post.media, id))
  return post && { ...findIn(post.media, id), id: number(id), post_id: post.id }
}

/** The `media` of a submit as its post keeps them. */
export function storedMedia(world: World, user: { id: number }, media: unknown, postId?: number): object[] {
  const entries: Fields[] = Array.isArray(media) ? media : []
  if (entries.length > 30)
    throw new Refusal({ 'ja-JP': '添付できるのは30件までです', 'en-US': 'A post can have 30 attachments at most' })
  return entries.map((entry, i) => {
    const sort = i + 1
    if (number(entry.type) !== 2) return { type: 1, url: text(entry.url), width: 0, height: 0, sort }
    const kept = findIn(postOf(world, postId)?.media ?? [], entry.video_id)
    if (kept) return Object.assign(kept, { sort })
    const video = ownVideo(world, user.id, entry.video_id)
    if (!video || ['uploading', 'failed'].includes(statusOf(video))) throw new Refusal(noSuchVideo)
    video.postId = postId
    return Object.assign(videoRow(video), { sort })
  })
}
