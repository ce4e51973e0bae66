import { get, withData } from '@/app/http/request'

/** The server sends all its lists of adverts in one response; each caller reads its own. */
export const fetchAdverts = async <T>(read: (data: unknown) => T) =>
  withData(await get('/kobanest/common/adverts'), read)
