/*
 * Serves the boards, the lists of posts, the counts of the home page and the searches. A list
 * starts at `visiblePosts`, which drops what the caller may not see; `listed` then applies the
 * filters whose fields are filled in the request and sorts the rest. `postPage` cuts one page out
 * of the result and only then builds the rows. The home page counts come straight from
 * `visiblePosts`, so filters sent along do not change them. Any further condition of a route goes
 * between `listed` and the paging, or the totals would be wrong.
 */
import type { WireHomePreview } from '../../../src/areas/forum/boards/wire'
import { type SampleUser, userOf, users } from '../../data/account/users'
import { inAllLanguages } from '../../data/common/dictionary'
import { type Area, areaOf, pathOf } from '../../data/forum/areas'
import { boards } from '../../data/forum/boards'
import { commentCounts } from '../../data/forum/comments'
import { posts, type SamplePost } from '../../data/forum/posts'
import { idsOf } from '../../data/forum/relations'
import { boardRow, personRow, postRow } from '../../data/forum/rows'
import { type Call, type Fields, number, page, routes, text } from '../../routes'
import type { World } from '../../world'

/**
 * True when the wanted id stands anywhere on the area's path, so a post also counts for the larger
 * areas that path names. A missing id becomes NaN and matches nothing.
 */
const lies = (area: Area | undefined, within: unknown) => pathOf(area).some(({ id }) => id === Number(within))

/** False when either is not stated. */
const inOrder = (low: unknown, high: unknown) => Number(low ?? Number.NaN) <= Number(high ?? Number.NaN)

/** The filters of the lists, by the field that asks for them. An empty field asks for nothing. */
const filters: Record<string, (post: SamplePost, wanted: string, call: Call) => boolean> = {
  // A value that is no number becomes NaN, equals no id and leaves the list empty.
  category_id: ({ board }, wanted) => board.id === Number(wanted),
  area_id: ({ area }, wanted) => lies(area, wanted),
  // Beside `is_my_like` it names whose likes are meant.
  user_id: ({ userId, alias }, wanted, { user, body }) =>
    text(body.is_my_like) === '1' || (userId === Number(wanted) && (!alias || user?.id === userId)),
  // Any filled value other than `1` asks for the opposite: `0` lists only posts that are not
  // pinned. The three filters below work the same way.
  is_top: ({ topTime }, wanted) => !!topTime === (wanted === '1'),
  is_featured: ({ featured }, wanted) => featured === (wanted === '1'),
  // Needs an area as well as a picture or video; `is_banner_all` does without the area.
  is_banner: ({ featured, area, media }, wanted) => (featured && !!area && media.length > 0) === (wanted === '1'),
  is_banner_all: ({ featured, media }, wanted) => (featured && media.length > 0) === (wanted === '1'),
  only_special_type: ({ details }, wanted) =>
    wanted !== '1' || ['activity', 'poll', 'survey'].includes(text(details.post_type)),
  // Here only `1` filters, and any other value lets every post through. Whose likes are meant
  // comes from `user_id`, or else from the caller.
  is_my_like: ({ id }, wanted, { world, user, body }) =>
    wanted !== '1' || idsOf(world, 'likes', number(body.user_id) || user?.id).includes(id),
  exclude_completed_listings: ({ details }, wanted) => wanted !== '1' || details.biz_status !== 'completed',
  intent_code: ({ details }, wanted) => details.intent_code === wanted,
  sub_category_code: ({ details }, wanted) => details.sub_category_code === wanted,
  biz_status: ({ details }, wanted) => details.biz_status === wanted,
  vehicle_brand: ({ details }, wanted) => details.vehicle_brand === wanted,
  // A post that states no year drops out as soon as either bound is asked for.
  vehicle_year_min: ({ details }, wanted) => inOrder(wanted, details.vehicle_year),
  vehicle_year_max: ({ details }, wanted) => inOrder(details.vehicle_year, wanted),
  // A range of prices is found when any part of it lies within the bounds.
  amount_min: ({ details }, wanted) => inOrder(wanted, details.amount_max ?? details.amount_min),
  // A price of 800 to 1200 is found with a minimum of 1000, as 1000 <= 1200, and with a maximum of
  // 900, as 800 <= 900. A post with a single amount uses it for both ends.
  amount_max: ({ details }, wanted) => inOrder(details.amount_min ?? details.amount_max, wanted),
  // A post under an alias never counts as a dealer's, so the filter does not give away who wrote
  // it. Any value but `dealer` asks for the others.
  seller_type: ({ userId, alias }, wanted, { world }) =>
    (!alias && !!userOf(world, userId)?.is_certified_dealer) === (wanted === 'dealer'),
  goods_id: ({ details }, wanted) => details.goods_id === Number(wanted),
  groups_goods_id: ({ details }, wanted) => details.groups_goods_id === Number(wanted),
}

