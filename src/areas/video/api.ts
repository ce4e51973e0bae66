import { isOk, pickResponseMessage } from '@/app/http/apiError'
import { type CallOptions, callRaw, get, post } from '@/app/http/request'
import { failureOf, type Result, withData } from '@/app/http/results'
import { readPostDetails } from '@/areas/forum/details/postDetails'
import { type ShortVideoItem, shortVideoPost } from '@/areas/forum/video/shortVideo'
import { firstText, flagOf, type Id, idOf, listOf, numberOf, recordOf, textOf, wireId } from '@/lib/fields'
import { unescaped } from '@/lib/plainText'

/** For every call of the player, which tells its failures itself. */
export const PLAYER_CALL: CallOptions = { quiet: true, timeout: 15_000 }

/** For requests that no tap has caused: whoever only watches gets no toast, and is never sent to sign in. */
async function shortVideoRequest(path: string, data: object): Promise<Result<unknown>> {
  const response = await callRaw('GET', path, data, PLAYER_CALL)
  if ('why' in response) return failureOf('unreachable')
  const body = recordOf(response.body)
  const message = pickResponseMessage(body)
  if (isOk(body.code)) return { ok: true, data: body.data, msg: message, body }
  const { status } = response
  return { ok: false, why: 'refused', told: false, message, status, code: numberOf(body.code) || status, body }
}

export interface FeedPage {
  videos: Required<ShortVideoItem>[]
  /** Goes back unchanged for the next page; undefined on the last. */
  cursor?: unknown
}

function readFeedEntry(item: unknown): Required<ShortVideoItem> {
  const entry = recordOf(item)
  const playback = recordOf(entry.playback)
  const details = readPostDetails({ ...entry, id: idOf(entry.post_id, entry.id) })
  return {
    src: textOf(playback.url),
    poster: firstText(playback.cover_url, entry.cover_url),
    duration: numberOf(playback.duration),
    post: {
      ...shortVideoPost(details),
      liked: Boolean(entry.liked ?? numberOf(entry.is_like)),
      favorited: Boolean(entry.favorited ?? numberOf(entry.is_favorite ?? entry.is_favorited)),
    },
  }
}

export const fetchVideoFeed = async (cursor?: unknown): Promise<Result<FeedPage>> =>
  withData(await shortVideoRequest('/bbs.short_video/feed', { cursor, limit: 20 }), (data) => {
    const { list, has_more, next_cursor } = recordOf(data)
    return {
      videos: listOf(unescaped(list)).map(readFeedEntry),
      cursor: (flagOf(has_more) && next_cursor) || undefined,
    }
  })

/** When the user has asked for it, an expired session is renewed on the way. */
export async function fetchIsFollowing(userId: Id, { unbidden = false } = {}): Promise<Result<boolean>> {
  const request = unbidden ? shortVideoRequest : (path: string, data: object) => get(path, data, PLAYER_CALL)
  const result = await request('/bbs/follow/isFollowing', { target_user_id: userId })
  return withData(result, (data) => flagOf(recordOf(data).is_following))
}

/** Succeeds only when the server confirms it for this very post. */
export async function markNotInterested(postId: Id): Promise<Result<unknown>> {
  const result = await post('/bbs.short_video/notInterested', { post_id: wireId(postId) }, PLAYER_CALL)
  if (!result.ok) return result
  const { dismissed, post_id } = recordOf(result.data)
  return flagOf(dismissed) && idOf(post_id) === postId ? result : failureOf('refused')
}
