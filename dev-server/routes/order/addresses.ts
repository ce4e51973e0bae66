import { addressesOf } from '../../data/order/addresses'
import { page, routes, signedIn } from '../../routes'

export default routes({
  'GET /kobanest/address/getaddress': signedIn(({ world, user, body }) => page(addressesOf(world, user.id), body)),
})
