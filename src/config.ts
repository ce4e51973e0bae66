// The build's own settings, decided once at start. The server's settings (`appConfig`) and the user's choices come on top.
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

const RESERVED_LABELS = new Set(
  'admin api bbs cdn dev pelto h5 mail mini official tavorine static ferrowise web www'.split(' '),
)

const PRIVATE_ADDRESS = /^((10|127)\.\d+|192\.168|172\.(1[6-9]|2\d|3[01]))\.\d+\.\d+$/

/** A developer's own machine or network. A name that only begins like an address, such as a shop's "127.…", is not. */
export const isLocalHost = (host: string): boolean =>
  host === 'localhost' || host === '0.0.0.0' || host.endsWith('.local') || PRIVATE_ADDRESS.test(host)

/** The shop that has this host for itself, or nothing. */
export function shopSlugOf(host: string, rootDomain: string): string {
  if (!host.endsWith(`.${rootDomain}`)) return ''
  const label = host.slice(0, -rootDomain.length - 1).toLowerCase()
  return /^[a-z\d][a-z\d-]{1,30}[a-z\d]$/.test(label) && !RESERVED_LABELS.has(label) ? label : ''
}

export function socketUrlOf(origin: string): string {
  const base = origin.replace(/\/+$/, '')
  return base && `${base.replace(/^http(s?):/i, (_, secure) => `ws${secure.toLowerCase()}:`)}/ws`
}

export function createConfig(settings: BuildSettings, page: PageAddress, apiOriginOverride: string) {
  const mainOrigin = `https://${settings.mainHost}`
  const host = settings.nativeApp ? '' : page.hostname.replace(/^0\.0\.0\.0$/, '127.0.0.1')
  const ownOrigin = `${page.protocol || 'http:'}//${host}${page.port && `:${page.port}`}`
  const shopSubdomainSlug = shopSlugOf(host, settings.rootDomain)
  const debug = isLocalHost(host)

  function apiOrigin(): string {
    if (settings.nativeApp) return mainOrigin
    if (shopSubdomainSlug || !debug) return ownOrigin
    const override = apiOriginOverride.trim().replace(/\/+$/, '')
    if (override) return override
    if (page.port === '8787') return ownOrigin
    return host === 'localhost' || host === '127.0.0.1' ? 'http://127.0.0.1:8787' : settings.devApiOrigin
  }

  const api = apiOrigin()
  const web = settings.nativeApp ? mainOrigin : ownOrigin
  return {
    requestSignSeed: settings.requestSignSeed,
    socketurl: socketUrlOf(api),
    cdnurl: debug ? api : web,
    appurl: `${api}/api`,
    pushProvider: 'native',
    enableKitPushFallback: true,
    debug,
    h5url: `${web}/#/`,
    mainOrigin,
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
