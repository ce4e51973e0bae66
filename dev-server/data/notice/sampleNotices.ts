// What the first sample user has been told so far: more than a page in every tab.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { say, type Words } from '../../routes'
import type { World } from '../../world'
import { sampleUserId } from '../account/users'
import { comments } from '../forum/comments'
import { posts } from '../forum/posts'
import { followersOf } from '../forum/relations'
import type { NewNotice, NoticeModule, SampleNotice } from './noticeKinds'

/**
 * The receiver is left out because every draft goes to the same user; `dated` fills it in together
 * with the time and the read mark.
 */
type Draft = Omit<NewNotice, 'to'>

// biome-ignore format: one notice a line
const decisions: Draft[] = [
  { modules: 'bbs_report_result', title: say('通報の確認が終わりました', 'We have reviewed your report', '举报已处理'), content: say('ご報告いただいた投稿はガイドラインに違反していたため、非公開にしました。\nご協力ありがとうございました。', 'The post that you reported broke our guidelines, and we have hidden it.\nThank you for your help.', '你举报的帖子违反社区规范，已被隐藏。\n感谢你的协助。') },
  { modules: 'bbs_warn', title: say('コメントについてのご注意', 'A warning about your comment', '关于你的评论的提醒'), content: say('コメントに電話番号が含まれていました。連絡先はメッセージで直接お伝えください。', 'Your comment contained a phone number. Please share contact details by private message.', '你的评论中包含电话号码。联系方式请通过私信发送。') },
  { modules: 'bbs_moderation', title: say('投稿が承認されました', 'Your post was approved', '帖子已通过审核'), content: say('審査が終わり、投稿が公開されました。', 'The review is over, and your post is public now.', '审核已结束，帖子已公开。') },
  { modules: 'bbs_report_result', title: say('通報の確認が終わりました', 'We have reviewed your report', '举报已处理'), content: say('ご報告いただいたコメントを確認しましたが、違反は見つかりませんでした。', 'We looked at the comment that you reported, and found no violation.', '我们查看了你举报的评论，未发现违规。') },
]

/**
 * Taken in turn for the activity notices, as the title alone and, followed by the post's title, as
 * the content.
 */
const activityNews = [
  say('参加予定のイベントは明日です', 'Your event is tomorrow', '你报名的活动明天开始'),
  say('参加申込みを受け付けました', 'You are signed up', '报名成功'),
  say('集合場所が変わりました', 'The meeting place has changed', '集合地点有变更'),
]

// biome-ignore format: one notice a line
const offers: Draft[] = [
  { modules: 'coupon', come: 'KOBANEST', image: '/uploads/market.svg', url: '/pages/user/coupon/list', title: say('500円クーポンが届きました', 'A ¥500 coupon for you', '你有一张 500 日元优惠券'), content: say('3,000円以上のお買い物で今月末まで使えます。', 'For purchases from ¥3,000, until the end of the month.', '满 3,000 日元可用，本月底到期。') },
  { modules: 'live', come: 'KOBANEST', image: '/uploads/momo.svg', url: '/pages/home', title: say('今夜8時、モモ作りのライブ配信', 'Live at 8 tonight: making momo', '今晚 8 点直播：包 momo'), content: say('皮から作るコツを新大久保の料理人が教えます。', 'A cook from Shin-Okubo shows how, from the dough up.', '新大久保的厨师教你从面皮做起。') },
  { modules: 'goods', come: 'KOBANEST', image: '/uploads/rice.svg', url: '/pages/product/list', title: say('新米が入荷しました', 'New rice is in', '新米到货'), content: say('ジャスミンライスとバスマティの今年の分です。', 'This year’s jasmine and basmati.', '今年的茉莉香米和巴斯马蒂米。') },
]

// biome-ignore format: one notice a line
const orderNews: Draft[] = [
  { modules: 'order', objectId: 30_001, come: 'KOBANEST', image: '/uploads/noodle.svg', title: say('商品を発送しました', 'Your order is on its way', '商品已发货'), content: say('ヤマト運輸で明日の午前中にお届けします。', 'Yamato will bring it tomorrow morning.', '由雅玛多运输配送，明天上午送达。') },
  { modules: 'groupsorder', objectId: 40_001, come: 'KOBANEST', image: '/uploads/orange.svg', title: say('共同購入が成立しました', 'Your group deal is complete', '拼团成功'), content: say('人数がそろいました。発送までしばらくお待ちください。', 'The team is full. The shop is preparing your order.', '人数已满，请等待发货。') },
  { modules: 'refund', objectId: 50_001, come: 'KOBANEST', image: '/uploads/cup.svg', title: say('返金が完了しました', 'Your refund is complete', '退款已完成'), content: say('1,280円をお支払いのカードに返金しました。', '¥1,280 has gone back to your card.', '1,280 日元已退回原支付卡。') },
  // The order has been deleted since.
  { modules: 'order', objectId: 29_000, come: 'KOBANEST', image: '/uploads/kettle.svg', title: say('注文がキャンセルされました', 'Your order was cancelled', '订单已取消'), content: say('お支払い期限を過ぎたため、自動でキャンセルされました。', 'It was not paid in time.', '超过付款期限，订单已自动取消。') },
]

