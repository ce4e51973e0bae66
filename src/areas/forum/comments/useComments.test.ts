/*
 * Checks the comments of a post's page and the mentions of its comment box against a fake network.
 * A case mounts a composable in an empty page and then works on what it returned, as a page would.
 * For the comments, one handler serves both the post and its list, so a case decides by the query
 * what each page holds and when it comes. The settled list, the post's count and the text are
 * compared at the end.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, onTestFinished, test, vi } from 'vitest'
import { ref } from 'vue'
import { usePostDetails } from '@/areas/forum/details/usePostDetails'
import { readBoardPost } from '@/areas/forum/posts/forumPost'
import { followPostReactions } from '@/areas/forum/posts/usePostReactions'
import { useUserStore } from '@/stores/user'
import { type FakeResponse, fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import { answer, question } from '../../../../tests/question'
import { mentionedIn } from './mentions'
import { useComments } from './useComments'
import { useMentions } from './useMentions'

const ok = (data: unknown): FakeResponse => ({ code: 1, data })
/**
 * Ids run on from `first`: rows(3, 50) has 50, 51 and 52.
 */
const rows = (count: number, first = 1) => Array.from({ length: count }, (_, i) => ({ id: first + i }))

/**
 * The composables need a component's setup to run in. After the flush, first requests that are
 * answered at once have been dealt with.
 */
async function inPage<T>(setup: () => T): Promise<T> {
  let made: T | undefined
  await mountInPage({
    setup() {
      made = setup()
      return () => null
    },
  })
  await flushPromises()
  return made as T
}

/**
 * `list` answers the comment requests and may return a promise to hold one back. Other requests
 * get a post that claims 9 comments.
 */
function openPost(list: (query: URLSearchParams) => FakeResponse | Promise<FakeResponse>) {
  fakeNetwork(({ url }) =>
    url.includes('/comment/list') ? list(new URL(url).searchParams) : ok({ id: 1, comments_count: 9 }),
  )
  return inPage(() => {
    const details = usePostDetails('1')
    return { details, comments: useComments(details) }
  })
}

// Ten rows are a full page. With a last page of 3 the list stays idle, ready for more; seven rows
// complete it although 5 pages are named, and that 5 is still reported.
test.each([
  ['a full page of three', { data: rows(10), last_page: 3 }, 'idle', 3],
  ['a full page without a page count', { records: rows(10) }, 'complete', 1],
  ['a short page', { comments: rows(7), pageCount: 5 }, 'complete', 5],
  ['bare rows', rows(2), 'complete', 1],
])('where the list ends: %s', async (_, payload, state, pages) => {
  const { comments } = await openPost(() => ok(payload))
  expect([comments.list.state, comments.commentPage, comments.commentTotalPages]).toEqual([state, 1, pages])
})

test('the newest request wins, and the filter leaves the count of the post alone', async () => {
  let respond = (_: FakeResponse) => {}
  const late = new Promise<FakeResponse>((resolve) => {
    respond = resolve
  })
  const { details, comments } = await openPost((query) => {
    // This comes first because the order is already `time_asc` when the filter is switched on;
    // otherwise this request would wait for `late`, too.
    if (query.get('only_lz') === '1') return ok({ data: rows(3, 50), total: 3 })
    return query.get('order') === 'time_asc' ? late : ok({ data: rows(10), total: 35, last_page: 4 })
  })
  comments.toggleCommentOrder()
  comments.toggleOnlyLz()
  await flushPromises()
  // The overtaken answer arrives last. Were it applied, 99 comments and 9 pages would show.
  respond(ok({ data: rows(10), total: 99, last_page: 9 }))
  await flushPromises()
  expect(comments.list.rows.map(({ id }) => id)).toEqual(['50', '51', '52'])
  // The filtered total of 3 sets the pages to 1, while the post keeps the 35 of the unfiltered
  // list.
  expect([details.post?.comments, comments.commentTotalPages]).toEqual([35, 1])
})

