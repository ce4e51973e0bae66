import { randomUUID } from 'node:crypto'
import { routes } from '../../routes'

export default routes({
  'GET /kobanest/common/init': () => ({
    appConfig: { im_instant_enabled: 'Y', domain: '', logo: '/static/images/logo.svg' },
    appStyle: { category_style: 1 },
    modulesData: { homeModules: { item: [] }, categoryModules: [], searchModules: [] },
  }),

  'GET /kobanest/common/adverts': () => ({
    syspopup: '',
    data: { openAdverts: {}, pageAdverts: [], categoryAdverts: [], firstAdverts: [], otherAdverts: [] },
  }),

  'POST /kobanest/chat/shake': () => ({ data: randomUUID() }),
})
