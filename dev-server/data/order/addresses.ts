import { sample, type World } from '../../world'
import { sampleUserIds } from '../account/users'
import { places } from './towns'

/** One for each town with a postal code. */
const recipients = [
  ['Nguyen Thi Linh', '09012345678', '2-3-4', 'さくらハイツ 201'],
  ['Nguyen Thi Linh', '09012345678', '1-12-8', 'フォー・ハノイ（勤務先）'],
  ['グエン ティ リン', '09012345678', '4-9-11', '東京みらい日本語学校 事務室'],
  ['Tran Van Minh', '08023456789', '3-25-7', 'メゾン西池袋 503'],
  ['Priya Sharma', '07034567890', '6-10-2', ''],
  ['王 小雨', '08045678901', '7-2-16', 'グランドパレス上野ステーションフロント 1204'],
  ['Pham Thu Thuy', '09056789012', '1-8-3', 'コーポ青木 102'],
  ['陳 美玲', '0452345678', '146-2', ''],
  ['Maria Fernanda de Oliveira Santos', '08067890123', '3-30-40', '大須レジデンス 8B'],
  ['김지우', '07078901234', '2-1-5', ''],
  ['Bikash Thapa', '09089012345', '4-14-1', '博多寮 315'],
  ['Le Hoang Nam', '05012345678', '3-2-10', ''],
]

/** Each user's delivery addresses, as the server writes them. */
export const addresses = sample(() =>
  places.map(({ prefecture, city, town }, i) => {
    const [name, mobile, address, address_full] = recipients[i]
    return {
      id: i + 1,
      user_id: sampleUserIds.get('linh'),
      name,
      mobile,
      default: i ? '0' : '1',
      postcode: town.zip,
      country: '日本',
      province: prefecture.name,
      city: city.name,
      citycode: String(city.id),
      district: town.name,
      adcode: String(town.id),
      formatted_address: prefecture.name + city.name + town.name,
      address,
      address_name: '',
      address_full,
      location: '',
    }
  }),
)

/** The default one first. */
export const addressesOf = (world: World, userId: number) =>
  addresses(world)
    .filter(({ user_id }) => user_id === userId)
    .sort((a, b) => Number(b.default) - Number(a.default))
