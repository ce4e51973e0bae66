import { type CallOptions, get, withData } from '@/app/http/request'

/** The server sends all its lists of adverts in one response; each caller reads its own. */
export const fetchAdverts = async <T>(read: (data: unknown) => T, options?: CallOptions) =>
  withData(await get('/kobanest/common/adverts', undefined, options), read)
