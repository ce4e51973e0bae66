import { expect, test } from 'vitest'
import { readGroupTeam } from './groupTeam'
import { timeLeft } from './timeLeft'

test('a member is named by the account, or without one by the seat', () => {
  const team = [
    { user_id: '5', nickname: 'x', user: { nickname: 'Linh', username: 'linh90' } },
    { user_id: 0, nickname: 'Neighbour', user: { nickname: 'x' } },
  ]
  expect(readGroupTeam({ user_id: 5, people_num: 1, orderGoods: {}, team })).toMatchObject({
    members: [
      { name: 'Linh', isLeader: true },
      { name: 'Neighbour', isLeader: false },
    ],
    openSeats: 0,
  })
  expect(readGroupTeam({ id: 1, team })).toBeNull()
})

test.each([
  [100_000 + 86_400 + 7384.5, { day: 1, hou: '02', min: '03', sec: '04', ssec: 5 }],
  [100_059, { day: 0, hou: '00', min: '00', sec: '59', ssec: 0 }],
  [100_000, null],
  [Number.NaN, null],
])('the time left until %d', (endTime, figures) => {
  expect(timeLeft(endTime, 100_000_000)).toEqual(figures)
})
