/*
 * Takes a video from announcement to playable row. Prepare records the size and hands out the form
 * fields, storage finds the video by those fields and attaches the file, complete starts the
 * processing, and status can be asked for the row. The steps share one video record, and complete
 * refuses while `stored` is unset, so the upload has to come before it.
 */
import { requirePost } from '../../data/forum/rights'
import {
  addVideo,
  noSuchVideo,
  ownVideo,
  sampleVideoRow,
  startProcessing,
  videoRow,
  videos,
} from '../../data/forum/videos'
import { number, Refusal, routes, signedIn, unsigned } from '../../routes'
import { saveUpload } from '../../uploads'

/**
 * That is 104,857,600 bytes. A video of exactly this size still passes, as only a larger one is
 * refused.
 */
const MOST_BYTES = 100 * 2 ** 20

const storageError = (status: number, code: string) =>
  new Response(`<Error><Code>${code}</Code></Error>`, { status, headers: { 'Content-Type': 'application/xml' } })

export default routes({
  'POST /bbs/video/prepare': signedIn(({ world, user, body, origin }) => {
    const size = number(body.size)
    if (size <= 0 || size > MOST_BYTES)
      throw new Refusal({ 'ja-JP': '動画は100MB以内にしてください', 'en-US': 'Video must be 100MB or less' })
    const { id, policy } = addVideo(world, user.id, size)
    const fields = { key: `videos/${id}`, policy, success_action_status: '200' }
    return { id, upload: { url: `${origin}/api/storage`, fields } }
  }),

  // Plays the object storage, which reads no field behind the file and must never see a user's token.
  'POST /storage': unsigned(({ world, form, token, origin }) => {
    if (token) return storageError(400, 'UnexpectedHeader')
    const parts = [...(form ?? [])]
    // Only the parts ahead of the file become fields, so a key or policy sent after it counts as
    // absent and ends in AccessDenied. Without a file part the position is -1, `file` is
    // undefined, and the next check answers before the slice is made.
    const position = parts.findIndex(([name]) => name === 'file')
    const file = parts[position]?.[1]
    if (!file || typeof file === 'string') return storageError(400, 'InvalidArgument')
    const fields = Object.fromEntries(parts.slice(0, position))
    const video = videos(world).find(({ id, policy }) => fields.key === `videos/${id}` && fields.policy === policy)
    if (!video) return storageError(403, 'AccessDenied')
    // The limit is the size announced in prepare, not `MOST_BYTES`: a video announced with 5,000
    // bytes may arrive smaller, but not with 5,001.
    if (file.size > video.size) return storageError(400, 'EntityTooLarge')
    video.stored = { url: origin + saveUpload(file), file }
    return new Response(null, { status: fields.success_action_status === '200' ? 200 : 204 })
  }),

  'POST /bbs/video/complete': signedIn(async ({ world, user, body }) => {
    const video = ownVideo(world, user.id, body.id)
    if (!video?.stored) throw new Refusal(noSuchVideo)
    await startProcessing(video, video.stored.file)
    return videoRow(video)
  }),

  'POST /bbs/video/status': signedIn(({ world, user, body }) => {
    const video = ownVideo(world, user.id, body.id)
    // An id that is not among the user's own videos gets a second chance as a sample video, and is
    // refused only when that gives no row either.
    const row = video ? videoRow(video) : sampleVideoRow(world, user.id, body.id)
    if (!row) throw new Refusal(noSuchVideo)
    return row
  }),

  'GET /bbs/post/mediaStatus': (call) => ({ media: requirePost(call, call.body.id).media }),
})
