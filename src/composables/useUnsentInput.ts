// What users have typed or picked and not sent yet. It belongs to its page, and goes with it. Only a page that takes the
// place of one that the user has not left finds everything there: one that starts anew, one that a sign-in leads back to,
// and any page after a reload, as phones reload what was long out of sight.

import { onScopeDispose, type Reactive, reactive, watch } from 'vue'
import { isRecord, numberOf, recordOf, textOf } from '@/lib/fields'
import { onAppHide } from '@/platform/appState'
import { onAppEvent } from '@/platform/events'
import {
  addressOf,
  findRoute,
  lastIdOfLaunch,
  pageHere,
  toPageLink,
  topPage,
  type Visit,
  visits,
} from '@/platform/pages'
import { storedListInTab } from '@/platform/storage'
import { useUserStore } from '@/stores/user'

interface Input {
  /** The names of its fields tell a page's records apart, and their order where two are alike. */
  name: string
  /** 0 is a guest, whose input goes to whoever signs in. */
  userId: number
  /** Where it was entered; after a reload perhaps an address alone. */
  page: Pick<Visit, 'id' | 'path' | 'query'>
  value: object
  /** The value, as text, when nothing of it was unsent. */
  sent: string
}

const ANYBODY = -1
const storedInputs = storedListInTab('kobanest:unsent')
let inputs: Input[] | undefined

/** Whoever is in the middle of signing in is still a guest. */
const currentUser = (): number => (useUserStore().isLogin ? useUserStore().id : 0)
const isStillThere = ({ id }: Input['page'], stack = visits.value) => stack.some((visit) => visit.id === id)
const isSignIn = (page?: Input['page']) => !!page?.path.startsWith('/pages/user/auth/')
/** Passwords and codes are kept out of the store. */
const withoutSecrets = (value: object) =>
  Object.fromEntries(Object.entries(value).filter(([name]) => !/password|^code$/i.test(name)))
const asText = (value: object) => JSON.stringify(withoutSecrets(value))
/** See `useDelivery`. It waits for the next page about the same. */
const isOnItsWay = (value: { onItsWay?: unknown }) => !!value.onItsWay
const isUnsent = ({ value, sent }: Input) => asText(value) !== sent

function save(): void {
  if (!inputs) return
  // Who signs in with a provider comes back to another stack of pages.
  const stack = isSignIn(topPage()) ? [] : visits.value
  storedInputs.write(
    inputs.filter(isUnsent).map(({ page, value, ...input }) => ({
      ...input,
      value: withoutSecrets(value),
      address: addressOf(page),
      place: stack.findIndex(({ id }) => id === page.id),
    })),
  )
}
onAppHide(save)
addEventListener('pagehide', save)

let saving: ReturnType<typeof setTimeout> | undefined
/** A moment after the last change: a phone may end the tab without a word. */
function saveSoon(): void {
  clearTimeout(saving)
  saving = setTimeout(save, 500)
}

/** Perhaps long after the reload: by then the user may have left the page, and opened it anew. */
function restore(): Input[] {
  // Where the session was over, too, a sign-in page has taken the place of the top page, and leads back to it.
  const returnTo = toPageLink(topPage()?.query.url ?? '')
  return storedInputs.read().flatMap((stored) => {
    const { name, userId, address, place, value, sent } = recordOf(stored)
    const found = findRoute(textOf(address))
    if (!found || !isRecord(value)) return []
    const visit = visits.value[numberOf(place)]
    const id = visit && visit.id <= lastIdOfLaunch && addressOf(visit) === addressOf(found) ? visit.id : 0
    if (!id && place !== -1 && addressOf(found) !== returnTo) return []
    const input = { name: textOf(name), userId: numberOf(userId), value: reactive(value), sent: textOf(sent) }
    return { ...input, page: { ...found, id } }
  })
}

watch(
  visits,
  (now, before) => {
    // Who signs in, or has to sign in again, has not left the pages that go meanwhile.
    const signsIn = isSignIn(before.at(-1))
    const isLeft = ({ page, userId, value }: Input) =>
      isStillThere(page, before) &&
      !isStillThere(page, now) &&
      !isOnItsWay(value) &&
      (isSignIn(page) || (!signsIn && [ANYBODY, currentUser()].includes(userId)))
    inputs = inputs?.filter((input) => !isLeft(input))
    saveSoon()
  },
  { flush: 'sync' },
)

onAppEvent('signed-out', () => {
  inputs = []
  save()
})

export interface InputOptions {
  /** What it is about. Without it, the next sheet like this one could open with its input. */
  about?: string
  /** Whoever comes next finds it, too. */
  forAnybody?: boolean
}

/**
 * A record to write into, of plain data: `const draft = useUnsentInput({ text: '' })`. What belongs to a text stands in
 * it, such as whom it answers. Forms start from one by themselves.
 */
export function useUnsentInput<T extends object>(empty: T, { about, forAnybody }: InputOptions = {}): Reactive<T> {
  const page = pageHere()
  if (!page) return reactive(empty)
  const userId = forAnybody ? ANYBODY : currentUser()
  // Another user's input goes when somebody signs in.
  inputs = (inputs ?? restore()).filter((input) => !currentUser() || [ANYBODY, 0, currentUser()].includes(input.userId))
  const fields = [...Object.keys(empty), about].join()
  const twins = inputs.filter((input) => input.page === page && input.name.startsWith(`${fields}#`))
  const name = `${fields}#${twins.length}`

  const isAlike = (other: Input['page']) => (about ? other.path === page.path : addressOf(other) === addressOf(page))
  const takesPlaceOf = (other: Input['page']) =>
    other !== page && (other.id === page.id || (!isStillThere(other) && isAlike(other)))
  const found = inputs.filter(
    (input) => input.name === name && takesPlaceOf(input.page) && [0, userId].includes(input.userId),
  )
  const last = found.filter(isUnsent).at(-1)
  const value = last ? Object.assign(last.value, { ...empty, ...last.value }) : reactive(empty)
  const input: Input = { name, userId, page, value, sent: last?.sent ?? asText(empty) }
  inputs = [...inputs.filter((other) => !found.includes(other)), input]
  watch(value, saveSoon)
  onScopeDispose(() => {
    // A sheet was closed; where the page itself has gone, see above.
    if (visits.value.includes(page)) inputs = inputs?.filter((other) => other !== input)
    saveSoon()
  })
  return value as Reactive<T>
}

/** Before sending: the function that it returns is called when what was there by then has arrived. */
export function noteSending(value: object): () => void {
  const sent = asText(value)
  return () => {
    const input = inputs?.find((input) => input.value === value)
    if (input) input.sent = sent
    saveSoon()
  }
}

/** What is left of a field once `sent` has arrived: what was typed meanwhile. */
export const unsentPart = (text: string, sent: string): string =>
  text.startsWith(sent) ? text.slice(sent.length).trimStart() : text
