/*
 * Runs raw rows through `readComment` and checks the fields that come out, then hands comments
 * made the same way to the functions that choose a thread and allow deleting or blocking. `read`
 * puts each row at the same place in the list, so the ids and floors made up for bare rows are
 * known beforehand. The tables pair a row with only those fields that its case is about.
 */
import { describe, expect, test } from 'vitest'
import { canBlockCommentAuthor, canDeleteComment, readComment, resolveReplyCommentId } from './forumComment'

/**
 * The fourth row of the second page: without an id it becomes "2-3", and without a floor it gets
 * (2 - 1) * 10 + 3 + 1 = 14.
 */
const read = (row: object, isNaisho = false) => readComment(row, { page: 2, limit: 10, index: 3, isNaisho })
const ann = { id: 5, nickname: 'Ann', avatar: '/a.png', medal_level: { level: 3 }, is_certified_dealer: 1 }

describe('reading a comment', () => {
  // In the reply to a reply, the name stays empty though Ann is at hand: she wrote the thread's
  // first comment, and the quoted comment's own user comes before her.
  test.each<[string, object, object]>([
    ['a bare row', {}, { id: '2-3', floor: 14, likes: 0, liked: false, replyTo: undefined }],
    [
      'other field names',
      { comment_id: 9, text: 'Hi', pid: '4', like_count: '2', is_like: 1, uid: 5, user_name: 'ann', is_best: 'y' },
      {
        id: '9',
        content: 'Hi',
        replyCommentId: 4,
        likes: 2,
        liked: true,
        authorId: '5',
        username: 'ann',
        isBestAnswer: true,
      },
    ],
    ['"0" as no', { liked: '0', is_like: 1, is_best: '0' }, { liked: false, isBestAnswer: false }],
    ['pictures as JSON', { images: '["a"," a ",{"path":"b"},""]' }, { images: ['a', 'b'] }],
    ['too many pictures', { images: [...'abcdef'] }, { images: [...'abcd'] }],
    ['pictures that are no list', { images: 'a.png' }, { images: [] }],
    ['a block under a status', { status: 'normal', user: { isBlock: 1 } }, { isBlockedByMe: true }],
    ['a status that is no block', { status: 1, user: ann }, { isBlockedByMe: false, medalLevelNum: 3, isDealer: true }],
    [
      'a reply to a reply',
      {
        reply_comment_id: 1,
        reply_comment: { user: ann },
        reply_target_comment: { user: { username: 'ann90', mobile: '090' }, floor: '7', content: ' x ' },
      },
      { replyTo: { name: '', floor: 7, preview: 'x' } },
    ],
    [
      'a reply without its comment',
      { parent_id: 1, replyUser: ann },
      { replyTo: { name: 'Ann', floor: 0, preview: '' } },
    ],
  ])('%s', (_, row, expected) => {
    // `toMatchObject` ignores the fields that a case doesn't list.
    expect(read(row)).toMatchObject(expected)
  })

  test('an alias hides its author on the secret-talk board only, in quotes too', () => {
    const aliased = { id: 1, user: ann, display_name_override: 'Mint' }
    const hidden = { username: 'Mint', avatar: '', authorId: '', medalLevelNum: 0, isDealer: false }
    expect(read(aliased, true)).toMatchObject(hidden)
    // Off that board the alias is still the name shown, but the member and the picture behind it
    // stay.
    expect(read(aliased)).toMatchObject({ username: 'Mint', authorId: '5', avatar: '/a.png' })
    // `replyUser` names Ann as well, so the quote must take the alias from the hidden comment
    // before it looks at any user.
    expect(read({ pid: 1, reply_comment: aliased, replyUser: ann }, true).replyTo?.name).toBe('Mint')
  })
})

// A 0 in `reply_comment_id` counts as missing, so `parent_id` is used. The empty row has the
// made-up id "2-3", which is no number and gives thread 0.
test.each([
  [{ id: 8 }, 8],
  [{ id: 8, reply_comment_id: 3 }, 3],
  [{ id: 8, reply_comment_id: 0, parent_id: 3 }, 3],
  [{}, 0],
])('a reply to %j goes to thread %i', (row, thread) => {
  expect(resolveReplyCommentId(read(row))).toBe(thread)
})

// Each expected pair is deleting, then blocking. An anonymous comment keeps `userId`, so its
// author can delete it, but has no `authorId` to block. In the guest's case both ids are empty and
// equal, so only the check for an empty reader forbids deleting.
test.each([
  ['its author', {}, '5', [true, false]],
  ['its anonymous author', { is_anonymous: 1 }, '5', [true, false]],
  ['another reader', {}, '6', [false, true]],
  ['another reader, when it is anonymous', { is_anonymous: 1 }, '6', [false, false]],
  ['a guest, when it names nobody', { user: {} }, '', [false, false]],
])('deleting and blocking for %s', (_, fields, reader, expected) => {
  const comment = read({ id: 1, user: ann, ...fields })
  expect([canDeleteComment(comment, reader), canBlockCommentAuthor(comment, reader)]).toEqual(expected)
})
