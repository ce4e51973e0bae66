// A provider's answer on its way from the address that opened the app to the page that waits for it.

import { AUTH_ENTRY } from '@/app/links/returnRoute'
import { textOf } from '@/lib/fields'
import type { PageLink } from '@/lib/pageLink'
import { digest } from '@/lib/signature'
import { providerSignInLink } from '@/links/account'
import { forgetLaunchArguments, lastTakenArguments, launchArguments } from '@/platform/launch'
import { relaunch, toPageLink, topPage } from '@/platform/pages'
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

/** They call `takeArrival` when they load. */
const TAKING_PAGES: PageLink[] = [AUTH_ENTRY, '/pages/user/setting/security']

/** Opens the page that waits for the answer, if the launch arguments are one. */
export function routeProviderAnswer(): boolean {
  const top = topPage()
  // In a browser that page opens together with the answer. It may still be on its way.
  if (top && !top.drawn && TAKING_PAGES.includes(top.path)) return false
  const received = receive()
  if (!received) return false
  waiting = received.arrival
  return relaunch(received.page)
}

/** For the page that has asked the provider. */
export function takeArrival(): Arrival | undefined {
  const arrival = waiting ?? receive()?.arrival
  waiting = undefined
  return arrival
}
