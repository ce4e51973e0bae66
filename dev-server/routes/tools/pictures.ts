import { toolPicture } from '../../data/tools/toolAdverts'
import { number, routes, text, unsigned } from '../../routes'

export default routes({
  'GET /web/tool.svg': unsigned(({ body }) => {
    const picture = toolPicture(number(body.id), text(body.lang))
    return new Response(picture, { status: picture ? 200 : 404, headers: { 'Content-Type': 'image/svg+xml' } })
  }),
})
