import { areasIn } from '../../data/forum/areas'
import { number, routes } from '../../routes'

export default routes({
  'GET /bbs/common/areaByCoord': () => ({ regions: areasIn(0) }),
  'GET /bbs/common/area': ({ body }) =>
    areasIn(number(body.pid)).map((area) => ({ ...area, childlist: areasIn(area.id) })),
  'GET /bbs/common/cities': ({ body }) =>
    areasIn(number(body.pref_id)).map(({ id, name }) => ({ area_id: id, city: name, canonical_name: name, name })),
})
