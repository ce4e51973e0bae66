import { mount } from '@vue/test-utils'
import { expect, it } from 'vitest'
import { canManageCategory } from '@/areas/forum/boards/canManageCategory'
import { getChannelByCode } from '@/areas/forum/listings/channels'
import ChannelCard from './ChannelCard.vue'
import { chipParams, fitsChips, initialFilters } from './channelFilters'
import { formatAmount, formatStatus, formatTime, mapPost } from './channelRow'

const rowOf = (code: string, post: object) => mapPost(post, getChannelByCode(code), 'Channel')

it.each([
  [{ content: '<p>Sofa</p>' }, { title: 'Sofa' }],
  [{ title: '<br>' }, { title: 'Channel' }],
  [{ content: 'あ'.repeat(83) }, { excerpt: `${'あ'.repeat(82)}…` }],
  [{ tags: ['#a', { name: '＃b' }, '', 'c', 'd'] }, { tags: ['a', 'b', 'c'] }],
  [
    { comments: '4', comments_count: 9, likes_count: -2, is_liked: 1 },
    { comments: 4, likes: 0, liked: true },
  ],
  [{ username: 'linh', display_name_override: '<i>Mint</i>' }, { username: 'Mint' }],
  [
    { is_anonymous: 1, user: { username: 'linh', avatar: 'a.png', is_moderator: 1, medal_level: { level: 3 } } },
    { username: '', avatar: '', isModerator: false, medalLevelNum: 0 },
  ],
])('reads %j', (post, row) => expect(rowOf('second', post)).toMatchObject(row))

it('calls a giveaway free', () => expect(formatAmount(rowOf('cars', { intent_code: 'free' }))).toBe('Free'))

it.each([
  ['tasukeai', {}, 'Pending'],
  ['tasukeai', { biz_status: 'completed' }, 'Resolved'],
  ['second', { status: 'Reserved' }, 'Reserved'],
  ['second', { biz_status: 'completed' }, 'Sold'],
  ['second', { biz_status: 'completed', intent_code: 'wanted' }, 'Completed'],
  ['housing', { biz_status: 'completed', intent: 'offer' }, 'Rented'],
  ['housing', { biz_status: 'completed', intent: 'buy' }, 'Completed'],
  ['jobs', { biz_status: 'completed' }, 'Completed'],
  ['jobs', { biz_status: 'ongoing' }, undefined],
])('on %s, %o is %s', (code, post, text) => expect(formatStatus(rowOf(code, post))?.text).toBe(text))

it.each([
  [{ sub_category_code: 'paperwork' }, ['Paperwork', 'Pending']],
  [{}, ['Pending']],
])('on tasukeai, %o wears %j, and never its board', (post, tags) => {
  const row = rowOf('tasukeai', { category_name: 'Mutual aid', ...post })
  const translations = {
    stateOf: () => ({ busy: false, translated: false }),
    toggle: async () => false,
    boardName: String,
  }
  const card = mount(ChannelCard, { props: { row, channel: getChannelByCode('tasukeai'), translations } })
  expect(card.findAll('.tags .k-tag').map((tag) => tag.text())).toEqual(tags)
})

it.each([
  [-5, '1 min ago'],
  [59, '59 min ago'],
  [1439, '23 hr ago'],
  [1440, '4/8'],
])('%i minutes ago is "%s"', (minutes, text) => {
  const now = new Date(2026, 3, 9, 12).getTime()
  expect(formatTime(now - minutes * 60_000, now)).toBe(text)
})

it.each([
  ['housing', { intent: 'free' }, {}, {}, true],
  ['housing', { intent: 'sell' }, { intent_code: 'sell' }, {}, false],
  ['cars', { subcategory: 'home' }, { sub_category_code: 'car' }, { subcategory_code: 'car' }, true],
  ['tasukeai', { intent: 'pending' }, { biz_status: 'ongoing' }, {}, true],
  ['tasukeai', { intent: 'resolved' }, { biz_status: 'resolved' }, { biz_status: 'completed' }, false],
])('%s opened with %o asks for %o, and %o fits: %s', (code, query, params, post, fits) => {
  const channel = getChannelByCode(code)
  const chips = chipParams(channel, initialFilters(channel, query))
  expect(chips).toEqual(params)
  expect(fitsChips(rowOf(code, post).listing, chips)).toBe(fits)
})

it.each([
  [{ id: 1, group_id: 3 }, true],
  [{ id: 7, group_id: 1 }, true],
  [{ id: 1, group_id: 2, managed_categories: [{ category_id: 22 }] }, true],
  [{ id: 1, userinfo: { group_id: 2, moderator_categories: ['22'] } }, true],
  [{ id: 1, group_id: 2, managed_categories: [25] }, false],
  [{ id: 1, group_id: 1, managed_categories: [22] }, false],
  [{ id: 0 }, false],
])('%j may manage the board: %s', (user, may) => {
  const moderators = ['7', ''].map((id) => ({ id, chatId: id, name: '', avatar: '' }))
  expect(canManageCategory(user, { id: '22', moderators })).toBe(may)
})
