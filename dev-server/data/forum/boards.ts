// The boards, in the order of the forum home. The server names them in Japanese or Chinese, as they were once founded.

import './boardTexts'
import { sample, type World } from '../../world'

/**
 * The objects are made once, when the module loads, and all worlds share them. `auditedBoards` and
 * `editedIntros` hold them by identity, so a copy of a board would be found in neither. What a
 * world changes belongs in such a per-world store: writing to a field here would change the board
 * for the other worlds too.
 */
export interface Board {
  id: number
  code: string
  name: string
  intro: string
  scope: 'national' | 'regional' | 'both'
  color: string
  emoji: string
  icon: string
  /** 1: only people with a verified identity may post. */
  require_realname: number
}

/** The tints of the design. */
const colors = {
  blue: '#4273d1',
  sky: '#0e7dad',
  teal: '#168381',
  green: '#1e8650',
  olive: '#697e27',
  amber: '#a26a18',
  coral: '#bf5533',
  rose: '#c15068',
  plum: '#a65aa1',
  violet: '#7d66c7',
}

/**
 * The cells go by position, and the moderators start at index 7, where `firstBoardsOf` cuts. A row
 * with moderators therefore needs an `intro`, if only '': without it the first username would
 * become the introduction. The row of `tasukeai` yields `mayu` and `rajesh`; that of `heart` ends
 * after six cells and yields nobody.
 */
type Row = [
  id: number,
  code: string,
  name: string,
  scope: Board['scope'],
  color: keyof typeof colors,
  emoji: string,
  intro?: string,
  ...moderators: string[],
]

/**
 * Ids are written out and have gaps, so moving a row changes the order but no id. The codes are
 * also used as literals elsewhere, such as `region-talk` and `toshi` for the waiting posts or
 * `secret` for aliases, and have to be renamed there too.
 */
const rows: Row[] = [
  [1, 'tasukeai', '助け合い', 'both', 'blue', '🤝', '', 'mayu', 'rajesh'],
  [2, 'nihon_aruaru', '日本あるある', 'national', 'teal', '🗾', '', 'yuki'],
  [3, 'seikatsu', '生活シェア', 'national', 'green', '🍱', '', 'maria'],
  [4, 'hometown', '同郷会', 'national', 'plum', '🎎', '', 'rajesh'],
  [5, 'heart', '心のつながり', 'national', 'rose', '💞'],
  [6, 'toshi', '都会生活', 'both', 'violet', '🌆'],
  [8, 'secret', '内緒話', 'national', 'violet', '🤫', '', 'admin'],
  [9, 'school', '学校语言', 'national', 'amber', '', '日本語、資格、進学と学校生活の情報交換。', 'yuki'],
  [
    10,
    'visa',
    '在留資格・手続き',
    'national',
    'sky',
    '🛂',
    '在留カード、更新、永住、帰化。書類の書き方と実際にかかった日数を共有しましょう。',
    'yuki',
    'chen',
  ],
  [
    11,
    'tax',
    '税金・年金・保険',
    'national',
    'olive',
    '🧾',
    '確定申告、ふるさと納税、脱退一時金。むずかしい書類を一緒に読みます。',
    'yuki',
  ],
  [12, 'health', '医療・健康', 'national', 'coral', '🏥', '外国語が通じる病院、健診、予防接種。'],
  [
    13,
    'kids',
    '子育て・教育',
    'national',
    'amber',
    '🧒',
    '保育園、小学校、持ち物、PTA。プリントの読み方もここで。',
    'maria',
  ],
  [14, 'food', '異国の味', 'national', 'coral', '🍜', '故郷の食材が買える店と、家で作れるレシピ。', 'lan'],
  [15, 'travel', '旅と温泉', 'national', 'teal', '♨️', '安い切符、日帰り、はじめての温泉。', 'ahao'],
  [16, 'pets', 'ペットと暮らす', 'national', 'amber', '🐾', 'ペット可の部屋、動物病院、連れて帰国する手続き。'],
  [17, 'sports', 'スポーツ・趣味', 'national', 'sky', '⚽', 'チーム募集、ランニング、楽器、ゲーム。'],
  [18, 'culture', '祭りと文化', 'national', 'rose', '🏮', '季節の行事、着物、書道。見るだけでなく参加したい人へ。'],
  [19, 'tech', 'スマホ・ネット', 'national', 'blue', '📱', '格安SIM、光回線、本人確認でつまずいたときに。'],
  [20, 'safety', '防災・安全', 'national', 'coral', '⛑️', '地震、台風、避難所、だまされないための知識。', 'yuki'],
  [21, 'announcements', '運営からのお知らせ', 'national', 'blue', '📣', '使い方、メンテナンス、約束ごと。', 'admin'],
  [22, 'second', '二手市场', 'both', 'green', '?', '', 'kenta'],
  [23, 'cars', '中古車', 'both', 'teal', '🚗', '個人売買と認定販売店。名義変更の手順もあります。'],
  [24, 'housing', '住まい・引越し', 'both', 'violet', '🏠'],
  [25, 'jobs', '求人・仕事', 'both', 'amber', '💼'],
  [30, 'region-talk', '地域雑談', 'regional', 'coral', '💬', '', 'mayu'],
  [31, 'meetups', '近所の集まり', 'regional', 'plum', '🎉', '歩いて行ける距離の食事会、子ども会、言語交換。'],
  [32, 'local-shops', '街のお店', 'regional', 'green', '🏪', '外国語メニュー、ハラール、夜遅くまで開いている店。'],
  [33, 'local-help', 'ご近所の助っ人', 'regional', 'blue', '🧰', '通訳の付き添い、家具の移動、自転車の修理。'],
  [34, 'traffic', '交通と天気', 'regional', 'violet', '🚃', '遅延、通行止め、雪道。いま見ているものを教えてください。'],
  [35, 'lost', '落とし物・迷子', 'regional', 'amber', '🔎', '見つけた人、探している人。'],
  [
    36,
    'classes',
    '日本語教室',
    'regional',
    'amber',
    '✏️',
    '市や区のボランティア教室。無料か、いくらか、子連れで行けるか。',
  ],
]

/**
 * One board for each row, in the same order: `firstBoardsOf` finds the row of a board by its
 * index, so sorting or filtering here would give people the wrong boards.
 */
export const boards: Board[] = rows.map(([id, code, name, scope, color, emoji, intro = '']) => ({
  id,
  code,
  name,
  scope,
  color: colors[color],
  emoji,
  icon: code === 'visa' ? '/uploads/papers.svg' : '',
  intro,
  require_realname: code === 'jobs' ? 1 : 0,
}))

/**
 * Throws instead of returning undefined, so a misspelt code in a post file stops the building of a
 * world's posts and doesn't leave a post without a board.
 */
export const boardCoded = (code: string): Board => {
  const board = boards.find((board) => board.code === code)
  if (!board) throw new Error(`No board has the code ${code}`)
  return board
}

/** The boards that a user moderates when a world begins. From then on their `managed_categories` say it. */
export const firstBoardsOf = (username: string): Board[] => boards.filter((_, i) => rows[i].slice(7).includes(username))

/** The boards whose new posts wait for review. */
export const auditedBoards = sample(() => new Set(['housing', 'announcements'].map(boardCoded)))

/** The introductions that were written anew in a world. */
export const editedIntros = sample(() => new Map<Board, string>())

/**
 * With `??`, an introduction that was edited to an empty text stays empty; `||` would bring the
 * first one back.
 */
export const introOf = (world: World, board: Board): string => editedIntros(world).get(board) ?? board.intro
