import { toolList } from '../../data/tools/toolAdverts'
import { routes, text } from '../../routes'

export default routes({
  'POST /dev/toolList': ({ world, body }) => {
    toolList(world).list = text(body.list)
  },
})
