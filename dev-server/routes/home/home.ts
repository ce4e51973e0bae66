/*
 * Answers what the front page shows: area, visits, weather, banners, announcements and recommended
 * goods. Each place sent by the app is looked up with a fallback that ends at the capital, so an
 * unknown area still gets an answer.
 */
import { areaOf, areasIn } from '../../data/forum/areas'
import { adminBanners, announcements, headerBanners, visits } from '../../data/home/frontPage'
import { recommendedGoods } from '../../data/home/goods'
import { placeName } from '../../data/home/placeNames'
import { capital, weatherAt } from '../../data/home/weather'
import { page, routes, text } from '../../routes'

export default routes({
  'GET /index/home': ({ body, lang, appOrigin }) => {
    const area = areaOf(body.area_id) ?? capital()
    // Read once, so that `visit` and `forum_stats` in one answer show the same figures.
    const visit = visits()
    return {
      area: { id: area.id, name: placeName(area.name, lang) },
      visit,
      forum_stats: { today_popularity: visit.today, total_witness: visit.total },
      weather: weatherAt(area, lang),
      banner: headerBanners,
      categories: [],
      news: [],
      h5_url: `${appOrigin}/`,
    }
  },

  'GET /bbs/common/banners': () => ({ data: adminBanners }),

  'GET /bbs/common/announcements': ({ lang }) => ({
    data: announcements.map(({ title, ...row }) => ({ ...row, title: title[lang] ?? title['en-US'] })),
  }),

  'GET /bbs/common/weather': ({ body, lang }) => {
    // The name must match exactly within the prefecture. If it does not, the weather is that of
    // the prefecture, then of `area_id`, then of the capital.
    const city = areasIn(body.pref_id).find(({ name }) => name === text(body.city))
    return weatherAt(city ?? areaOf(body.pref_id) ?? areaOf(body.area_id) ?? capital(), lang)
  },

  'GET /kobanest/forumproduct/index': ({ world, body, lang }) => page(recommendedGoods(world, lang), body, 'list_rows'),
})
