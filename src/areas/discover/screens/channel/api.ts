import { get, inOwnLanguage } from '@/app/http/request'
import { mapData, type Result } from '@/app/http/results'
import { withPage } from '@/app/http/withPage'
import { fetchAllBoards } from '@/areas/forum/boards/api'
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import type { DiscoverChannel } from '@/areas/forum/listings/channels'
import { findChannelBoard } from './channelFilters'

const LIMIT = 20

/** The data are null when no board belongs to the channel. */
export async function fetchChannelBoard(channel: DiscoverChannel): Promise<Result<ForumBoard | null>> {
  return mapData(await fetchAllBoards(), (boards) => findChannelBoard(channel, boards) ?? null)
}

/** More may follow when a full page was received, however many of its rows `read` drops. */
export async function fetchChannelPosts<Row>(page: number, params: object, read: (row: unknown) => Row | undefined) {
  const result = await get('/bbs/post/list', { page, limit: LIMIT, ...params }, inOwnLanguage())
  return withPage(result, { page, limit: LIMIT, endsAt: 'shortPage' }, read)
}
