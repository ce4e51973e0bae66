import { guideAdverts } from '../../data/ads/guide'
import { type Advertiser, advertisers } from '../../data/home/frontPage'
import { mallBanners } from '../../data/mall/banners'
import { routes } from '../../routes'
import { liveChat } from '../../socket'

const placed = (list: Advertiser[], module: string, origin: string) =>
  list.map(({ id, picture, title }) => ({
    id,
    module,
    title,
    media: `/uploads/${picture}.svg`,
    url: `${origin}/api/web/advert?id=${id}`,
  }))

export default routes({
  'GET /kobanest/common/init': ({ world }) => ({
    appConfig: { im_instant_enabled: liveChat(world).enabled ? 'Y' : 'N', domain: '', logo: '/static/images/logo.svg' },
    appStyle: { category_style: 1 },
    modulesData: { homeModules: { item: [] }, categoryModules: [], searchModules: [] },
  }),

  'GET /kobanest/common/adverts': ({ origin, lang }) => ({
    syspopup: '',
    data: {
      openAdverts: {},
      pageAdverts: mallBanners,
      categoryAdverts: [],
      firstAdverts: guideAdverts(lang),
      otherAdverts: [],
      homeTodayAdverts: placed(advertisers, 'home_today', origin),
      userCenterAdverts: placed(advertisers.slice(0, 2), 'user_center', origin),
    },
  }),
})
