import { sample, type World } from '../../world'
import { sampleUserIds } from '../account/users'
import { areaNamed } from '../forum/areas'

/** Each user's delivery addresses, as the server writes them. */
export const addresses = sample(() => [
  {
    id: 1,
    user_id: sampleUserIds.get('linh'),
    name: 'Nguyen Thi Linh',
    mobile: '09012345678',
    default: '1',
    postcode: '169-0073',
    country: '日本',
    province: '東京都',
    city: '新宿区',
    citycode: String(areaNamed('新宿区')?.id),
    district: '百人町',
    adcode: '',
    formatted_address: '東京都新宿区百人町',
    address: '2-3-4',
    address_name: '',
    address_full: 'さくらハイツ 201',
    location: '',
  },
])

export const addressesOf = (world: World, userId: number) =>
  addresses(world).filter(({ user_id }) => user_id === userId)
