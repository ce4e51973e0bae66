// Filters, sorting and totals work on the rows that are loaded.

import type { ReviewRow } from './review'

export interface ReviewFilter {
  sort: 'default' | 'latest'
  /** Whole stars. */
  score: 'all' | number
  withPictures: boolean
}

export const NO_REVIEW_FILTER: ReviewFilter = { sort: 'default', score: 'all', withPictures: false }

export function filteredReviews<Row extends ReviewRow>(rows: readonly Row[], filter: ReviewFilter): Row[] {
  return rows
    .filter((row) => !filter.withPictures || row.rawImages.length > 0)
    .filter((row) => filter.score === 'all' || Math.round(row.score) === filter.score)
    .sort((a, b) => (filter.sort === 'default' && b.score - a.score) || b.rawCreateTime - a.rawCreateTime)
}

export const reviewAverageScore = (rows: readonly ReviewRow[]): string =>
  (rows.reduce((sum, { score }) => sum + score, 0) / (rows.length || 1)).toFixed(1)

export const imageReviewCount = (rows: readonly ReviewRow[]): number =>
  rows.filter(({ rawImages }) => rawImages.length).length
