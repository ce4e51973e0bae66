/*
 * Answers the two requests for shared settings: init gives configuration, style and category
 * modules, and adverts gathers the banners and adverts for the different places. Both are put
 * together on each request from the sample data, so changes to the world's chat or category layout
 * show in the next answer.
 */
import { guideAdverts } from '../../data/ads/guide'
import { activityAdverts } from '../../data/campaign/activities'
import { type Advertiser, advertisers } from '../../data/home/frontPage'
import { mallBanners } from '../../data/mall/banners'
import { categoryAdverts, categoryLayout, categoryTree } from '../../data/mall/categories'
import { toolAdverts } from '../../data/tools/toolAdverts'
import { routes } from '../../routes'
import { liveChat } from '../../socket'

/**
 * The same advertisers serve several places; only the module name tells the rows apart. Each link
 * leads through the advert route on the given origin with the advertiser's id, not straight to a
 * target.
 */
const placed = (list: Advertiser[], module: string, origin: string) =>
  list.map(({ id, picture, title }) => ({
    id,
    module,
    title,
    media: `/uploads/${picture}.svg`,
    url: `${origin}/api/web/advert?id=${id}`,
  }))

/**
 * Spread flat into appConfig, so these keys share one namespace with domain and logo. Numbers are
 * sent as strings.
 */
const poster = {
  poster_width: '600',
  poster_image: '/uploads/market.svg',
  poster_background: '#ffffff',
  poster_title: 'KOBANEST',
  poster_title_color: '#151b26',
  poster_price_color: '#cc2b37',
  poster_original_color: '#636d7e',
  poster_qrcode: '2',
  poster_env: 'release',
  poster_user: 'KOBANEST',
  poster_viewDetails: 'コードを読み取って詳細へ',
  poster_details: '日本で暮らす人のフォーラムとモール',
}

/**
 * Category modules are filled only when the layout has a truthy style; otherwise the list is
 * empty. The user center shows just the first two advertisers.
 */
export default routes({
  'GET /kobanest/common/init': ({ world, appOrigin, lang }) => ({
    appConfig: {
      im_instant_enabled: liveChat(world).enabled ? 'Y' : 'N',
      domain: `${appOrigin}/#/`,
      ...poster,
      logo: '/static/images/logo.svg',
    },
    appStyle: { category_style: categoryLayout(world).style },
    modulesData: {
      homeModules: { item: [] },
      categoryModules: categoryLayout(world).style ? categoryTree(lang) : [],
      searchModules: [],
    },
  }),

  'GET /kobanest/common/adverts': ({ world, origin, lang }) => ({
    syspopup: '',
    data: {
      openAdverts: {},
      pageAdverts: mallBanners,
      categoryAdverts,
      firstAdverts: guideAdverts(lang),
      otherAdverts: [],
      activityAdverts: activityAdverts(),
      homeTodayAdverts: placed(advertisers, 'home_today', origin),
      userCenterAdverts: placed(advertisers.slice(0, 2), 'user_center', origin),
      toolAdverts: toolAdverts(world, origin, lang),
    },
  }),
})
