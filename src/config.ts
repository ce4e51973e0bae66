// The build's own settings, decided once at start. The server's settings (`appConfig`) and the user's choices come on top.

import { getShopSlugFromHostname } from '@/lib/shopSlug'
import { stored } from '@/platform/storage'

export interface BuildSettings {
  nativeApp: boolean
  mainHost: string
  rootDomain: string
  devApiOrigin: string
  requestSignSeed: string
}

/** The page's own address in a web build. */
export interface PageAddress {
  protocol: string
  hostname: string
  port: string
}

const PRIVATE_ADDRESS = /^((10|127)\.\d+|192\.168|172\.(1[6-9]|2\d|3[01]))\.\d+\.\d+$/

/** On a developer's machine "localhost" is the main site, and "<slug>.localhost" a shop's. */
const isLocalhost = (host: string) => host === 'localhost' || host.endsWith('.localhost')

/** A developer's own machine or network. A name that only begins like an address, such as a shop's "127.…", is not. */
export const isDevelopersHost = (host: string): boolean =>
  isLocalhost(host) || host === '0.0.0.0' || host.endsWith('.local') || PRIVATE_ADDRESS.test(host)

export function socketUrlOf(origin: string): string {
  const base = origin.replace(/\/+$/, '')
  return base && `${base.replace(/^http(s?):/i, (_, secure) => `ws${secure.toLowerCase()}:`)}/ws`
}

export function createConfig(settings: BuildSettings, page: PageAddress, apiOriginOverride: string) {
  const mainHostname = settings.mainHost.replace(/:\d+$/, '')
  const mainH5Origin = `${isDevelopersHost(mainHostname) ? 'http' : 'https'}://${settings.mainHost}`
  const host = settings.nativeApp ? '' : page.hostname.replace(/^0\.0\.0\.0$/, '127.0.0.1')
  const originOf = (name: string) => `${page.protocol || 'http:'}//${name}${page.port && `:${page.port}`}`
  const ownOrigin = originOf(host)
  const localSites = isLocalhost(host)
  const shopSubdomainSlug = getShopSlugFromHostname(host, localSites ? 'localhost' : settings.rootDomain)
  const debug = isDevelopersHost(settings.nativeApp ? mainHostname : host)

  function apiOrigin(): string {
    if (settings.nativeApp) return mainH5Origin
    if (shopSubdomainSlug || !debug) return ownOrigin
    const override = apiOriginOverride.trim().replace(/\/+$/, '')
    if (override) return override
    if (page.port === '8787') return ownOrigin
    return host === 'localhost' || host === '127.0.0.1' ? 'http://127.0.0.1:8787' : settings.devApiOrigin
  }

  const api = apiOrigin()
  const web = settings.nativeApp ? mainH5Origin : ownOrigin
  return {
    requestSignSeed: settings.requestSignSeed,
    socketurl: socketUrlOf(api),
    cdnurl: debug ? api : web,
    appurl: `${api}/api`,
    pushProvider: 'native',
    enableKitPushFallback: true,
    debug,
    h5url: `${web}/#/`,
    mainH5Origin,
    /** Where a shop's links lead: `mainH5Origin`, except on a developer's machine. */
    mainSiteOrigin: localSites ? originOf('localhost') : mainH5Origin,
    shopOriginOf: (slug: string) =>
      localSites ? originOf(`${slug}.localhost`) : `https://${slug}.${settings.rootDomain}`,
    shopSubdomainSlug,
    rootDomain: settings.rootDomain,
    /** Hosts of a developer's own machine, which count as ours. */
    localHosts: debug ? ['localhost', '127.0.0.1', '0.0.0.0'] : [],
  } as const
}

const env = import.meta.env

export const config = createConfig(
  {
    nativeApp: env.VITE_NATIVE_APP === '1',
    mainHost: env.VITE_MAIN_HOST,
    rootDomain: env.VITE_ROOT_DOMAIN,
    devApiOrigin: env.VITE_DEV_API_ORIGIN,
    requestSignSeed: env.VITE_REQUEST_SIGN_SEED,
  },
  location,
  stored('kobanest:api_origin', '').read(),
)
