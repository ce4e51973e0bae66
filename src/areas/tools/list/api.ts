import { type Result, successOf } from '@/app/http/results'
import { fetchAdverts } from '@/areas/ads/api'
import { readTools, type ToolEntry } from './toolEntries'

/** Without a connection the built-in tools stand in. */
export async function loadTools(): Promise<Result<ToolEntry[]>> {
  const result = await fetchAdverts(readTools)
  return !result.ok && result.why === 'unreachable' ? successOf(readTools()) : result
}
