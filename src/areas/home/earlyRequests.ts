// The home page's first requests go out before the app has drawn anything: drawing takes a phone about as long as the
// server takes to answer.

import { topPage } from '@/platform/pages'
import { currentRegionId } from '@/stores/region'
import { fetchHeroPosts, fetchHomeFeedPage, fetchHomeSummary } from './api'

const ask = (region: string) => ({
  feed: fetchHomeFeedPage(1),
  localHero: region ? fetchHeroPosts(region) : undefined,
  hero: fetchHeroPosts(),
  summary: fetchHomeSummary(region),
})

let answers: Partial<ReturnType<typeof ask>> = {}

/** Resolves once the first posts are there, or at once where another page opens. */
export async function sendEarlyHomeRequests(): Promise<void> {
  const page = topPage()
  // An address may name another region.
  if (page?.path === '/pages/index' && !page.query.id) answers = ask(currentRegionId())
  await answers.feed
}

/** Each response is handed out once; later requests go to the server. */
export function takeEarlyResponse<K extends keyof typeof answers>(name: K): (typeof answers)[K] {
  const answer = answers[name]
  delete answers[name]
  return answer
}
