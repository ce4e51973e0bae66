// Identity documents: the kinds there are, and where the review of each stands.

import { firstText, flagOf, listOf, numberOf, textOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { normalizePrivateDocumentMediaDescriptors, type PrivateDocumentMediaRef } from './privateMedia'
import type { WireDocument } from './wire'

const FRONT_AND_BACK = { most: 2, required: 2, hint: 'guide.needFrontBack' } as const

/**
 * Few companies may collect the number on the back of a My Number card, so its photo comes with the number covered.
 * An alias lends a document the kind's title, but neither its tile nor its rules.
 */
const KINDS = [
  {
    key: 'id_card',
    title: 'documents.idCard',
    aliases: ['identity_card', 'idcard'],
    ...FRONT_AND_BACK,
    hint: 'guide.coverNumber',
  },
  {
    key: 'residence_card',
    title: 'documents.residenceCard',
    aliases: ['residencecard', 'zairyu_card'],
    ...FRONT_AND_BACK,
  },
  { key: 'passport', title: 'documents.passport', aliases: [], most: 6, required: 1, hint: 'guide.maxSix' },
  {
    key: 'driver_license',
    title: 'documents.driverLicense',
    aliases: ['driving_license', 'license'],
    ...FRONT_AND_BACK,
  },
] as const

const OTHER_KIND = { title: 'documents.other', most: 1, required: 1, hint: 'guide.reuploadAnytime' } as const

/** How many photos a kind takes and needs, and the key of its hint. */
export const rulesOf = (kind: string) => KINDS.find(({ key }) => key === kind) ?? OTHER_KIND

export const titleKeyOf = (kind: string) =>
  (KINDS.find(({ key, aliases }) => [key, ...aliases].some((name) => name === kind)) ?? OTHER_KIND).title

export type ReviewStatus = 'pending' | 'approved' | 'rejected'

const STATUSES = new Map<string, ReviewStatus>([
  ['pending', 'pending'],
  ['approved', 'approved'],
  ['success', 'approved'],
  ['rejected', 'rejected'],
  ['refuse', 'rejected'],
])

export interface CertificateWalletEntry {
  /** The kind. */
  key: string
  /** The server's own title and status text; empty for ours. */
  name: string
  statusText: string
  uploaded: boolean
  /** Absent when the server names a status that we don't know. */
  status?: ReviewStatus
  canResubmit: boolean
  refuseReason: string
  imageRefs: PrivateDocumentMediaRef[]
}

export function readDocument(item: unknown, position = 0): CertificateWalletEntry {
  const row = wireOf<WireDocument>(item)
  const kind = firstText(row.type, row.document_type, row.documentType, row.key, row.code).toLowerCase()
  const imageRefs = normalizePrivateDocumentMediaDescriptors(row.images ?? row.imageRefs)
  const counted = imageRefs.length > 0 || numberOf(row.image_count) > 0 || listOf(row.files).length > 0
  return {
    key: kind || `doc_${textOf(row.id) || position}`,
    name: firstText(row.name, row.title),
    statusText: textOf(row.status_text),
    uploaded: counted || flagOf(row.status) || row.status === 'uploaded',
    status: STATUSES.get(textOf(row.status).toLowerCase()),
    canResubmit: flagOf(row.can_resubmit),
    refuseReason: textOf(row.refuse_reason),
    imageRefs,
  }
}

/** The four fixed kinds in their order, each with its last row, and then whatever else the server has. */
export function mergeDocumentList(rows: readonly unknown[]): CertificateWalletEntry[] {
  const entries = rows.map(readDocument)
  return [
    ...KINDS.map((kind) => entries.filter(({ key }) => key === kind.key).at(-1) ?? readDocument({ type: kind.key })),
    ...entries.filter(({ key }) => rulesOf(key) === OTHER_KIND),
  ]
}

export const canUploadDocument = ({ uploaded, status, canResubmit }: CertificateWalletEntry): boolean =>
  !uploaded || (status ? status === 'rejected' : canResubmit)
