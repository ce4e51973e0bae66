/*
 * Mounts the composer in a page with a bare post, list and anchors, then fills and sends it as a
 * form would. A fake network answers, stays silent or changes the draft while a comment is under
 * way. The tests check what was sent and what is left in the draft afterwards. Where no answer
 * comes, they also cover the search for the comment in the newest ones.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { reactive } from 'vue'
import { shownToast } from '@/app/toast'
import { storedUser } from '@/stores/stored'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import { answer, question } from '../../../../tests/question'
import { showApp } from '../../../../tests/showApp'
import { fetchComments } from './api'
import { readComment } from './forumComment'
import { type CommentComposer, useCommentComposer } from './useCommentComposer'

type Found = Record<string, unknown>

/**
 * Signs in as user 7 and returns the composer made during setup, since it needs a page around it.
 * A reactive `post` can be changed by the test later.
 */
async function openComposer(post: { isNaisho?: boolean } = {}): Promise<CommentComposer> {
  useUserStore().$patch({ id: 7, token: 'T', isLogin: true })
  let composer!: CommentComposer
  type Needs = Parameters<typeof useCommentComposer>
  const details = { id: '5', post, rights: {}, loadPostDetail: async () => {} } as unknown as Needs[0]
  const comments = { reload: async () => {} } as unknown as Needs[1]
  const anchors = { scrollToCommentSection: async () => {} } as unknown as Needs[2]
  await mountInPage({
    setup() {
      composer = useCommentComposer(details, comments, anchors)
      return () => null
    },
  })
  return composer
}

test.each([
  ['Thanks', '', false],
  ['Thanks a lot', 'a lot', true],
])('a comment that was sent leaves its field, which then held "%s"', async (text, left, open) => {
  const composer = await openComposer()
  // The field changes before the answer is given, so this text counts as typed while "Thanks" was
  // on its way. "Thanks a lot" leaves "a lot", and the panel stays open for it.
  const calls = fakeNetwork(() => {
    composer.commentText = text
    return { code: 1 }
  })
  composer.showCommentInput()
  composer.commentText = 'Thanks'
  await composer.submitComment()
  expect(calls[0].body).toMatchObject({ content: 'Thanks' })
  expect([composer.commentText, composer.showCommentPanel]).toEqual([left, open])
})

test('neither a mention nor a picture goes out again with the next comment', async () => {
  const composer = await openComposer()
  const calls = fakeNetwork(() => ({ code: 1 }))
  // The second round starts from the draft that the first one left, so an id or a picture that
  // stayed behind would show up in the second call.
  for (const id of ['9', '8']) {
    composer.showCommentInput()
    composer.commentText = 'Hi @a'
    composer.mentions.onSelectMention({ id, name: 'An' })
    composer.pictures.urls.push(`/${id}.jpg`)
    await composer.submitComment()
  }
  expect(calls.map(({ body }) => [body.mention_user_ids, body.images])).toEqual([
    [[9], ['/9.jpg']],
    [[8], ['/8.jpg']],
  ])
})

test('whoever wrote under another name is asked, once a moderator has moved the post', async () => {
  const post = reactive({ isNaisho: true })
  const composer = await openComposer(post)
  const calls = fakeNetwork(() => ({ code: 1 }))
  composer.showCommentInput()
  Object.assign(composer, { commentText: 'Hi', naishoCommentAlias: 'Mint' })
  // The alias was typed while the board still hid names; after the move, sending would publish it
  // elsewhere.
  post.isNaisho = false
  // Not awaited yet: sending stands still until the question is answered.
  const sending = composer.submitComment()
  expect((await vi.waitUntil(question)).text).toContain('Mint')
  answer('cancelled')
  await sending
  // Cancelling sends nothing and keeps the text.
  expect([calls, composer.commentText]).toEqual([[], 'Hi'])
})

test.each([
  ['', ''],
  ['Well, I', 'Reply to @User'],
])('after a look into another app, a reply of which "%s" was typed still answers "%s"', async (typed, target) => {
  const composer = await openComposer()
  composer.showReplyInput(readComment({ id: 3, user: { id: 4 } }, { page: 1, limit: 10, index: 0, isNaisho: false }))
  // A member without a name is "User" in the target, while the placeholder falls back to the
  // general one.
  expect([composer.replyTarget, composer.commentPlaceholder]).toEqual(['Reply to @User', 'Comment...'])
  composer.commentText = typed
  // Hiding the app closes the panel but keeps whom the draft answers. Opening it again keeps that
  // only if some text was typed.
  showApp(false)
  showApp(true)
  composer.showCommentInput()
  expect(composer.replyTarget).toBe(target)
})

/**
 * The highest id seen outlives each test, so each case needs a higher one than the last, or its
 * row would count as old.
 */
let newestId = 100
test.each([
  ['is there, whatever the clock says', { createtime: 1 }, ''],
  ['is not, but one that says the same was there before', { isOld: true }, 'Thanks'],
  ['says something else', { content: 'Hi' }, 'Thanks'],
  ['answers somebody else', { reply_comment_id: 2 }, 'Thanks'],
  ['has another picture', { images: ['https://a/b.jpg'] }, 'Thanks'],
])('a comment without an answer is looked for: it %s', async (_found, { isOld, ...newest }: Found, left) => {
  const composer = await openComposer()
  // The search takes the reader's id from the stored user, not from the store that `openComposer`
  // fills.
  storedUser.write({ id: 7, token: 'T' })
  newestId += 1
  const row = { id: newestId, content: 'Thanks', user_id: 7, ...newest }
  // `undefined` is no answer at all: the submit is lost, while the list still comes.
  fakeNetwork(({ path }) => (path.endsWith('submit') ? undefined : { code: 1, data: [row] }))
  // Listing the row before sending raises `newestCommentId()` to its id, so it can't pass for the
  // new comment.
  if (isOld) await fetchComments({ postId: '5', page: 1, limit: 10, onlyLz: false, order: 'time_desc' }, false)
  composer.showCommentInput()
  composer.commentText = 'Thanks'
  await composer.submitComment()
  expect(composer.commentText).toBe(left)
})

test('where a comment can’t be looked for either, that comes before another try', async () => {
  const composer = await openComposer()
  storedUser.write({ id: 7, token: 'T' })
  const rows: object[] = []
  let inTunnel = true
  const calls = fakeNetwork(({ path, body }) => {
    // The comment is taken in even when its answer is lost.
    if (path.endsWith('submit')) rows.push({ id: 1000, user_id: 7, content: body.content })
    return inTunnel ? undefined : { code: 1, data: rows }
  })
  composer.showCommentInput()
  composer.commentText = 'Thanks'
  // The first try sends and can't look, the second only looks and fails, and the third finds the
  // comment and clears the field. That makes one submit for three tries.
  for (const tunnel of [true, true, false]) {
    inTunnel = tunnel
    await composer.submitComment()
    expect(composer.commentText).toBe(tunnel ? 'Thanks' : '')
  }
  expect(calls.filter(({ path }) => path.endsWith('submit'))).toHaveLength(1)
  shownToast.value = undefined
  // A composer opened afterwards has nothing left to look for, so it stays silent.
  await openComposer()
  await flushPromises()
  expect(shownToast.value).toBeUndefined()
})
