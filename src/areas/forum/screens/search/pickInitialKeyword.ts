import { safeDecodeURIComponent } from '@/lib/query'

/** The keyword of a link to the search, which may carry it encoded twice. */
export const pickInitialKeyword = ({ q, keyword, keywords, search }: Record<string, string>): string =>
  safeDecodeURIComponent(q || keyword || keywords || search).trim()
