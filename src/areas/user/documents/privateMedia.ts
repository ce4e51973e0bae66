// The photos of identity documents have no public address: the server names each by its document and position.

import { listOf, recordOf } from '@/lib/fields'

export interface PrivateDocumentMediaRef {
  document_id: number
  index: number
  private: 1
}

function isPrivateDocumentMediaDescriptor(value: unknown): boolean {
  const ref = recordOf(value)
  return Number(ref.private) === 1 && Number(ref.document_id) > 0 && Number(ref.index) >= 0
}

export const normalizePrivateDocumentMediaDescriptors = (list: unknown): PrivateDocumentMediaRef[] =>
  listOf(list)
    .filter(isPrivateDocumentMediaDescriptor)
    .map(recordOf)
    .map(({ document_id, index }) => ({ document_id: Number(document_id), index: Number(index), private: 1 }))
