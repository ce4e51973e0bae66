// How the author of a post or comment is shown. Every list follows these rules, so who is anonymous in one place is
// anonymous everywhere.

import type { WirePerson } from '@/areas/forum/people/wire'
import { type Lang, type Translations, translationIn } from '@/i18n/languages'
import { firstText, flagOf, isRecord, numberOf, recordOf, textOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import type { WirePost } from './wire'

/** The member titles, lowest first. The server names them in any of these languages. */
// biome-ignore format: one title a line
const FORUM_MEDAL_TITLES: readonly Translations[] = [
  ['新人', 'Newcomer', '新人', 'Thành viên mới', '新人', '새내기', 'नयाँ सदस्य'],
  ['初级会员', 'Junior member', '初級メンバー', 'Thành viên sơ cấp', '初級會員', '초급 회원', 'प्रारम्भिक सदस्य'],
  ['活跃会员', 'Active member', 'アクティブメンバー', 'Thành viên tích cực', '活躍會員', '활동 회원', 'सक्रिय सदस्य'],
  ['社区成员', 'Community member', 'コミュニティメンバー', 'Thành viên cộng đồng', '社群成員', '커뮤니티 회원', 'समुदायका सदस्य'],
  ['高级会员', 'Senior member', '上級メンバー', 'Thành viên cao cấp', '高級會員', '고급 회원', 'वरिष्ठ सदस्य'],
  ['论坛达人', 'Forum expert', 'フォーラムの達人', 'Chuyên gia diễn đàn', '論壇達人', '포럼 달인', 'फोरम विज्ञ'],
  ['资深用户', 'Veteran member', 'ベテランメンバー', 'Thành viên kỳ cựu', '資深使用者', '베테랑 회원', 'अनुभवी सदस्य'],
  ['社区精英', 'Community standout', 'コミュニティのエース', 'Thành viên xuất sắc', '社群菁英', '커뮤니티 에이스', 'समुदायका उत्कृष्ट सदस्य'],
  ['核心会员', 'Core member', 'コアメンバー', 'Thành viên nòng cốt', '核心會員', '핵심 회원', 'मुख्य सदस्य'],
  ['社区元老', 'Community elder', 'コミュニティの古参', 'Lão làng cộng đồng', '社群元老', '커뮤니티 원로', 'समुदायका अग्रज'],
  ['荣誉会员', 'Honorary member', '名誉メンバー', 'Thành viên danh dự', '榮譽會員', '명예 회원', 'मानार्थ सदस्य'],
  ['传奇会员', 'Legendary member', 'レジェンドメンバー', 'Thành viên huyền thoại', '傳奇會員', '전설 회원', 'दिग्गज सदस्य'],
]

/** "Lv.3 社区成员" becomes "Lv.3 Community member"; a title that nobody knows stays as it is. */
export function getForumMedalTitle(title: unknown, lang: Lang): string {
  const text = String(title ?? '')
  const prefix = /^lv\.?\s*\d+\s*/i.exec(text)?.[0] ?? ''
  const name = text.slice(prefix.length).trim()
  const known = FORUM_MEDAL_TITLES.find((titles) => titles.includes(name))
  return known ? prefix + translationIn(lang, known) : text
}

/** The member's level, from the post or its author; 0 when neither has one. */
export function resolveForumMedalLevel(item: unknown): number {
  const { medal_level, medalLevel, user } = wireOf<WirePost>(item)
  const author = wireOf<WirePerson>(user)
  for (const value of [medal_level, medalLevel, author.medal_level, author.medalLevel]) {
    const level = Math.floor(numberOf(isRecord(value) ? value.level : value))
    if (level > 0) return level
  }
  return 0
}

const saysAnonymous = (flag: unknown) =>
  flag === true || numberOf(flag) === 1 || ['true', 'yes', 'on', 'anonymous'].includes(textOf(flag).toLowerCase())

/** The board where an alias means that its author wants to stay unknown. */
const ANONYMOUS_BOARD = { id: 8, name: '内緒話' }

/** As the `context` of a comment, where the post has been read already. */
export const NAISHO_POST = { category: ANONYMOUS_BOARD }

export function isNaishoForumContent(item: unknown): boolean {
  const { category_id, category_name, category } = wireOf<WirePost>(item)
  const board = recordOf(category)
  return (
    numberOf(category_id || board.id) === ANONYMOUS_BOARD.id ||
    textOf(category_name || board.name) === ANONYMOUS_BOARD.name
  )
}

/** The name that somebody has chosen for this post or comment alone. */
export function aliasOf(item: unknown): string {
  const { display_name_override, anonymous_alias, user } = wireOf<WirePost>(item)
  return firstText(display_name_override, anonymous_alias, wireOf<WirePerson>(user).display_name_override)
}

/**
 * The name that somebody has written under: the one chosen for this post or comment, else the nickname. The account's
 * name and phone number are nobody's business: whoever wrote without a name stays nameless.
 */
export function authorNameOf(item: unknown): string {
  const { user, nickname } = wireOf<WirePost>(item)
  return firstText(aliasOf(item), wireOf<WirePerson>(user).nickname, nickname)
}

/** `context` is the post that a comment belongs to. */
export function isAnonymousForumContent(item: unknown, context?: unknown): boolean {
  const content = wireOf<WirePost>(item)
  const author = wireOf<WirePerson>(content.user)
  const flags = [content, author].flatMap((one) => [
    one.isAnonymous,
    one.is_anonymous,
    one.anonymous,
    one.profile_hidden,
  ])
  if ([...flags, content.author_profile_hidden].some(saysAnonymous)) return true
  return !!aliasOf(content) && (isNaishoForumContent(content) || isNaishoForumContent(context))
}

/** Whether the edit action is offered to this reader. */
export function canEditForumPost(post: unknown): boolean {
  const { is_lock, can_edit, is_owner } = wireOf<WirePost>(post)
  const may = can_edit ?? is_owner
  return !flagOf(is_lock) && flagOf(may)
}
