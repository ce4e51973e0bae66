import { fetchAdminPage, postAsAdmin } from '@/areas/admin/api'
import type { Verdict } from '@/areas/admin/audit/api'
import { type Id, wireId } from '@/lib/fields'
import { readPendingDocument } from './pendingDocument'

export const fetchPendingDocuments = (page: number) =>
  fetchAdminPage('/bbs/admin/pendingDocuments', { page }, readPendingDocument)

export const submitDocumentReview = (id: Id, action: Verdict, reason = '') =>
  postAsAdmin('/bbs/admin/reviewDocument', { document_id: wireId(id), action, reason })
