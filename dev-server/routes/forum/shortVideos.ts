import type { ClipRow } from '../../data/forum/clips'
import { commentCounts } from '../../data/forum/comments'
import { requirePost } from '../../data/forum/rights'
import { postRow } from '../../data/forum/rows'
import { type Call, number, Refusal, routes, signedIn, text } from '../../routes'
import { sample } from '../../world'
import { visiblePosts } from './lists'

const MOST_A_PAGE = 10

/** The posts that a user wants to see no more, as "user:post". */
const dismissed = sample(() => new Set<string>())

/** Every video that plays, newest post first. */
const playable = (call: Call) =>
  visiblePosts(call).flatMap((post) =>
    (post.media as ClipRow[])
      .filter(({ type, status, url }) => type === 2 && status === 'ready' && !url.endsWith('/broken.mp4'))
      .map((video) => ({ post, video })),
  )

/** What a real feed holds now and then, and the app must pass over: a repeat, no post, an unsafe address, no file. */
const chaffLike = (entry: { playback: object }) => [
  entry,
  { ...entry, id: 0, post_id: 0, video_id: 1, playback: { url: 'https://videos.example.com/orphan.mp4' } },
  { ...entry, video_id: 2, playback: { url: 'http://videos.example.com/plain.mp4' } },
  { ...entry, video_id: 3, playback: null },
]

export default routes({
  // A cursor names the video that its page begins with.
  'GET /bbs.short_video/feed': (call) => {
    const { world, user, body } = call
    const all = playable(call)
    const cursors = all.map(({ video }) => `v${video.video_id}`)
    const first = text(body.cursor) ? cursors.indexOf(text(body.cursor)) : 0
    if (first < 0)
      throw new Refusal(
        { 'ja-JP': 'おすすめが更新されました', 'en-US': 'The recommendations have changed' },
        { code: 409, data: { reset_required: true } },
      )
    const end = first + Math.min(MOST_A_PAGE, Math.max(1, number(body.limit, MOST_A_PAGE)))
    const counts = commentCounts(world)
    const list = all
      .slice(first, end)
      .filter(({ post }) => !dismissed(world).has(`${user?.id}:${post.id}`))
      .map(({ post, video: { video_id, url, cover_url, duration } }) => ({
        ...postRow(world, post, user, counts),
        post_id: post.id,
        video_id,
        cover_url,
        playback: { url, cover_url, duration },
      }))
    return {
      list: [...list, ...list.slice(0, 1).flatMap(chaffLike)],
      has_more: end < all.length,
      next_cursor: cursors[end] ?? '',
    }
  },

  'POST /bbs.short_video/notInterested': signedIn((call) => {
    const { id } = requirePost(call)
    dismissed(call.world).add(`${call.user.id}:${id}`)
    return { dismissed: true, post_id: id }
  }),
})
