// Identity documents and their review. The photos stay here: no address under /uploads/ serves them.

import type { WireDocument } from '../../../src/areas/user/documents/wire'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { Refusal, say } from '../../routes'
import { sample, type World } from '../../world'
import { type SampleUser, userOf, users } from '../account/users'
import { writeLog } from '../admin/log'
import { decidedBefore, tellUser } from '../admin/words'
import { HOUR } from '../common/times'
import { people } from '../forum/people'
import { changeScore } from './points'

/** The fewest and the most photos of each kind. */
export const PHOTO_COUNTS = new Map([
  ['id_card', [2, 2]],
  ['residence_card', [2, 2]],
  ['passport', [1, 6]],
  ['driver_license', [2, 2]],
])

const VERIFICATION_REWARD = 300
const UNREADABLE = '裏面の写真がぼやけていて、文字が読めません。明るい場所で撮り直してください。'

interface SampleDocument {
  id: number
  userId: number
  type: string
  status: 'pending' | 'approved' | 'rejected'
  refuseReason: string
  photos: Blob[]
  /** Unix seconds */
  createtime: number
}

function specimen(name: string, side: 'front' | 'back'): Blob {
  const lines = [190, 240, 290].map(
    (y) => `<rect x="48" y="${y}" width="${590 - y}" height="16" rx="8" fill="#b9c8d4"/>`,
  )
  const portrait =
    '<rect x="450" y="130" width="142" height="180" rx="10" fill="#c9d8e3"/><circle cx="521" cy="200" r="38" fill="#8ea4b5"/>'
  const card = `<svg xmlns="http://www.w3.org/2000/svg" width="640" height="400" font-family="sans-serif" font-size="32">
    <rect width="640" height="400" rx="24" fill="#e9f2f5"/><text x="48" y="72" fill="#48606f">見本 SPECIMEN (${side})</text>
    <text x="48" y="150">${name}</text>${lines.join('')}${side === 'front' ? portrait : ''}</svg>`
  return new Blob([card], { type: 'image/svg+xml' })
}

function sampleStatus({ username, is_verified }: SampleUser): SampleDocument['status'] | undefined {
  if (is_verified) return 'approved'
  return username === 'minjun' ? 'pending' : username === 'sunita' ? 'rejected' : undefined
}

const KINDS = [...PHOTO_COUNTS.keys()]

/** The forum's people fill the queue, with every kind in turn. */
export const documents = sample((world): SampleDocument[] =>
  users(world).flatMap((user, i) => {
    const queued = !user.is_verified && people.some(([username]) => username === user.username)
    const status = queued ? 'pending' : sampleStatus(user)
    if (!status) return []
    const type = queued ? KINDS[i % KINDS.length] : 'residence_card'
    const sides = type === 'passport' ? (['front'] as const) : (['front', 'back'] as const)
    return {
      id: i + 1,
      userId: user.id,
      type,
      status,
      refuseReason: status === 'rejected' ? UNREADABLE : '',
      photos: sides.map((side) => specimen(user.username, side)),
      createtime: nowInSeconds() - (status === 'approved' ? 960 : 48 + i) * HOUR,
    }
  }),
)

/** Uploaded photos that no document holds yet, by the name that their upload answered. */
export const unfiledPhotos = sample(() => new Map<string, { userId: number; photo: Blob }>())

export const documentRow = ({ id, type, status, refuseReason, photos, createtime }: SampleDocument): WireDocument => ({
  id,
  type,
  status,
  can_resubmit: status === 'rejected' ? 1 : 0,
  refuse_reason: refuseReason,
  image_count: photos.length,
  images: photos.map((_, index) => ({ document_id: id, index, private: 1 })),
  createtime,
})

const rejected = say('本人確認書類は承認されませんでした', 'Your document was rejected', '证件未通过审核')

/** The first approval verifies the user, and earns them points. */
export function reviewDocument(
  world: World,
  operator: SampleUser,
  document: SampleDocument | undefined,
  approved: boolean,
  reason = UNREADABLE,
): void {
  if (document?.status !== 'pending') throw new Refusal(decidedBefore)
  const { id, userId } = document
  document.status = approved ? 'approved' : 'rejected'
  document.refuseReason = approved ? '' : reason
  const action = approved ? 'document_approve' : 'document_reject'
  writeLog(world, operator, { action, userId, target: { type: 'user_document', id }, reason: document.refuseReason })
  if (!approved) tellUser(world, userId, rejected, reason)
  const owner = userOf(world, userId)
  if (!approved || !owner || owner.is_verified) return
  owner.is_verified = 1
  changeScore(world, owner, VERIFICATION_REWARD, '[realname_verify] 实名认证通过')
}