test('a list of posts shows as many comments as the post that was read', async () => {
  const row = readBoardPost({ id: 1, comments_count: 9 })
  // The returned function runs when the test ends, so the row is followed no longer than that.
  onTestFinished(followPostReactions(() => [row]))
  const { details } = await openPost(() => ok({ data: rows(10), total: 10 }))
  expect([details.post?.comments, row.comments]).toEqual([10, 10])
})

test('who deletes a comment far down stays there, and no reply quotes it any more', async () => {
  useUserStore().$patch({ id: 7, token: 'T', isLogin: true })
  const { comments } = await openPost((query) => {
    // Page 3 starts at 10 * 3 - 9 = 21.
    const first = 10 * Number(query.get('page')) - 9
    const quoted = { reply_comment_id: 25, reply_comment: { id: 25, content: 'Gone soon' } }
    return ok({ data: rows(10, first).map((row) => ({ ...row, user_id: 7, ...quoted })), last_page: 4 })
  })
  // Opening has loaded page 1, so two more calls make 30 rows.
  for (let page = 2; page < 4; page += 1) await comments.list.loadMore()
  expect(comments.list.rows[3].replyTo?.preview).toBe('Gone soon')
  const deletion = comments.onDeleteOwnCommentTap(comments.list.rows[24])
  // The deletion is not awaited yet, as it goes on only after the question is answered.
  await vi.waitUntil(question)
  answer('confirmed')
  await deletion
  await flushPromises()
  // Floors are not counted anew: 24 is followed by 26.
  expect(comments.list.rows.map(({ floor }) => floor)).toEqual(rows(30).flatMap(({ id }) => (id === 25 ? [] : id)))
  expect(comments.list.rows[3].replyTo?.preview).toBe('')
})

test('only who stands in the text is mentioned', () => {
  const picked = ['An', 'Anna', '田中 花', 'mai@home'].map((name, i) => ({ id: String(i), name }))
  expect(mentionedIn('@Anna, @mai@home and @田中 花, hi', picked)).toEqual(picked.slice(1))
})

test('a mention is searched once, picked, and deleted as a whole unless it is being composed', async () => {
  // "$&" in a replacement string would insert the matched text, so this name shows that it is
  // inserted literally. The second user has no name.
  const calls = fakeNetwork(() => ok([{ id: 7, nickname: 'A$&n' }, { id: 8 }]))
  const text = ref('')
  const mentions = await inPage(() => useMentions(text))
  vi.useFakeTimers()
  // The second input comes before the 220 ms of the first are over, so only "an" is searched.
  for (const typed of ['Hi\nyou @a', 'Hi\nyou @an']) mentions.onCommentInput(typed, true)
  await vi.advanceTimersByTimeAsync(220)
  expect(calls.map(({ url }) => url.split('?')[1])).toEqual(['keyword=an'])

  const [ann, nameless] = mentions.mentionUsers
  // Without a name nothing is inserted, and the list stays open for the next pick.
  mentions.onSelectMention(nameless)
  mentions.onSelectMention(ann)
  expect([text.value, mentions.ids()]).toEqual(['Hi\nyou @A$&n ', ['7']])

  mentions.onCommentInput('Hi\nyou @A$&n', true)
  expect(text.value).toBe('Hi\nyou @A$&n')
  mentions.onCommentInput('Hi\nyou @A$&n ', false)
  // Deleting the space after a picked name takes the whole mention away, and its id with it.
  mentions.onCommentInput('Hi\nyou @A$&n', false)
  expect([text.value, mentions.ids()]).toEqual(['Hi\nyou ', []])

  mentions.onCommentInput('linh@example.com ', false)
  // No picked name stands here, so only the space goes.
  mentions.onCommentInput('linh@example.com', false)
  expect(text.value).toBe('linh@example.com')
})
