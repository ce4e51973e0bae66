import { get, post } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { firstText, flagOf, recordOf } from '@/lib/fields'

export const fetchHasShop = async () =>
  withData(await get('/kobanest/merchant_console/status'), (data, body) => {
    const flags = [data, body].map(recordOf).map(({ has_shop, hasShop }) => has_shop ?? hasShop)
    return flagOf(flags.find((flag) => flag !== undefined))
  })

/** The console's address for one opening; empty when the response has none. */
export const fetchConsoleEntry = async (lang: string) =>
  withData(await post('/kobanest/merchant_console/entry', { lang }), (data, body) =>
    firstText(recordOf(data).url, recordOf(body).url),
  )
