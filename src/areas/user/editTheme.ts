import { definePageResult } from '@/platform/pageResult'

/** The theme that the user has chosen. Keeping it is up to the page that opened the theme page. */
export const editTheme = definePageResult<{ url: string; color: string }>()
