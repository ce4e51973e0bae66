import { get, type Result, withData } from '@/app/http/request'
import { rowsOf } from '@/app/http/withPage'

export const fetchHasAddress = async (): Promise<Result<boolean>> =>
  withData(
    await get('/kobanest/address/getaddress', { page: '1', limit: '1' }, { quiet: true }),
    (data) => rowsOf(data).length > 0,
  )
