import { type Fields, listOf, numberOf, recordOf, textOf } from '@/lib/fields'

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

export const isVideoMedia = (item: unknown): boolean => Number(recordOf(item).type) === 2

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
