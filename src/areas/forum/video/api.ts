// The video service. Its calls are quiet: a failure shows on the video, where it can be retried.

import { get, post } from '@/app/http/request'
import { type Result, withData } from '@/app/http/results'
import { withoutVideoPosition } from '@/app/media/videoPosition'
import { type ForumVideoAttachment, readMedia, readVideoRecord } from '@/areas/forum/posts/forumMedia'
import { config } from '@/config'
import { idOf, recordOf, textOf } from '@/lib/fields'
import type { LinkId } from '@/lib/pageLink'
import { parseUrl } from '@/lib/query'
import { type HttpRequest, sendRequest } from '@/platform/network'
import { isVideoStorageUploadUrl } from './videoRules'

export interface ForumVideoUploadTicket {
  /** As the server wrote it. */
  id: LinkId
  upload: { url: string; fields: Record<string, unknown> }
}

const videoRequest = (operation: 'prepare' | 'complete' | 'status', payload: object, signal?: AbortSignal) =>
  post(`/bbs/video/${operation}`, payload, { quiet: true, timeout: 30_000, signal })

function readTicket(data: unknown): ForumVideoUploadTicket {
  const { id, upload } = recordOf(data)
  const { url, fields } = recordOf(upload)
  return { id: id as LinkId, upload: { url: textOf(url), fields: recordOf(fields) } }
}

export const prepareVideo = async (size: number, signal?: AbortSignal) =>
  withData(await videoRequest('prepare', { size }, signal), readTicket)

async function askAbout(operation: 'complete' | 'status', id: LinkId, signal?: AbortSignal) {
  // A record without its id could be neither checked again nor kept in a draft.
  return withData(await videoRequest(operation, { id }, signal), (data) => readVideoRecord({ id, ...recordOf(data) }))
}

export const completeVideo = (id: LinkId, signal?: AbortSignal) => askAbout('complete', id, signal)

/** Where the server still waits for the upload, it has missed `complete`, and is told again. */
export async function checkVideo(id: LinkId, signal?: AbortSignal): Promise<Result<ForumVideoAttachment>> {
  const result = await askAbout('status', id, signal)
  return result.ok && result.data.status === 'uploading' ? completeVideo(id, signal) : result
}

/** In development the stand-in back-end is the storage too. */
const isStandIn = (url: string) => config.debug && parseUrl(url)?.origin === new URL(config.appurl).origin

/** Sends the file straight to the storage, without any of our headers. True when it has arrived. */
export async function uploadToStorage(
  { id, upload }: ForumVideoUploadTicket,
  file: File,
  options: Pick<HttpRequest, 'signal' | 'onProgress'>,
): Promise<boolean> {
  if (!idOf(id) || !(isVideoStorageUploadUrl(upload.url) || isStandIn(upload.url))) return false
  const body = new FormData()
  for (const [name, value] of Object.entries(upload.fields)) body.append(name, String(value))
  // The storage ignores whatever follows the file.
  body.append('file', await withoutVideoPosition(file))
  const { status } = await sendRequest({ ...options, method: 'POST', url: upload.url, body, timeout: 600_000 })
  return status === 200
}

export const fetchForumPostMedia = async (postId: LinkId) =>
  withData(await get('/bbs/post/mediaStatus', { id: postId }, { quiet: true, timeout: 15_000 }), (data) =>
    readMedia(recordOf(data).media),
  )
