// A provider's answer on its way from the address that opened the app to the page that waits for it.

import { textOf } from '@/lib/fields'
import type { PageLink } from '@/lib/pageLink'
import { digest } from '@/lib/signature'
import { providerSignInLink } from '@/links/account'
import { forgetLaunchArguments, lastTakenArguments, launchArguments } from '@/platform/launch'
import { relaunch, toPageLink } from '@/platform/pages'
import { type ProviderAnswer, readProviderAnswer } from './answer'
import { type OAuthAttemptState, takeAttempt } from './attempt'

export interface Arrival {
  answer: ProviderAnswer
  /** Absent when the answer belongs to no attempt of this device, or has been here before: then its code is not used. */
  attempt?: OAuthAttemptState
}

let waiting: Arrival | undefined

function receive(): { arrival: Arrival; page: PageLink } | undefined {
  const text = launchArguments()
  const answer = readProviderAnswer(text)
  if (!answer) return undefined
  forgetLaunchArguments(text)
  const attempt = takeAttempt()
  const mark = digest(text)
  if (!attempt && mark === lastTakenArguments.read()) return undefined
  lastTakenArguments.write(mark)
  const { provider, state } = answer
  const asked = attempt?.provider === provider
  return {
    arrival: { answer, attempt: asked && attempt.state && attempt.state === state ? attempt : undefined },
    page: (asked && toPageLink(textOf(attempt.page))) || providerSignInLink(provider),
  }
}

/** Opens the page that waits for the answer, if the launch arguments are one. */
export function routeProviderAnswer(): boolean {
  const received = receive()
  if (!received) return false
  waiting = received.arrival
  return relaunch(received.page)
}

/** For the page. In a browser it opens together with the answer, before the app has come to its launch arguments. */
export function takeArrival(): Arrival | undefined {
  const arrival = waiting ?? receive()?.arrival
  waiting = undefined
  return arrival
}
