import type { Id } from '@/lib/fields'
import { definePageResult } from '@/platform/pageResult'

/** What the address list or the editor tells the page below. A new address has no id here. */
export const addressChosen = definePageResult<{ what: 'picked' | 'saved' | 'deleted'; id: Id }>()
