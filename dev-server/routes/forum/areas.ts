/*
 * Serves the area tree level by level, with names in the caller's language.
 */
import type { WireArea, WireCity } from '../../../src/areas/places/wire'
import { type Area, areasIn } from '../../data/forum/areas'
import { placeName } from '../../data/home/placeNames'
import { number, routes } from '../../routes'

/**
 * Copies each area, so the shared sample data keeps its original names.
 */
const inLanguage = (areas: Area[], lang: string) => areas.map((area) => ({ ...area, name: placeName(area.name, lang) }))

/**
 * areaByCoord reads no coordinates and gives the top level with untranslated names. Cities keep
 * the original name beside the translated one.
 */
export default routes({
  'GET /bbs/common/areaByCoord': () => ({ regions: areasIn(0) }),
  'GET /bbs/common/area': ({ body, lang }) =>
    inLanguage(areasIn(number(body.pid)), lang).map(
      (area): WireArea => ({ ...area, childlist: inLanguage(areasIn(area.id), lang) }),
    ),
  'GET /bbs/common/cities': ({ body, lang }) =>
    areasIn(number(body.pref_id)).map(
      ({ id, name }): WireCity => ({
        area_id: id,
        city: name,
        canonical_name: name,
        name: placeName(name, lang),
      }),
    ),
})
