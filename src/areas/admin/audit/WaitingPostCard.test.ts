import { mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import WaitingPostCard from './WaitingPostCard.vue'
import { readAuditPost } from './waitingPost'

test.each([
  ['administrators', undefined, true],
  ['moderators, who open the post at a button,', 'Preview', false],
])('%s decide on a long post after reading: %s', (_, previewText, whole) => {
  const post = readAuditPost({ id: 1, content: `${'Fine words. '.repeat(20)}And the end.` })
  const card = mount(WaitingPostCard, { props: { post, previewText, busy: false } })
  expect(card.text().includes('And the end.')).toBe(whole)
})
