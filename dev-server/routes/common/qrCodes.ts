// The codes on a share poster. A page loads them as pictures, so they carry no signature.

import { toBuffer } from 'qrcode'
import { recordOf } from '../../../src/lib/fields'
import { buildQuery } from '../../../src/lib/query'
import { safeJsonParse } from '../../../src/lib/safeJson'
import { number, routes, text, unsigned } from '../../routes'

async function codeOf(appOrigin: string, address: string, width: unknown): Promise<Response> {
  const picture = await toBuffer(`${appOrigin}/#/${address}`, { width: Math.min(1000, number(width, 150)), margin: 2 })
  return new Response(new Uint8Array(picture), { headers: { 'Content-Type': 'image/png' } })
}

export default routes({
  'GET /kobanest/common/qrcode': unsigned(({ appOrigin, body }) => codeOf(appOrigin, text(body.page), body.width)),

  // There is no mini program here: its code leads to the web page, too.
  'GET /kobanest/common/mpQrcode': unsigned(({ appOrigin, body }) => {
    const { page, scene, width } = recordOf(safeJsonParse(body.data))
    return codeOf(appOrigin, `${text(page)}?${buildQuery(recordOf(scene))}`, width)
  }),
})
