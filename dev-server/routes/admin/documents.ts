import type { WirePendingDocument } from '../../../src/areas/user/documents/wire'
import { userOf } from '../../data/account/users'
import { asAdmin, decided } from '../../data/admin/rights'
import { staffPage } from '../../data/admin/rows'
import { invalidInput } from '../../data/forum/postWords'
import { documentRow, documents, reviewDocument } from '../../data/user/documents'
import { number, Refusal, routes, text } from '../../routes'

export default routes({
  'GET /bbs/admin/pendingDocuments': asAdmin(({ world, body }) => {
    const waiting = documents(world)
      .filter(({ status }) => status === 'pending')
      .sort((a, b) => b.createtime - a.createtime)
    return staffPage(waiting, body, (document): WirePendingDocument => {
      const owner = userOf(world, document.userId)
      return { ...documentRow(document), user_id: document.userId, nickname: owner?.nickname, avatar: owner?.avatar }
    })
  }),

  'POST /bbs/admin/reviewDocument': asAdmin(({ world, user, body }) => {
    if (body.action !== 'approve' && body.action !== 'reject') throw new Refusal(invalidInput)
    const document = documents(world).find(({ id }) => id === number(body.document_id))
    reviewDocument(world, user, document, body.action === 'approve', text(body.reason))
    return decided
  }),
})
