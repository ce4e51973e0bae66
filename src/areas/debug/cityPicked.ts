import { definePageResult } from '@/platform/pageResult'

export const cityPicked = definePageResult<string>()
