import { formatDateTimeText } from '@/areas/admin/dateTimeText'
import {
  normalizePrivateDocumentMediaDescriptors,
  type PrivateDocumentMediaRef,
} from '@/areas/user/documents/privateMedia'
import type { WirePendingDocument } from '@/areas/user/documents/wire'
import { firstOf, firstText, type Id, idOf, numberOf, textOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'

const TYPE_LABELS = [
  ['id_card', 'documentTypeIdCard'],
  ['residence_card', 'documentTypeResidenceCard'],
  ['passport', 'documentTypePassport'],
  ['driver_license', 'documentTypeDriverLicense'],
] as const

export interface PendingDocument {
  id: Id
  userId: Id
  userName: string
  avatar: string
  typeLabel: (typeof TYPE_LABELS)[number][1] | 'documentTypeOther'
  imageRefs: PrivateDocumentMediaRef[]
  /** Addresses in memory of the photos that could be downloaded. */
  images: string[]
  submittedAt: string
}

export function readPendingDocument(value: unknown): PendingDocument | undefined {
  const row = wireOf<WirePendingDocument>(value)
  const id = idOf(row.id, row.document_id)
  if (numberOf(id) <= 0) return undefined
  const type = firstText(row.type, row.document_type).toLowerCase()
  return {
    id,
    userId: idOf(row.user_id, row.uid),
    userName: firstText(row.nickname, row.username, row.user_name),
    avatar: textOf(row.avatar),
    typeLabel: TYPE_LABELS.find(([known]) => known === type)?.[1] ?? 'documentTypeOther',
    imageRefs: normalizePrivateDocumentMediaDescriptors(row.images),
    images: [],
    submittedAt: formatDateTimeText(firstOf(row.createtime_text, row.created_at, row.createtime)),
  }
}
