import { Refusal, routes, text } from '../../routes'
import { sample } from '../../world'

/** The user that each token's pushes are for; 0 for a guest. */
const devices = sample(() => new Map<string, number>())

export default routes({
  'POST /kobanest/device/register': ({ world, user, body }) => {
    if (!text(body.device_token) || !['ios', 'android'].includes(text(body.platform))) throw new Refusal('参数错误')
    devices(world).set(text(body.device_token), user?.id ?? 0)
  },

  'POST /kobanest/device/report': ({ body }) => {
    if (!text(body.stage)) throw new Refusal('参数错误')
  },
})