function ordered(world: World, found: SamplePost[], { order, prioritize_pinned, is_top }: Fields): SamplePost[] {
  const counts = commentCounts(world)
  const worth: Record<string, (post: SamplePost) => number> = {
    // One like weighs as much as 20 views: 3 likes and 50 views make 110.
    hot_desc: ({ likes, views }) => likes * 20 + views,
    likes_desc: ({ likes }) => likes,
    // Each comment moves a post forward by 7200 seconds, so three comments rank it like a post
    // written six hours later.
    comment_desc: ({ id, createtime }) => createtime + (counts.get(id) ?? 0) * 7200,
    comments_count_desc: ({ id }) => counts.get(id) ?? 0,
  }
  // An unknown or missing order means newest first.
  const by = worth[text(order)] ?? (({ createtime }) => createtime)
  // The time of pinning serves as the rank, so the post pinned last comes first. When pins are not
  // asked for, all posts get 0 and the chosen order alone decides.
  const pinned = (post: SamplePost) => (prioritize_pinned || is_top ? post.topTime : 0)
  // Sorts a copy. The second comparison counts only where the first gives 0, which is among
  // unpinned posts or equal times.
  return [...found].sort((a, b) => pinned(b) - pinned(a) || by(b) - by(a))
}

/** Nobody else sees what waits for review, nor the posts of people they have blocked; nobody a limited post. */
export function visiblePosts({ world, user, body }: Call): SamplePost[] {
  const blocked = idsOf(world, 'blocks', user?.id)
  return posts(world).filter(
    ({ pendingAudit, limited, userId }) =>
      !limited &&
      (!pendingAudit || (text(body.include_pending_own) === '1' && userId === user?.id)) &&
      !blocked.includes(userId),
  )
}

function listed(call: Call): SamplePost[] {
  // Picked once per call, so the posts are tested only against the filters in use. They must all
  // agree.
  const asked = Object.entries(filters).filter(([field]) => text(call.body[field]))
  const found = visiblePosts(call).filter((post) =>
    asked.every(([field, fits]) => fits(post, text(call.body[field]), call)),
  )
  return ordered(call.world, found, call.body)
}

/** What the search looks in: a post as it was written, and as readers of other languages see it. */
function searchText({ title, content, translations, board, area }: SamplePost): string {
  const versions = [{ title, content }, ...Object.values(translations)].flatMap((one) => [one.title, one.content])
  return [...versions, ...inAllLanguages(board.name), area?.name].join(' ').toLowerCase()
}

/** `word` is in lower case. */
export const isCalled = ({ id, nickname, username }: SampleUser, word: string): boolean =>
  String(id) === word || `${nickname} ${username}`.toLowerCase().includes(word)

/** One page of posts as the app gets them. */
export function postPage({ world, user, body }: Call, found: readonly SamplePost[]) {
  // Counted once for the whole page and handed to each row.
  const counts = commentCounts(world)
  // Paged before the rows are built, so only the posts on this page are turned into rows.
  const result = page(found, body)
  return { ...result, data: result.data.map((post) => postRow(world, post, user, counts)) }
}

export default routes({
  'GET /bbs/common/category': ({ world }) => boards.map((board) => boardRow(world, board)),

  'GET /bbs/post/list': (call) => {
    // Sold cars are hidden unless asked for; in other sub-categories completed listings stay in.
    const hidesSold = call.body.sub_category_code === 'car' && text(call.body.include_completed) !== '1'
    return postPage(
      call,
      listed(call).filter(({ details }) => !hidesSold || details.biz_status !== 'completed'),
    )
  },

  'GET /bbs/post/homePreview': (call): WireHomePreview => {
    const all = visiblePosts(call)
    // Goes through all visible posts again for each board and each region.
    const count = (fits: (post: SamplePost) => boolean) => all.filter(fits).length
    // The regions are the eight areas with consecutive ids from 19555 to 19562, and a post counts
    // for the one found on its area's path.
    return {
      categories: boards.map((board) => ({
        ...boardRow(call.world, board),
        total_count: count((post) => post.board === board),
      })),
      zenkoku: { total_count: all.length },
      regions: Array.from({ length: 8 }, (_, i) => areaOf(19_555 + i)).map((region) => ({
        area_id: region?.id,
        area_name: region?.name,
        color: region?.color,
        total_count: count(({ area }) => lies(area, region?.id)),
      })),
    }
  },

  'GET /bbs/search/posts': (call) => {
    // The words may stand in any order and place, but each must occur. An empty query gives no
    // words, and then every listed post matches.
    const words = text(call.body.q).toLowerCase().split(/\s+/).filter(Boolean)
    return postPage(
      call,
      listed(call).filter((post) => {
        // Built once per post and not once per word.
        const all = searchText(post)
        return words.every((word) => all.includes(word))
      }),
    )
  },

  'GET /bbs/common/hotKeywords': () =>
    ['ビザ', '在留カード', '部屋探し', 'VISA', '確定申告', '保育園', 'momo', '中古車'].map((keyword) => ({ keyword })),

  'GET /bbs/common/search': (call) => {
    // Unlike the search above, the keyword is looked for as one piece, spaces included.
    const word = text(call.body.keyword).toLowerCase()
    const found = listed(call).filter((post) => searchText(post).includes(word))
    // At most 50 posts, without paging or a total.
    return {
      list: found.slice(0, 50).map(({ id, title, content, updatetime }) => ({ id, title, content, updatetime })),
    }
  },

  'GET /bbs/search/users': ({ world, body }) => {
    // An empty query is part of every name and so finds all users.
    const word = text(body.q).toLowerCase()
    const found = users(world).filter((user) => isCalled(user, word))
    const { data, total } = page(found, body)
    return { list: data.map(personRow), total, page: number(body.page, 1) }
  },
})
