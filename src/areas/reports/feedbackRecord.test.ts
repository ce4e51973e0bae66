import { expect, test } from 'vitest'
import { readFeedback } from './feedbackRecord'

test.each<[object, object]>([
  [
    { images: '["a", " b", ""]', reward_score: 12.9 },
    { images: ['a', 'b'], reward: 12 },
  ],
  [
    { images: 'a, b', reward_score: -1 },
    { images: ['a', 'b'], reward: 0 },
  ],
  [
    { images: ' "a,b" ', reward_score: 'x' },
    { images: ['"a,b"'], reward: 0 },
  ],
  [
    { images: '  ', score: 9 },
    { images: [], score: 5 },
  ],
])('reads %j', (row, expected) => {
  expect(readFeedback(row)).toMatchObject(expected)
})
