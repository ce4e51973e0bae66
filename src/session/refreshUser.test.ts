import { expect, it } from 'vitest'
import { useStatisticsStore } from '@/stores/statistics'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../tests/fakeNetwork'
import { refreshUser } from './refreshUser'

it.each<[string, object, object]>([
  ['nothing', {}, { id: 7, score: 50, token: 'first' }],
  ['another user', { id: 8, token: 'other' }, { id: 8, score: 1, token: 'other' }],
  ['a renewed session', { token: 'renewed' }, { id: 7, score: 50, token: 'renewed' }],
])('takes the record in, unless it is stale: %s came between', async (_name, meanwhile, expected) => {
  const user = useUserStore()
  user.setUserInfo({ id: 7, token: 'first', score: 1 })
  fakeNetwork(() => ({
    code: 1,
    data: { data: { userinfo: { id: 7, score: '50', token: 'first' }, statistics: { dynamic: { coupon: 2 } } } },
  }))
  const refresh = refreshUser()
  user.setUserInfo(meanwhile)
  const { ok } = await refresh
  expect(user).toMatchObject(expected)
  expect([ok, useStatisticsStore().dynamic.coupon]).toEqual(user.id === 7 ? [true, 2] : [false, 0])
})
