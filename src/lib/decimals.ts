// Sums of money without the dust of binary fractions: 0.1 + 0.2 is 0.3. What is no number, and a division by zero,
// come out as in plain arithmetic.

import Big from 'big.js'

type Amount = number | string

const exact =
  (run: (a: Big, b: Big) => Big, plain: (a: number, b: number) => number) =>
  (a: Amount, b: Amount): number => {
    const [x, y] = [Number(a), Number(b)]
    try {
      return run(new Big(x), new Big(y)).toNumber()
    } catch {
      return plain(x, y)
    }
  }

export const bcadd = exact(
  (a, b) => a.plus(b),
  (a, b) => a + b,
)
export const bcsub = exact(
  (a, b) => a.minus(b),
  (a, b) => a - b,
)
export const bcmul = exact(
  (a, b) => a.times(b),
  (a, b) => a * b,
)
export const bcdiv = exact(
  (a, b) => a.div(b),
  (a, b) => a / b,
)
