/*
 * Feeds raw server rows through the steps that lead to a post's page: reading the post, deciding
 * the reader's rights from it, and cutting its body into styled segments. The tables of cases
 * record which field wins where several say the same, and what missing or odd values turn into.
 * The rights are tested on rows that `readPostDetails` has read, so a change to the reader can
 * fail those cases, too.
 */
import { expect, test } from 'vitest'
import { bodySegments } from './bodySegments'
import { readPostDetails } from './postDetails'
import { postRights, type Reader } from './postRights'

// In the last case the blank title and the null are dropped. A and B share sort 1, so the ids 2
// and 9 order them; C names no sort and gets 5, its place in the list as sent.
test.each<[string, object, object]>([
  ['only is_like says liked', { liked: true }, { liked: false, likes: 0 }],
  ['"0" is no', { is_like: '0', is_favorite: '0' }, { liked: false, favorited: false }],
  [
    'counts under other names',
    { favorites: null, favorite_count: '7', comments_count: '', comment_num: 4 },
    { favorites: 7, comments: 4 },
  ],
  ['a list of comments counts', { comments: [{}, {}, {}], favorites: '-3' }, { comments: 3, favorites: 0 }],
  ['tags once each', { tags: ['Tokyo', ' Tokyo ', '', { name: 'Osaka' }] }, { tags: ['Tokyo', 'Osaka'] }],
  [
    'a group deal comes first',
    { goods: { id: 1 }, groups_goods: { goods_id: 2, name: 'Rice', price: '1150.00' } },
    { product: { id: '2', type: 'groups', title: 'Rice', price: '1,150' } },
  ],
  [
    'a product of a group deal',
    { product: { product_id: 3 }, groups_goods_id: 5 },
    { product: { id: '3', type: 'groups' } },
  ],
  [
    'a product that names its type',
    { product: { id: 3, type: 'goods' }, groups_goods_id: 5 },
    { product: { type: 'goods' } },
  ],
  ['a status hides no block', { status: 'normal', user: { id: 7, isBlock: 1 } }, { isBlockedByMe: true }],
  ['a status invents no block', { status: 1, user: { id: 7 } }, { isBlockedByMe: false }],
  ['a moderator by group', { user: { id: 7, group_id: 2 } }, { isModerator: true, authorId: '7' }],
  [
    'an anonymous author',
    { is_anonymous: 1, user: { id: 7, avatar: '/a.png', group_id: 2, medal_level: 3 } },
    { authorId: '', avatar: '', isModerator: false, medalLevelNum: 0 },
  ],
  ['no questions on a poll', { post_type: ' Poll', questions: [{ title: 'A' }] }, { postType: 'poll', questions: [] }],
  [
    'questions by sort, then id',
    {
      post_type: 'survey',
      questions: [{ id: 9, sort: 1, title: 'B' }, { id: 2, sort: 1, title: 'A' }, { title: ' ' }, null, { title: 'C' }],
    },
    { questions: [{ title: 'A' }, { title: 'B' }, { title: 'C', sort: 5 }] },
  ],
])('reads a post: %s', (_name, row, expected) => {
  // Only the fields a case names are compared.
  expect(readPostDetails({ id: 1, ...row })).toMatchObject(expected)
})

const admin = { group_id: 3 }
/**
 * Boards come in two shapes, records with a `category_id` and bare ids, so this reader moderates
 * both 3 and 12.
 */
const moderator = { group_id: 2, managed_categories: [{ category_id: 3 }], moderator_categories: [12] }

// Ownership has two sources. The server's flag alone allows editing but does not make the reader
// the organizer; a matching id alone does the reverse. A lock overrules the right to edit, and a
// word from the server overrules the reader's group.
test.each<[string, object, Partial<Reader>, object]>([
  ['an administrator', {}, admin, { canShowManagementEntry: true }],
  ['the server denies it', { can_manage: 0, is_manage: 1 }, admin, { canShowManagementEntry: false }],
  ['the server grants it', { can_manage: null, is_manage: '1' }, {}, { canShowManagementEntry: true }],
  ['a moderator of the board', { category: { id: '12' } }, moderator, { canShowManagementEntry: true }],
  ['a moderator of another', { category_id: 4 }, moderator, { canShowManagementEntry: false }],
  ['boards without the role', { category_id: 3 }, { ...moderator, group_id: 1 }, { canShowManagementEntry: false }],
  ['the owner flag alone', { is_owner: 1 }, {}, { isPostOwner: true, canEditPost: true, isSurveyPostOwner: false }],
  [
    'the id alone',
    { user: { id: 7 } },
    {},
    { isPostOwner: true, canEditPost: false, isSurveyPostOwner: true, canDmPostAuthor: false },
  ],
  ['a lock', { is_owner: 1, can_edit: 1, is_lock: 1 }, {}, { isPostOwner: true, canEditPost: false }],
  ['a guest and no author', { user_id: 0 }, { id: 0 }, { isPostOwner: false, isSurveyPostOwner: false }],
  ['a guest may start a message', { user: { id: 8 } }, { id: 0 }, { canDmPostAuthor: true }],
  ['an open request', { post_type: 'mutual' }, admin, { canMarkMutualResolved: true }],
  ['a finished request', { post_type: 'mutual', biz_status: 'Finished' }, admin, { canMarkMutualResolved: false }],
])('rights: %s', (_name, row, reader, expected) => {
  // Unless a case says otherwise, the reader is member 7 of group 1 without boards, so a row with
  // user 7 is their own.
  const user = { id: 7, group_id: 1, managed_categories: [], moderator_categories: [], ...reader }
  expect(postRights(readPostDetails({ id: 1, ...row }), user)).toMatchObject(expected)
})

// Segments are joined by "|", with B for bold and S for slanted. Stars within "80*40*120cm" or
// beside spaces stay as written, while those between Japanese letters slant the word.
test.each([
  ['a **b** *c*', 'text:a |text:b B|text: |text:c S'],
  ['**see https://a.com/x** >>3', 'text:see  B|link:https://a.com/x B|text: |floor:>>3'],
  ['https://a.com/*x*/y', 'link:https://a.com/*x*/y'],
  ['2 ** 3\n4 * 5', 'text:2 ** 3\n4 * 5'],
  ['80*40*120cm, 2 * 3 * 4, *new*', 'text:80*40*120cm, 2 * 3 * 4, |text:new S'],
  ['これは*新品*です', 'text:これは|text:新品 S|text:です'],
])('the body %j', (body, expected) => {
  const drawn = bodySegments(body).map(
    ({ type, text, bold, slanted }) => `${type}:${text}${bold ? ' B' : ''}${slanted ? ' S' : ''}`,
  )
  expect(drawn.join('|')).toBe(expected)
})
