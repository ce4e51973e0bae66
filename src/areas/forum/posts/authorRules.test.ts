import { expect, test } from 'vitest'
import { isForumAvatarPlaceholder, resolveForumAvatarInitial } from '@/lib/avatar'
import {
  authorNameOf,
  canEditForumPost,
  getForumMedalTitle,
  isAnonymousForumContent,
  resolveForumMedalLevel,
} from './authorRules'

test('levels and titles', () => {
  expect(resolveForumMedalLevel({ medal_level: '0', user: { medalLevel: { level: 3.9 } } })).toBe(3)
  expect([{ medal_level: 'abc' }, { medal_level: -2 }, null].map(resolveForumMedalLevel)).toEqual([0, 0, 0])
  expect(getForumMedalTitle('Lv.3 社区成员', 'en-US')).toBe('Lv.3 Community member')
  expect(getForumMedalTitle('LV 12传奇会员', 'en-US')).toBe('LV 12Legendary member')
  expect(getForumMedalTitle('Newcomer', 'ja-JP')).toBe('新人')
  expect(getForumMedalTitle(' Guru ', 'ja-JP')).toBe(' Guru ')
})

test('who stays unknown', () => {
  const comment = { anonymous_alias: 'Cat' }
  expect(isAnonymousForumContent(comment)).toBe(false)
  expect(isAnonymousForumContent(comment, { category: { id: '8' } })).toBe(true)
  expect(isAnonymousForumContent(comment, { category_id: 3 })).toBe(false)
  expect(isAnonymousForumContent({ ...comment, category_name: ' 内緒話 ' })).toBe(true)
  for (const flag of ['YES', ' 1 ', 1, true])
    expect(isAnonymousForumContent({ user: { is_anonymous: flag } })).toBe(true)
  for (const flag of ['no', 0, '2']) expect(isAnonymousForumContent({ is_anonymous: flag })).toBe(false)
})

test.each([
  [{ display_name_override: 'Passerby', user: { nickname: 'Ann' } }, 'Passerby'],
  [{ user: { nickname: 'Ann', display_name_override: 'Mint' } }, 'Mint'],
  [{ nickname: 'Ann', user: { nickname: ' ' } }, 'Ann'],
  [{ username: 'ann90', user: { username: 'ann90', mobile: '090' } }, ''],
])('the author of %j is "%s"', (row, name) => expect(authorNameOf(row)).toBe(name))

test('who may edit', () => {
  expect(canEditForumPost({ is_lock: 1, can_edit: true })).toBe(false)
  expect(canEditForumPost({ can_edit: 0, is_owner: 1 })).toBe(false)
  expect(canEditForumPost({ is_owner: '1' })).toBe(true)
  expect(canEditForumPost({ can_edit: 'true' })).toBe(false)
})

test('pictures that stand for none, and the letter shown instead', () => {
  const host = 'faces.example'
  for (const url of [null, ' ', 'https://x/STATIC/IMAGES/ICON/AVATAR.PNG', 'https://faces.example/9'])
    expect(isForumAvatarPlaceholder(url, host)).toBe(true)
  expect(isForumAvatarPlaceholder('https://x/uploads/p1.svg', host)).toBe(false)
  expect([
    resolveForumAvatarInitial(' bob '),
    resolveForumAvatarInitial('', ' '),
    resolveForumAvatarInitial('🐼a'),
  ]).toEqual(['B', 'U', '🐼'])
})
