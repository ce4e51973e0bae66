import { useUserStore } from '@/stores/user'
import { testWrites } from '../../../tests/writes'
import { checkIn } from './screens/centre/api'
import { saveProfileRegion, saveProfileTexts } from './screens/profile/api'
import { sendShopApplication } from './screens/settleIn/api'

const application = { name: ' Linh ', phone: '090-1234-5678', email: 'a@example.com', company: 'Tea' }
const profile = { bio: 'Hi', birthday: '2000-01-02', gender: 1, nickname: 'Linh' }

// biome-ignore format: a table
testWrites([
  [() => checkIn(), 'POST /bbs/checkin/sign', {}],
  [() => saveProfileTexts(useUserStore(), profile), 'POST /kobanest/user/profile', { ...profile, gender: '1' }],
  [() => saveProfileRegion(13, 1304, ''), 'POST /kobanest/user/profile', { province_id: 13, city_id: 1304 }],
  [() => sendShopApplication(application), 'POST /kobanest/merchant_interest/add', { name: 'Linh', mobile: '09012345678', email: 'a@example.com', company_name: 'Tea' }],
])
