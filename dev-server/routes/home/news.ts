/*
 * Serves the news list and single articles, takes likes and dislikes, and runs the comments below
 * an article. Reactions are kept on the article by user id, and each answer counts them afresh. A
 * new comment is stored only after its text, the comment it answers, the user's restrictions and
 * the pause since the last one have all been checked.
 */
import type { WireNews, WireNewsComment } from '../../../src/areas/home/news/wire'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { users } from '../../data/account/users'
import { refuseRestricted } from '../../data/admin/restrictions'
import { spam } from '../../data/common/refusals'
import { missingComment } from '../../data/forum/refusals'
import { news, newsHtml, requireNews, type SampleNews } from '../../data/home/news'
import { addNewsComment, commentsOfNews, newsComments, type SampleNewsComment } from '../../data/home/newsComments'
import { number, page, Refusal, routes, signedIn, text, type Words } from '../../routes'
import type { World } from '../../world'

type Side = 'like' | 'dislike'

/** Seconds between two comments of one user. */
const PAUSE = 30

/**
 * The limit of 200 stands again as a number in the submit route; change both together.
 */
const badContent: Words = {
  'ja-JP': 'コメントは1〜200文字で入力してください',
  'en-US': 'A comment has 1 to 200 characters',
  'zh-CN': '评论需为 1 到 200 个字',
}

/**
 * Adds the reactions of this world to the article's starting count: 12 likes plus two users who
 * like and one who dislikes make 14 likes.
 */
const countOf = ({ counts, reactions }: SampleNews, side: Side) =>
  counts[side] + [...reactions.values()].filter((one) => one === side).length

/**
 * Note that `fabulous` carries the dislikes. Without a user the id is 0, which finds no reaction,
 * so both flags are 0.
 */
const newsRow = (article: SampleNews, userId = 0): WireNews => ({
  id: article.id,
  title: article.title,
  category_name: article.category,
  source_name: article.source,
  source_url: article.linked ? `https://news.example/articles/${article.id}` : '',
  publictime: article.time,
  views: article.views,
  likes: countOf(article, 'like'),
  fabulous: countOf(article, 'dislike'),
  is_like: Number(article.reactions.get(userId) === 'like'),
  is_dislike: Number(article.reactions.get(userId) === 'dislike'),
})

/**
 * Calls itself for the comment that was answered, so a reply to a reply carries the whole chain.
 * It ends at a comment whose `answers` matches no id, such as 0.
 */
function commentRow(world: World, comment: SampleNewsComment): WireNewsComment {
  const { id, floor, content, createtime, userId, answers } = comment
  const answered = newsComments(world).find((one) => one.id === answers)
  return {
    id,
    floor,
    content,
    createtime,
    user: { nickname: users(world).find((one) => one.id === userId)?.nickname ?? '' },
    reply_comment_id: answers,
    reply_comment: answered && commentRow(world, answered),
  }
}

/**
 * Works as a switch. The map holds one entry per user, so disliking a liked article moves the vote
 * from one count to the other, and disliking it again removes it. The answer therefore has both
 * counts, but the flag of the pressed side only.
 */
const react = (side: Side) =>
  signedIn(({ world, user, body }) => {
    const article = requireNews(world, body.news_id)
    const on = article.reactions.get(user.id) !== side
    if (on) article.reactions.set(user.id, side)
    else article.reactions.delete(user.id)
    return {
      [`is_${side}`]: Number(on),
      like_count: countOf(article, 'like'),
      dislike_count: countOf(article, 'dislike'),
    }
  })

/**
 * Looks at the user's last comment on any article, and takes the end of the list as the latest.
 * After a comment at second 1000, a try at 1012 must wait 18 more seconds, and one at 1030 passes.
 */
function refuseHaste(world: World, userId: number): void {
  const last = newsComments(world)
    .filter((one) => one.userId === userId)
    .at(-1)
  const wait = last ? last.createtime + PAUSE - nowInSeconds() : 0
  if (wait > 0) throw spam('too_fast', wait)
}

export default routes({
  'GET /bbs/news/list': ({ world, user, body }) => {
    const shown = news(world).filter(({ top }) => top || !number(body.is_top))
    return page(
      shown.map((article) => newsRow(article, user?.id)),
      body,
    )
  },

  'GET /bbs/news/detail': ({ world, user, body }) => {
    const all = news(world)
    const article = requireNews(world, body.id)
    // Compares by identity, so `requireNews` must return the very object in this list. The first
    // and last article have no neighbour on one side, which `named` turns into null.
    const position = all.indexOf(article)
    const named = (other?: SampleNews) => (other ? { id: other.id, title: other.title } : null)
    // Counted before the row is built, so readers see their own visit in the number.
    article.views += 1
    return {
      detail: { ...newsRow(article, user?.id), content: newsHtml(article) } satisfies WireNews,
      latest_news: named(all[0]),
      prev: named(all[position - 1]),
      next: named(all[position + 1]),
      page: position + 1,
      total_pages: all.length,
    }
  },

  'POST /bbs/news/like': react('like'),
  'POST /bbs/news/dislike': react('dislike'),

  'GET /bbs/news_comment/list': ({ world, body }) => {
    const newestFirst = commentsOfNews(world, requireNews(world, body.news_id).id).reverse()
    return page(
      newestFirst.map((comment) => commentRow(world, comment)),
      body,
    )
  },

  'POST /bbs/news_comment/submit': signedIn(({ world, user, body }) => {
    const newsId = requireNews(world, body.news_id).id
    const content = text(body.content).trim()
    const answers = number(body.reply_comment_id)
    // The length is taken after trimming and in UTF-16 units, so many emoji count as two or more.
    if (!content || content.length > 200) throw new Refusal(badContent)
    // An answer must belong to the same article; 0 means that the comment answers nobody.
    if (answers && !commentsOfNews(world, newsId).some(({ id }) => id === answers)) throw new Refusal(missingComment)
    refuseRestricted(world, user)
    refuseHaste(world, user.id)
    return { id: addNewsComment(world, { newsId, userId: user.id, content, answers }) }
  }),
})
