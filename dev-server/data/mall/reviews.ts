/*
 * Makes up the reviews of the catalogue: stock opinions by other users, in numbers that follow the
 * sales, and a fixed set by Linh. `reviews` merges both and sorts them by time, and `reviewsOf`
 * picks those of one product by comparing object references, so it needs a product taken from the
 * same world's catalogue. `reviewRow` gives the short form for responses, and `listedReviewRow`
 * extends it with photos and the product bought.
 */
import type { WireReview } from '../../../src/areas/mall/goods/wire'
import type { WireListedReview } from '../../../src/areas/mall/reviews/wire'
import { decodeSpecText } from '../../../src/areas/mall/specText'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import type { Call } from '../../routes'
import { sample, type World } from '../../world'
import { sampleUserId, userOf, users } from '../account/users'
import { translate } from '../common/dictionary'
import { DAY } from '../common/times'
import { catalogue, type SampleGoods, type SampleSku } from './goods'

/**
 * Holds the product object itself, not its id. Neither generator below sets `price`, so
 * `listedReviewRow` shows the product's price for their reviews.
 */
interface SampleReview {
  /**
   * Linh's run from 1 to 14. The others are product id × 100 plus an index below 30, so those of
   * product 101 start at 10100 and don't run into product 102's.
   */
  id: number
  goods: SampleGoods
  /**
   * An id that no user has still gives a row, with an empty nickname and avatar.
   */
  userId: number
  /**
   * From 1 to 5 in the samples. The product's detail counts those above 3 as praise.
   */
  score: number
  /**
   * Can be empty, for a score without words, and can have line breaks. Rows carry it as written,
   * untranslated.
   */
  content: string
  /**
   * Readable text, already decoded from the options; empty where the product has no variants.
   */
  skuText: string
  /**
   * Left out means none. The paths are joined with commas for the response, so a path can't
   * contain one.
   */
  images?: string[]
  /** What was paid for one, where that is not the product's price. */
  price?: number
  /** Seconds */
  createtime: number
}

/**
 * The Japanese texts stand in words.ts too, with their translations. Change a text in both places,
 * or the dictionary no longer has that exact wording.
 */
const opinions: [score: number, content: string][] = [
  [5, 'すぐに届きました。梱包もていねいでした。'],
  [4, '思ったより少し小さめですが、この値段なら満足です。'],
  [5, '写真のとおりでした。また買います。'],
  [3, 'Fine, but delivery took a week.'],
  [5, '国の家族にも送りました。とても喜ばれました。'],
  [4, 'チャットの返事が早くて、安心して買えました。'],
  [5, '友だちにすすめられて買いました。正解でした。'],
  [4, '箱が少しへこんでいましたが、中身は無事でした。'],
  [5, '近所では見つからなかったので助かりました。'],
]

// biome-ignore format: one review a line
const linhsOpinions: [goodsId: number, score: number, content: string, photos?: number][] = [
  [101, 5, 'Đóng gói cẩn thận, giao rất nhanh. Mình sẽ mua lại!', 2],
  [112, 4, '説明どおりの商品でした。配達の時間も正確です。'],
  [33, 5, '友だちと共同購入しました。お得でした。', 1],
  [114, 3, 'Dùng tạm được, nhưng hộp hơi móp khi nhận.', 1],
  [115, 5, ''],
  [104, 5, '家族へのプレゼントにしました。\nとても喜んでいます。'],
  [105, 2, '写真と少し色が違いました。'],
  [107, 4, 'Giá hợp lý, shop trả lời tin nhắn nhanh.'],
  [31, 4, 'Chờ đủ nhóm hơi lâu nhưng hàng tốt.'],
  [111, 5, '毎日使っています。', 1],
  [113, 1, '届くまでに2週間かかりました。'],
  [119, 5, 'Rất hài lòng.'],
  [101, 4, '2回目の購入です。'],
  [112, 5, 'Giống hệt trong ảnh.'],
]

/**
 * Decodes every option of the variant and joins them, so two options become "a / b". Without a
 * variant the result is an empty string rather than an error.
 */
export const skuTextOf = (sku: SampleSku | undefined): string => sku?.options.map(decodeSpecText).join(' / ') ?? ''

