import { expect, test } from 'vitest'
import { readAuditPost } from './audit/waitingPost'
import { postNameOf } from './rowNames'

test.each([
  [{ title: 'Room in Shinjuku', content: 'Who knows one?' }, '“Room in Shinjuku”'],
  [
    { content: ' Who knows\n\na quiet room near Shinjuku station, up to 80,000 yen?' },
    /^“Who knows a quiet room near .{12}…”$/,
  ],
  [{ user: { nickname: 'Linh' } }, 'Linh'],
])('a question calls the post %j by name', (row, name) => {
  expect(postNameOf(readAuditPost(row))).toMatch(name)
})
