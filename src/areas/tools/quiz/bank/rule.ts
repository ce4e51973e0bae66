import type { Lang } from '@/i18n/languages'

export type GaimenCategoryId =
  'common' | 'beforeDriving' | 'driving' | 'hazards' | 'expressway' | 'motorcycle' | 'emergency' | 'owner'

export type GaimenText = Readonly<Record<Lang, string>>

export interface GaimenRule {
  id: string
  category: GaimenCategoryId
  /** Where the rule stands in the official rules of the road; the same text in every language. */
  section: string
  explanation: GaimenText
  variants: readonly { suffix: 't' | 'f'; answer: boolean; statement: GaimenText }[]
}

/**
 * A rule as it is written: Japanese first, the others translated from it in the terms of `i18n/glossary.md`.
 * Any change of content needs a new `GAIMEN_BANK_VERSION`.
 */
interface WrittenRule extends Pick<GaimenRule, 'id' | 'section' | 'explanation'> {
  /** The true statement. It names or excludes the law's exceptions. */
  truth: GaimenText
  /** The false statement, which differs from the true one in one point. */
  misreading: GaimenText
}

export const defineRules = (category: GaimenCategoryId, rules: WrittenRule[]): GaimenRule[] =>
  rules.map(({ id, section, explanation, truth, misreading }) => ({
    id,
    category,
    section,
    explanation,
    variants: [
      { suffix: 't', answer: true, statement: truth },
      { suffix: 'f', answer: false, statement: misreading },
    ],
  }))