/**
 * An id that the catalogue doesn't have drops out without an error and leaves a gap in the review
 * ids. `photos` cuts a list of two: 1 keeps the product's own picture, 2 adds the boxes. The
 * reviews lie eleven days apart, the first 4 days old, the second 15, the fourteenth 147.
 */
const linhsReviews = (world: World): SampleReview[] =>
  linhsOpinions.flatMap(([goodsId, score, content, photos = 0], i) =>
    catalogue(world)
      .filter(({ id }) => id === goodsId)
      .map((goods) => ({
        id: i + 1,
        goods,
        userId: sampleUserId('linh'),
        score,
        content,
        skuText: skuTextOf(goods.skus[0]),
        images: [goods.images[0], '/uploads/boxes.svg'].slice(0, photos),
        createtime: nowInSeconds() - (i * 11 + 4) * DAY,
      })),
  )

/** One for every fifteen sales. Only a few old ones have photos. */
function buyersReviews(world: World): SampleReview[] {
  // Leaves out the first eight users. At least one must remain: the remainder by an empty list's
  // length is NaN, and reading the writer's id would then throw.
  const writers = users(world).slice(8)
  // The count is rounded down and stops at 30: 14 sales give none, 100 give 6, and 450 or more
  // give 30. The cap also keeps the ids of neighbouring products apart.
  return catalogue(world).flatMap((goods) =>
    Array.from({ length: Math.min(30, Math.floor(goods.sales / 15)) }, (_, i) => {
      // The product's id shifts the starting point, so neighbouring products don't open with the
      // same opinion. With nine opinions, product 101 starts at 101 % 9 = 2, the third one, and
      // goes on from there in order.
      const [score, content] = opinions[(goods.id + i) % opinions.length]
      // Photos come with indexes 21, 24 and 27 alone, so a product needs at least 330 sales to
      // have one; index 21 is 65 days old. For a product without variants the index is NaN, which
      // finds nothing, and `skuText` falls back to an empty string. Unlike `skuTextOf`, this takes
      // just the first option.
      return {
        id: goods.id * 100 + i,
        goods,
        userId: writers[(goods.id + i * 7) % writers.length].id,
        score,
        content,
        skuText: goods.skus[i % goods.skus.length]?.options.map(decodeSpecText).at(0) ?? '',
        images: i > 20 && i % 3 === 0 ? [goods.images[0], '/uploads/boxes.svg'] : [],
        createtime: nowInSeconds() - (i * 3 + 2) * DAY,
      }
    }),
  )
}

/** The newest comes first. */
export const reviews = sample((world) =>
  [...buyersReviews(world), ...linhsReviews(world)].sort((a, b) => b.createtime - a.createtime),
)

/**
 * Filtering keeps the order, so the newest still comes first, and `goodsDetail` relies on that for
 * its excerpt. A copy of a product with the same id would match nothing.
 */
export const reviewsOf = (world: World, goods: SampleGoods) => reviews(world).filter((review) => review.goods === goods)

/**
 * The part shared by the product's detail and the longer list row. The response calls the
 * variant's text `suk`.
 */
export function reviewRow(world: World, { id, userId, score, content, skuText, createtime }: SampleReview): WireReview {
  // The fallback object lets a review outlive its user: both fields turn into empty strings.
  const { nickname = '', avatar = '' } = userOf(world, userId) ?? {}
  return { id, user: { nickname, avatar }, score, content, suk: skuText, createtime }
}

/**
 * Translates the product's title into the call's language but leaves the review's own words alone.
 * The photos become one comma-separated string, empty when there are none, and the price a string
 * with two decimals, so 1200 becomes "1200.00".
 */
export function listedReviewRow({ world, lang }: Call, review: SampleReview): WireListedReview {
  // The defaults apply to undefined only, so a stored price of 0 stays 0 and doesn't turn into the
  // product's price.
  const { goods, images = [], skuText, price = goods.price } = review
  return {
    ...reviewRow(world, review),
    goods_id: goods.id,
    images: images.join(),
    order_goods: {
      goods_id: goods.id,
      title: translate(goods.title, lang),
      image: goods.images[0],
      price: price.toFixed(2),
      difference: skuText,
    },
  }
}