/**
 * Repeats the rows until the length is reached: 4 decisions make 17 notices by going round four
 * times and starting once more. Without rows the result is empty, as the index would otherwise be
 * i % 0 and give undefined entries.
 */
const cycle = <T>(rows: readonly T[], length: number): T[] =>
  rows.length ? Array.from({ length }, (_, i) => rows[i % rows.length]) : []

/**
 * Builds drafts from the sample posts, comments and followers, so that the notices lead to things
 * that exist, and then dates them list by list. Ids are missing on purpose: they are given out
 * after all lists have been sorted together.
 */
export function sampleNotices(world: World): Omit<SampleNotice, 'id'>[] {
  const to = sampleUserId('linh')
  // Posts without a title would leave the activity texts ending in a colon, and those awaiting
  // approval are not public yet.
  const written = posts(world).filter(({ title, pendingAudit }) => title && !pendingAudit)
  // The user's own posts, as a set of ids for the lookup by comment below.
  const own = new Set(written.filter(({ userId }) => userId === to).map(({ id }) => id))
  // Anonymous comments are left out, since `about` copies the writer's id into the draft and sets
  // no alias, which would reveal who wrote them.
  const others = comments(world).filter(({ userId, alias }) => userId !== to && !alias)
  const followers = followersOf(world, to)
  // Turns a comment into a notice from its writer, with the comment's text as the quote.
  const about = (modules: NoticeModule, { userId, postId, id, content }: (typeof others)[number]): Draft => ({
    modules,
    from: userId,
    postId,
    commentId: id,
    quote: content,
  })

  // At most 16 comments on the user's own posts. Mentions fill the list up to 24: with 10 such
  // comments there are 14 mentions, with 16 there are 8, as long as there are enough comments by
  // others.
  const answered = others.filter(({ postId }) => own.has(postId)).slice(0, 16)
  // Sorting by sender mixes comments with mentions. The order matters, because `dated` gives the
  // time and the read mark by position.
  const replies = [
    ...answered.map((comment) => about('bbs_comment', comment)),
    ...others.slice(0, 24 - answered.length).map((comment) => about('bbs_mention', comment)),
  ].sort((a, b) => (a.from ?? 0) - (b.from ?? 0))
  const ownComments = comments(world).filter(({ userId }) => userId === to)
  // Goes through 22 places in groups of four: a post like, a comment like, a follow and another
  // post like. Followers repeat when there are fewer than 22.
  const likes = cycle(followers, 22).map((from, i): Draft => {
    // `from` has to come after the spread, because `about` sets it to the comment's writer, who
    // here is the user being notified. Where there is no own comment with this index, the place
    // becomes a post like.
    if (i % 4 === 1 && ownComments[i]) return { ...about('bbs_comment_like', ownComments[i]), from }
    // Places 2, 10 and 18 become bbs_follow, 6 and 14 find_follow.
    if (i % 4 === 2) return { modules: i % 8 === 2 ? 'bbs_follow' : 'find_follow', from }
    return { modules: 'bbs_post_like', from, postId: [...own][i % own.size] }
  })
  // Posts whose type mentions an activity or event; if there are none, any listed post will do, so
  // that the tab is not left empty.
  const events = written.filter(({ details }) => /activity|event/.test(String(details.post_type)))
  const activities = cycle(events.length ? events : written, 18).map(({ id, title }, i): Draft => {
    const news = activityNews[i % activityNews.length]
    // Adds the post's title to the news in each language, as in "Your event is tomorrow: …". The
    // title itself stays as it was written.
    const content = Object.fromEntries(Object.entries(news).map(([lang, text]) => [lang, `${text}: ${title}`]))
    return { modules: 'bbs_activity', postId: id, title: news, content: content as Words }
  })

  // Taken once, so that all lists count back from the same moment. The age grows with the square
  // of the position: replies start at 12 minutes, then 12 + 170 = 182, then 12 + 680 = 692, and
  // the 24th is about 62 days old.
  const now = nowInSeconds()
  /** The newest first, with growing gaps; the first ones are unread. */
  const dated = (drafts: Draft[], unread: number, firstMinutes: number) =>
    drafts.map((draft, i) => ({ ...draft, to, read: i >= unread, createtime: now - 60 * (firstMinutes + 170 * i * i) }))
  // Each list is newest first, but together they are not in order of time; the caller sorts them
  // before numbering.
  return [
    ...dated(replies, 3, 12),
    ...dated(likes, 4, 25),
    ...dated(activities, 1, 95),
    ...dated(cycle(decisions, 17), 2, 200),
    ...dated(offers, 2, 5),
    ...dated(orderNews, 2, 48),
  ]
}
