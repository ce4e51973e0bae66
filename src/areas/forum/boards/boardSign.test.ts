import { expect, test } from 'vitest'
import { boardEmoji, boardGlyph } from './boardSign'
import { readBoard } from './forumBoard'

test.each([
  [{ name: '互助', emoji: '？\ufe0f' }, 'Help', '助', '🤝'],
  [{ name: '互助', emoji: '🧰' }, 'Help', '🧰', '🤝'],
  [{ name: 'ペット', emoji: '🐾' }, 'Pets', '🐾', '🐾'],
  [{ name: 'ペット' }, 'Pets', 'P', '📂'],
  [{ name: '🇳🇵 नेपाली' }, '🇳🇵 नेपाली', '🇳🇵', '📂'],
  [{}, '', '板', '📂'],
])('the signs of %o in English', (board, name, glyph, emoji) => {
  expect([boardGlyph(readBoard(board), name), boardEmoji(readBoard(board))]).toEqual([glyph, emoji])
})
