import { expect, test } from 'vitest'
import { readBoardPost, readHomeFeedPost, readHomepagePost, readPinnedPost, readSearchPost } from './forumPost'
import { displayPostPreview, getPostDisplayExcerpt } from './postText'

test('a bare record still makes a row', () => {
  const row = readBoardPost({
    id: 7,
    content: `<p>${'字'.repeat(95)}</p>`,
    comments: [1, 2, 3],
    likes: '-2',
    views: 'x',
    view_count: 7,
  })
  expect(row).toMatchObject({ id: '7', username: '', title: '', comments: 3, likes: 0, views: 7, liked: false })
  expect(row.excerpt).toBe(`${'字'.repeat(90)}…`)
  expect(readBoardPost(null)).toMatchObject({ id: '', media: [] })
})

test('an anonymous moderator shows nothing of themselves', () => {
  const user = { nickname: 'Cat', avatar: '/a.png', is_moderator: 1, medal_level: 4 }
  expect(readBoardPost({ is_anonymous: 1, user })).toMatchObject({ avatar: '', isModerator: false, medalLevelNum: 0 })
  expect(readBoardPost({ user })).toMatchObject({ avatar: '/a.png', isModerator: true, medalLevelNum: 4 })
})

test('the search reads names of its own, a homepage fewer', () => {
  const item = {
    post_id: 3,
    content: '<b>Hi</b> there',
    cover: '/c.png',
    createtime_text: '3 min',
    category_name: '互助',
  }
  expect(readSearchPost(item)).toMatchObject({ id: '3', title: 'Hi there', timeText: '3 min', categoryName: '互助' })
  expect(readSearchPost(item).media.map(({ url }) => url)).toEqual(['/c.png'])
  expect(readHomepagePost({ ...item, state: -1, status: 'hidden' })).toMatchObject({
    categoryName: '',
    pendingAudit: true,
  })
})

test('on the home page the excerpt goes on where the title ends', () => {
  const excerptOf = (title: string, content: string) => readHomeFeedPost({ title, content }).excerpt
  expect(excerptOf('Rent  in Tokyo', '<p>Rent in Tokyo</p>&nbsp;is high')).toBe('is high')
  expect(excerptOf('Rent', 'Rent')).toBe('')
  expect(excerptOf('Rent', '**High** and *rising*, 5 * 3')).toBe('High and rising, 5 * 3')
  expect(excerptOf('', '字'.repeat(111))).toBe(`${'字'.repeat(110)}…`)
  const user = { nickname: 'Cat', username: 'linh', medal_level: 3 }
  expect(readHomeFeedPost({ username: 'linh', avatar: '/a.png', is_anonymous: 1, user })).toMatchObject({
    username: 'Cat',
    avatar: '',
    medalLevelNum: 0,
  })
})

test('what the rules of dealers, places and flags need is read on arrival', () => {
  const user = { id: 4, is_certified_dealer: '1' }
  const car = { user, category: { code: 'cars' }, sub_category_code: 'car', city: { name: '横浜市' }, is_like: '0' }
  expect(readBoardPost({ ...car, createtime: '1700000000' })).toMatchObject({
    userId: '4',
    isDealer: true,
    isDealerVehicle: true,
    place: { city: '横浜市' },
    liked: false,
    createtime: 1_700_000_000_000,
  })
  expect(readBoardPost({ ...car, is_anonymous: 1 })).toMatchObject({ isDealer: false, isDealerVehicle: false })
})

test.each([
  [{ title: 'Rules', excerpt: 'Be kind' }, {}, 'Rules'],
  [{ excerpt: ' Be kind ' }, {}, 'Be kind'],
  [{ excerpt: 'Be kind' }, { showTranslated: true, translatedExcerpt: '親切に' }, '親切に'],
])('the pinned post %j with %j reads "%s"', (row, translation, line) => {
  expect(displayPostPreview({ ...readPinnedPost(row), ...translation })).toBe(line)
})

test.each([
  ['急募　引っ越し手伝い', '', ''],
  ['**Help** wanted', '', ''],
  ['長'.repeat(120), '', ''],
  ['Bike', 'Bike with a basket', 'Bike with a basket'],
  ['Bike with a basket', 'Bike', 'Bike'],
])('below the title "%s" a card goes on with what "%s" adds', (title, content, shown) => {
  expect(getPostDisplayExcerpt(readBoardPost({ title, content }))).toBe(shown)
})
