import { expect, it } from 'vitest'
import { readManagedFeedback, readRewardMax } from './managedFeedback'

it.each([
  [{ data: { reward_max: 250 } }, 100],
  [{ data: { reward_max: null }, reward_max: 50 }, 0],
  [{ reward_max: '37.9' }, 37],
  [{ data: { data: { reward_max: 'many' } } }, 100],
  [{ data: [] }, undefined],
])('%j allows a reward of %s', (envelope, max) => expect(readRewardMax(envelope)).toBe(max))

it('reads a sparse feedback, and drops one without an id', () => {
  const device = { platform: 'ios', model: 'unread', appVersion: '1.2', appVersionCode: 12, wgtVersion: '1.3' }
  expect(readManagedFeedback({ id: 3, user_id: 7, images: 'a.png,b.png,', device })).toMatchObject({
    userName: 'UID7',
    images: ['a.png', 'b.png'],
    deviceSummary: 'ios · App 1.2 (12) · WGT 1.3',
    status: 'normal',
    processedAt: '--',
  })
  expect(readManagedFeedback({ id: 0 })).toBeUndefined()
})
