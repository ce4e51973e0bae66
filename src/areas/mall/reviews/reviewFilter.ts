// Filters, sorting and totals work on the rows that are loaded.

import type { ReviewRow } from './review'

/**
 * `filteredReviews` applies both conditions together: a row must match the score and, if asked,
 * have pictures.
 */
export interface ReviewFilter {
  sort: 'default' | 'latest'
  /** Whole stars. */
  score: 'all' | number
  withPictures: boolean
}

export const NO_REVIEW_FILTER: ReviewFilter = { sort: 'default', score: 'all', withPictures: false }

/**
 * A Map, so that a tag such as "constructor" finds no inherited property. "figure" is absent
 * because it sets `withPictures` instead.
 */
const SCORE_OF_TAG = new Map([
  ['good', 5],
  ['pertinent', 3],
  ['poor', 1],
])

/** The filter that a link's `tag` stands for. */
export const filterOfTag = (tag = ''): ReviewFilter => ({
  sort: 'default',
  score: SCORE_OF_TAG.get(tag) ?? 'all',
  withPictures: tag === 'figure',
})

export function filteredReviews<Row extends ReviewRow>(rows: readonly Row[], filter: ReviewFilter): Row[] {
  // `filter` makes a new array, so the sort leaves the caller's rows in place. For "latest" the
  // first comparison is false and time alone decides; by default time only breaks ties in score.
  return rows
    .filter((row) => !filter.withPictures || row.rawImages.length > 0)
    .filter((row) => filter.score === 'all' || Math.round(row.score) === filter.score)
    .sort((a, b) => (filter.sort === 'default' && b.score - a.score) || b.rawCreateTime - a.rawCreateTime)
}

export const reviewAverageScore = (rows: readonly ReviewRow[]): string =>
  (rows.reduce((sum, { score }) => sum + score, 0) / (rows.length || 1)).toFixed(1)

export const imageReviewCount = (rows: readonly ReviewRow[]): number =>
  rows.filter(({ rawImages }) => rawImages.length).length
