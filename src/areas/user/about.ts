import { get, withData } from '@/app/http/request'
import { recordOf, textOf } from '@/lib/fields'

export const fetchAboutInfo = async () =>
  withData(await get('/kobanest/common/about'), (data) => {
    const { name, copyright } = recordOf(data)
    return { name: textOf(name), copyright: textOf(copyright) }
  })
