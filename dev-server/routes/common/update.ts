import { routes } from '../../routes'

// The app at hand is the newest there is. Tests put their own offer in its place.
export default routes({
  'GET /kobanest/common/update': () => null,
  'GET /kobanest/common/resourceUpdate': () => null,
})
