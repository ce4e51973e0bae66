import { type CallOptions, get } from '@/app/http/request'
import { withData } from '@/app/http/results'

/** The server sends all its lists of adverts in one response; each caller reads its own. */
export const fetchAdverts = async <T>(read: (data: unknown) => T, options?: CallOptions) =>
  withData(await get('/kobanest/common/adverts', undefined, options), read)
