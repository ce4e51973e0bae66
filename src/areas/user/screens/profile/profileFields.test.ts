/*
 * Checks what a profile save sends, and how region and birthday are worded.
 */
import { expect, it } from 'vitest'
import { formatBirthdayLabel, formatLocationLabel, profileBody } from './profileFields'

it('sends all four fields as typed, and only the ids that are known', () => {
  // Gender 9 is no known code and goes out as '0'. The city of 0 and the token stay out of the
  // body.
  const user = { nickname: 'Linh', bio: 'Hi', gender: 9, birthday: '', province_id: 5, city_id: 0, token: 'secret' }
  expect(profileBody(user, { bio: ' ' })).toEqual({
    nickname: 'Linh',
    bio: ' ',
    gender: '0',
    birthday: '',
    province_id: 5,
  })
})

// Names are trimmed before they are compared, so '北海道 ' doesn't stand twice.
it.each([
  [' 関東 ', '千葉県', '関東 · 千葉県'],
  ['北海道', '北海道 ', '北海道'],
  [undefined, '千葉県', '千葉県'],
])('%j and %j are the region %j', (parent, child, label) => {
  expect(formatLocationLabel(parent, child)).toBe(label)
})

it.each([
  ['1996-04-02', '02/04/1996'],
  ['1996-04', '1996-04'],
  ['', ''],
])('the birthday %j shows as %j', (value, label) => {
  expect(formatBirthdayLabel(value, ({ year, month, day }) => `${day}/${month}/${year}`)).toBe(label)
})
