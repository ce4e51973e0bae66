import { randomUUID } from 'node:crypto'
import { listOf } from '../../../src/lib/fields'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { someAdmin } from '../../data/admin/rights'
import { checkedPicture } from '../../data/common/pictureUpload'
import { documentRow, documents, PHOTO_COUNTS, reviewDocument, unfiledPhotos } from '../../data/user/documents'
import { badDocument, documentLocked, notAllowed } from '../../data/user/refusals'
import { number, Refusal, routes, Success, signedIn, text } from '../../routes'
import type { World } from '../../world'

const documentsOf = (world: World, userId: number) => documents(world).filter((document) => document.userId === userId)

/** Why this kind can't be handed in now; nothing when it can. */
function obstacle(world: World, userId: number, type: string): Refusal | undefined {
  if (!PHOTO_COUNTS.has(type)) return new Refusal(badDocument)
  const locked = documentsOf(world, userId).some((document) => document.type === type && document.status !== 'rejected')
  return locked ? new Refusal(documentLocked) : undefined
}

export default routes({
  'GET /kobanest/user_document/lists': signedIn(({ world, user }) => ({
    list: documentsOf(world, user.id).map(documentRow),
  })),

  'GET /kobanest/user_document/submissionPolicy': signedIn(({ world, user, body, lang }) => {
    const refusal = obstacle(world, user.id, text(body.type))
    return { can_submit: refusal ? 0 : 1, msg: refusal?.in(lang) ?? '' }
  }),

  'POST /kobanest/user_document/upload': signedIn(async ({ world, user, form }) => {
    const url = `private/documents/${randomUUID()}`
    unfiledPhotos(world).set(url, { userId: user.id, photo: await checkedPicture(form) })
    return { url }
  }),

  'POST /kobanest/user_document/add': signedIn(({ world, user, body }) => {
    const type = text(body.type)
    const refusal = obstacle(world, user.id, type)
    if (refusal) throw refusal
    const urls = listOf(body.images).map(text)
    const photos = urls.flatMap((url) => {
      const upload = unfiledPhotos(world).get(url)
      return upload?.userId === user.id ? [upload.photo] : []
    })
    const [fewest, most] = PHOTO_COUNTS.get(type) ?? []
    if (photos.length !== urls.length || photos.length < fewest || photos.length > most) throw new Refusal(badDocument)
    for (const url of urls) unfiledPhotos(world).delete(url)

    const all = documents(world)
    const filed = { status: 'pending' as const, refuseReason: '', photos, createtime: nowInSeconds() }
    const rejected = documentsOf(world, user.id).find((document) => document.type === type)
    if (rejected) Object.assign(rejected, filed)
    else all.push({ id: Math.max(0, ...all.map(({ id }) => id)) + 1, userId: user.id, type, ...filed })
  }),

  'GET /kobanest/user_document/image': signedIn(({ world, user, body }) => {
    const document = documents(world).find(({ id }) => id === number(body.document_id))
    const photo = document?.photos[number(body.index)]
    if (!photo || (document.userId !== user.id && user.group_id !== 3))
      throw new Refusal(notAllowed, { httpStatus: 403 })
    return new Response(photo, { headers: { 'Content-Type': photo.type, 'Cache-Control': 'no-store' } })
  }),

  // Plays the reviewer.
  'POST /dev/reviewDocument': signedIn(({ world, user, body }) => {
    const waiting = documentsOf(world, user.id).find(({ status }) => status === 'pending')
    if (!waiting) throw new Refusal('No document is waiting')
    reviewDocument(world, someAdmin(world), waiting, body.status === 'approved')
    return new Success(`${waiting.type} ${waiting.status}`)
  }),
})
