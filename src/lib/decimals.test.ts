import { expect, test } from 'vitest'
import { bcadd, bcdiv, bcmul, bcsub } from './decimals'

test('decimal fractions stay exact', () => {
  expect(bcadd(0.1, 0.2)).toBe(0.3)
  expect(bcsub(1, 0.9)).toBe(0.1)
  expect(bcmul('12.50', 2)).toBe(25)
  expect(bcmul(1.1, 3)).toBe(3.3)
  expect(bcdiv(1.5, 0.5)).toBe(3)
})

test('what can not be calculated does not stop a page', () => {
  expect(bcdiv(1, 0)).toBe(Number.POSITIVE_INFINITY)
  expect(bcadd('free', 1)).toBeNaN()
})
