import { get, type Result } from '@/app/http/request'
import { type PageFacts, type PageOf, withPage } from '@/app/http/withPage'
import type { GoodsKind } from '@/areas/mall/goods/goodsRow'
import { mapReview, type UserReviewRow } from './review'

const endsAt = ({ page, lastPage = page, total }: PageFacts) => total === 0 || page >= lastPage

export async function fetchOwnReviews(kind: GoodsKind, page: number): Promise<Result<PageOf<UserReviewRow>>> {
  const result = await get('/kobanest/user/comment', kind === 'groups' ? { page, type: kind } : { page })
  return withPage(result, { page, limit: 10, endsAt }, (row) => mapReview(row, kind))
}
