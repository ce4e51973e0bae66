import { issueWebCredentials } from '../../data/campaign/webCredentials'
import { Refusal, routes, signedIn, text } from '../../routes'

export default routes({
  // What our web pages know the user by; they read it from their address.
  'POST /kobanest/advert_auth/entry': signedIn(({ body, user, world }) => {
    if (!/^\d+$/.test(text(body.time))) throw new Refusal('参数错误')
    return issueWebCredentials(world, user, text(body.time))
  }),
})
