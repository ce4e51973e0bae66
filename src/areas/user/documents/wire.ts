// An identity document as the server writes it.

import type { Aliases } from '@/lib/wire'
import type { PrivateDocumentMediaRef } from './privateMedia'

/**
 * Other names under which the server may send the same facts. `readDocument` looks for the kind in
 * type first and in key and code last.
 */
type DocumentAlias =
  ('document_type' | 'documentType' | 'key' | 'code' | 'name' | 'title') | ('imageRefs' | 'files' | 'status_text')

/**
 * These types are not checked at run time: `readDocument` also copes with a status of 1 or an
 * image_count of '2'.
 */
export interface WireDocument extends Aliases<DocumentAlias> {
  id: number
  type: string
  status: 'pending' | 'approved' | 'rejected'
  can_resubmit: number
  refuse_reason: string
  image_count: number
  images: PrivateDocumentMediaRef[]
  createtime: number
}

/** As the reviewers get it. */
export interface WirePendingDocument
  extends WireDocument,
    Aliases<'document_id' | 'uid' | 'username' | 'user_name' | 'createtime_text' | 'created_at'> {
  user_id: number
  nickname: string | undefined
  avatar: string | undefined
}
