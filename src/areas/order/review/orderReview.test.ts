/*
 * Checks how stars become a grade and shop scores.
 */
import { expect, test } from 'vitest'
import { getGoodsState, getShopScores, type Ratings } from './orderReview'

// The mean is rounded first: 4, 4, 3 gives 3.67, so 4 and grade 0.
test.each<[Ratings, number]>([
  [[4, 4, 3], 0],
  [[3, 3, 2], 1],
  [[2, 2, 1], 1],
  [[1, 1, 2], 2],
])('the ratings %j give grade %i', (ratings, grade) => {
  expect(getGoodsState(ratings)).toBe(grade)
})

test('the shop gets the means of all lines, halves rounded up', () => {
  // Quality has a mean of 4.5 and delivery 1.5, which give 5 and 2; deliver repeats logistics.
  const scores = getShopScores([{ ratings: [4, 1, 3] }, { ratings: [5, 2, 3] }])
  expect(scores).toEqual({ describe: 5, logistics: 2, service: 3, deliver: 2 })
})
