// System notices are articles for everybody; who has read which is kept beside them.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sendFrame } from '../../socket'
import { sample, type World } from '../../world'
import { addTranslations } from '../common/dictionary'

/**
 * The same for all users; nothing in it tells who has read it.
 */
interface SystemArticle {
  id: number
  title: string
  content: string
  image: string
  /** Seconds */
  createtime: number
}

// biome-ignore format: one text a line
addTranslations([
  ['系统维护通知', 'Maintenance notice', 'メンテナンスのお知らせ', 'Thông báo bảo trì', '系統維護通知', '점검 안내', 'मर्मतसम्भारको सूचना'],
  ['周日凌晨 2 点至 4 点暂停服务。期间无法发帖、购物和聊天。', 'The service stops on Sunday from 2 to 4 a.m. You can’t post, shop or chat during that time.', '日曜日の午前2時から4時までサービスを停止します。この間、投稿・購入・チャットはご利用いただけません。', 'Dịch vụ tạm dừng từ 2 đến 4 giờ sáng Chủ nhật. Trong thời gian này bạn không thể đăng bài, mua hàng hay trò chuyện.', '週日凌晨 2 點至 4 點暫停服務，期間無法發文、購物和聊天。', '일요일 오전 2시부터 4시까지 서비스를 중단합니다. 이 시간에는 글쓰기, 구매, 채팅을 이용할 수 없습니다.', 'आइतबार बिहान २ देखि ४ बजेसम्म सेवा बन्द हुनेछ। त्यस बेला पोस्ट, किनमेल र च्याट गर्न मिल्दैन।'],
])

// biome-ignore format: one article a line
const written = [
  ['メンテナンスのお知らせ', '日曜日の午前2時から4時までサービスを停止します。この間、投稿・購入・チャットはご利用いただけません。', ''],
  ['入管を名乗る電話にご注意ください', '入管や警察を名乗り、お金を振り込ませる電話が増えています。\n\n役所が電話で送金を求めることはありません。いったん切って、外国人在留総合インフォメーションセンターに確認してください。', '/uploads/papers.svg'],
  ['PayPayでお支払いできるようになりました', 'モールと共同購入のお支払いで、カードに加えてPayPayを選べます。', '/uploads/market.svg'],
  ['韓国語とネパール語に対応しました', '設定の「言語」から切り替えられます。訳のおかしいところはフィードバックで教えてください。', ''],
  ['コミュニティガイドラインを更新しました', '求人の投稿には、会社名と時給の記載が必要になりました。', ''],
  ['大雪による配送の遅れについて', '北海道・東北・北陸へのお届けに1〜3日の遅れが出ています。', '/uploads/snow.svg'],
]

/**
 * The ids and the read marks below are both worked out from this number.
 */
const COUNT = 20

/** Newest first. */
export const systemArticles = sample((): SystemArticle[] =>
  Array.from({ length: COUNT }, (_, i) => {
    // Six texts serve twenty articles in turn, so articles 0, 6, 12 and 18 read the same.
    const [title, content, image] = written[i % written.length]
    // Ids fall from 820 to 801 as the articles get older. The age in hours grows with the square
    // of the position: 3, then 43, then 163.
    return { id: 800 + COUNT - i, title, content, image, createtime: nowInSeconds() - 3600 * (3 + 40 * i * i) }
  }),
)

/**
 * Article ids by user id.
 */
const readMarks = sample(() => new Map<number, Set<number>>())

/** Everybody starts with all but the two newest read. */
export function readArticles(world: World, userId: number): Set<number> {
  // The default covers 801 to 818, leaving 819 and 820 unread. The start of 801 must match the
  // lowest id given out above.
  const read = readMarks(world).get(userId) ?? new Set(Array.from({ length: COUNT - 2 }, (_, i) => 801 + i))
  // Stores the default too, so that callers get the kept set itself and an id they add to it is
  // still there next time.
  readMarks(world).set(userId, read)
  return read
}

/**
 * The new article is unread for everybody: its id, 821 for the first one, is in nobody's marks,
 * nor in the default for users who get their set later.
 */
export function publishSystemArticle(world: World, title: string, content: string): void {
  const articles = systemArticles(world)
  // Put in front to keep the list newest first, which the next id relies on. The list must not be
  // empty, as the id is made from its first entry.
  articles.unshift({ id: articles[0].id + 1, title, content, image: '', createtime: nowInSeconds() })
  // Names no receiver, unlike the frame for a chat message, because the article concerns all
  // users.
  sendFrame(world, { type: 'notice' })
}
