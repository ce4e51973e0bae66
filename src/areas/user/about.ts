import { get } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { recordOf, textOf } from '@/lib/fields'

export const fetchAboutInfo = async () =>
  withData(await get('/kobanest/common/about'), (data) => {
    const { name, copyright } = recordOf(data)
    return { name: textOf(name), copyright: textOf(copyright) }
  })
