/*
 * Turns a server row into a help article and sorts articles under the tabs of the help page by the
 * name of their category.
 */
import { type Id, idOf, recordOf, textOf } from '@/lib/fields'

interface HelpArticle {
  id: Id
  title: string
  /** Plain text, also where it looks like markup. */
  content: string
  /** The server's name of its category; may be empty. */
  category: string
}

export function readHelpArticle(item: unknown): HelpArticle {
  const { id, title, content, sub_cate_text } = recordOf(item)
  return { id: idOf(id), title: textOf(title), content: textOf(content), category: textOf(sub_cate_text) }
}

/**
 * The texts are compared with the server's category names, so they must stay as the server writes
 * them.
 */
export const FAQ_TABS = [
  { key: 'common', matchTexts: ['よくある質問', '常见问题'] },
  { key: 'account', matchTexts: ['アカウント', '账号问题'] },
  { key: 'shopping', matchTexts: ['ショッピング', '购物问题'] },
  { key: 'other', matchTexts: [] },
] as const

export type FaqTab = (typeof FAQ_TABS)[number]['key']

/**
 * Only an exact match counts; an empty or unknown category lands in 'other', which has no texts of
 * its own.
 */
export const faqTabOf = ({ category }: HelpArticle): FaqTab =>
  FAQ_TABS.find(({ matchTexts }) => matchTexts.some((text) => text === category))?.key ?? 'other'
