import { expect, it } from 'vitest'
import { fillProfile, readFollowListRow, readForumRecord, readProfile, readStanding } from './forumPerson'

it('a profile counts more than the standing beside it, which fills the gaps', () => {
  const profile = readProfile({
    user: { nickname: 'Linh', bio: '', is_block: 0 },
    post_count: 3,
    fans: '7',
    isFollow: 2,
    isBlockedByMe: '1',
  })
  expect(profile).toMatchObject({ nickname: 'Linh', fansCount: 7, followCount: 0, isFollow: true, isBlockedByMe: true })
  const more = {
    nickname: 'linh',
    bio: 'Hi',
    post_count: 4,
    follower_count: 9,
    following_count: 2,
    is_certified_dealer: 1,
  }
  expect(fillProfile(profile, readForumRecord(more))).toMatchObject({
    nickname: 'Linh',
    bio: 'Hi',
    postCount: 4,
    fansCount: 7,
    followCount: 2,
    isDealer: true,
  })
})

it.each([
  [150, 100],
  [-5, 0],
  ['half', 0],
  ['42', 42],
])('progress %j fills %i %%', (progress_to_next, progress) => {
  expect(readStanding({ progress_to_next }).progress).toBe(progress)
})

it.each([
  [
    { id: 9, user_id: 8, user: { id: 7, user_no: 'A7', nickname: 'Mai' }, nickname: 'other', isFollow: '2' },
    { id: '7', nickname: 'Mai', followState: 'mutual' },
  ],
  [
    { id: 9, user_id: 8, nickname: 'Mai', bio: 'Hi', is_follow: 1 },
    { id: '8', nickname: 'Mai', bio: 'Hi', followState: 'following' },
  ],
  [
    { id: 9, isFollow: 'x' },
    { id: '9', followState: 'none' },
  ],
  [null, { id: '', followState: 'none' }],
])('a row of a follow list: %j', (row, read) => {
  expect(readFollowListRow(row)).toMatchObject(read)
})
