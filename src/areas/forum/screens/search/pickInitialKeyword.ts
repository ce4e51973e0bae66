import { decodeText } from '@/lib/query'

/** The keyword of a link to the search, which may carry it encoded twice. */
export const pickInitialKeyword = ({ q, keyword, keywords, search }: Record<string, string>): string =>
  decodeText(q || keyword || keywords || search).trim()
