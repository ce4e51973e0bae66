import { type Fields, idOf, listOf, numberOf, recordOf, textOf } from '@/lib/fields'

/** A picture or video of a post, as the server keeps it. */
export interface ForumMediaItem {
  /** 1 picture, 2 video */
  type: number
  /** Of a video: there once it can be played. */
  url: string
  cover_url?: string
  width?: number
  height?: number
  duration?: number
  video_id?: number | string
  /** Of a video: "queued", "processing", "ready", "failed", "deleted" or "expired" */
  status?: string
  [field: string]: unknown
}

export const isVideoMedia = (item: unknown): boolean => numberOf(recordOf(item).type) === 2

export function forumMediaCover(item: unknown): string {
  if (typeof item === 'string') return item
  const { cover_url, url, path } = recordOf(item)
  return textOf(isVideoMedia(item) ? cover_url : url || path)
}

/** Older posts hold bare addresses or a `path` in place of a picture's record. */
export function readMedia(value: unknown): ForumMediaItem[] {
  return listOf(value).map((item) => {
    const fields: Fields = recordOf(item)
    if (isVideoMedia(item)) return { ...fields, type: 2, url: textOf(fields.url) }
    return { ...fields, type: numberOf(fields.type) || 1, url: forumMediaCover(item) }
  })
}

/** Pictures and videos together. */
export const FORUM_MEDIA_LIMIT = 30

/** A video of a post that is being written. Drafts store it under these names, with the server's other fields. */
export interface ForumVideoAttachment {
  /** Names a video that was picked on this page, before it has an id. */
  client_key?: string
  id?: number | string
  video_id?: number | string
  /** "uploading", "confirming", or one of the server's */
  status: string
  duration?: number
  cover_url?: string
  url?: string
  post_id?: number | string
  [field: string]: unknown
}

export function readVideoRecord(value: unknown): ForumVideoAttachment {
  const { client_key: _local, ...fields } = recordOf(value)
  const { status, duration, cover_url, url } = fields
  return {
    ...fields,
    status: textOf(status),
    duration: numberOf(duration),
    cover_url: textOf(cover_url),
    url: textOf(url),
  }
}

/** What a draft keeps of the videos, and what is taken from it: those that the server has. */
export const draftVideos = (videos: unknown): ForumVideoAttachment[] =>
  listOf(videos)
    .map(readVideoRecord)
    .filter(({ id }) => idOf(id))
    .slice(0, FORUM_MEDIA_LIMIT)

/** A post's media as the compose page holds them. */
export function splitForumMedia(media: readonly ForumMediaItem[]) {
  const images = media.filter((item) => !isVideoMedia(item) && item.url).map(({ url }) => url)
  const videos = media
    .filter(isVideoMedia)
    .map((item) => readVideoRecord({ ...item, id: item.video_id, status: item.status || 'ready' }))
  return { images: images.slice(0, FORUM_MEDIA_LIMIT), videos: videos.slice(0, FORUM_MEDIA_LIMIT) }
}

export const isVideoPending = ({ status }: { status?: string }): boolean =>
  status === 'queued' || status === 'processing'

/** A post may be published while its video is still being processed. */
export const canSubmitForumVideo = (video?: ForumVideoAttachment): boolean =>
  !video || (!!idOf(video.video_id) && (isVideoPending(video) || video.status === 'ready'))

/** The `media` of a submit: the pictures, then the videos. Throws "video_not_ready" or "too_many_media". */
export function buildForumMedia(images: readonly string[], videos: readonly ForumVideoAttachment[]): ForumMediaItem[] {
  if (!videos.every(canSubmitForumVideo)) throw new Error('video_not_ready')
  if (images.length + videos.length > FORUM_MEDIA_LIMIT) throw new Error('too_many_media')
  return [
    ...images.map((url) => ({ type: 1, url, width: 0, height: 0 })),
    ...videos.map(({ video_id, url = '' }) => ({ type: 2, video_id, url })),
  ].map((item, i) => ({ ...item, sort: i + 1 }))
}
