// The stack of open pages, and the browser's history that goes with it. There is no router library. A page that another
// one covers stays mounted, at its place.

import {
  type Component,
  getCurrentInstance,
  hasInjectionContext,
  type InjectionKey,
  inject,
  onBeforeMount,
  onScopeDispose,
  shallowReactive,
  shallowRef,
} from 'vue'
import type { PageLink, RouteTable } from '@/lib/pageLink'
import { buildQuery, splitAddress } from '@/lib/query'
import { appVisible, onAppHide, onAppShow } from './appState'
import { cameBack, leaveApp } from './device'

export interface RouteRecord {
  path: string
  /** "own": the page draws its bar itself; "floating": the frame's bar lies over the page. */
  bar: 'own' | 'plain' | 'floating'
  pullDown?: boolean
  noScroll?: boolean
  background?: string
  /** How far from the bottom, in px, a page asks for more. */
  reachBottom?: number
  /** Whether a guest has to sign in first; see `session/gate.ts`. */
  needsSignIn?: (query: Record<string, string>) => boolean
  /** The page starts anew when the user changes. */
  aboutUser?: boolean
}

interface Hooks {
  show: (first: boolean) => void
  hide: () => void
  scroll: (top: number) => void
  /** `arrives`: the reader has come from further up; otherwise the page has changed its length under them. */
  reachBottom: (arrives: boolean) => void
  pullDown: () => unknown
  back: () => boolean
}

type HookSets = { [K in keyof Hooks]: Set<Hooks[K]> }

/** What a page does with itself. The functions can be passed on as they are: `done: page.close`. */
interface PageControls {
  /** Still in the stack, though perhaps covered by another page. */
  isOpen(): boolean
  isTop(): boolean
  /** On top and drawn, with the app in the foreground. */
  isVisible(): boolean
  /** Goes back. Does nothing and returns false unless the page is on top, so a late call can't close another page. */
  close(): boolean
  /** Puts another page in its place; only while it is on top, like `close`. */
  replace: typeof replacePage
  /** To an offset in px, or so that the element stands below the page's bar. */
  scrollTo(target: number | Element, options?: { smooth?: boolean }): void
}

export interface Visit extends PageControls {
  readonly id: number
  /** How often the page has started anew in this place of the stack. */
  readonly restarts: number
  readonly path: keyof RouteTable
  query: Record<string, string>
  readonly route: RouteRecord
  component?: Component
  /** Its file has been requested. Pages that a reload has left below wait until the user comes back to them. */
  asked: boolean
  /** Its file was lost, or hangs and may still come. */
  failed?: 'lost' | 'late'
  /** Set by the page itself; empty means the title of its route. */
  title: string
  /** Set by the page itself: where back leads when no page lies below, such as after a sign-in. See `leavesApp`. */
  backTo?: PageLink
  /** See `reloadAs`. */
  reloadLink?: PageLink
  /** See `hideRouteInAddress`. */
  routeHidden?: boolean
  /** The element that scrolls the page. */
  scroller?: HTMLElement
  readonly hooks: HookSets
  drawn: boolean
  shownBefore: boolean
}

type NavigationKind = 'open' | 'replace' | 'relaunch'
type Guard = (link: PageLink, kind: NavigationKind) => PageLink
type LoadCheck = (visit: Visit) => Promise<unknown> | undefined

interface Settings {
  routes: readonly RouteRecord[]
  entry: PageLink
  load: (path: string) => Promise<Component>
  /** One page inside another page's frame: the history, and with it the back key, belongs to the outer page. */
  framed?: boolean
}

export const visits = shallowRef<readonly Visit[]>([])
/** Closed pages that stay in sight until the one that took their place can be shown. */
export const departing = shallowRef<readonly Visit[]>([])

export const providedVisit: InjectionKey<Visit> = Symbol('visit')
const guards = new Set<Guard>()
const showWatchers = new Set<(visit: Visit, first: boolean) => void>()
const loadChecks = new Set<LoadCheck>()
let settings: Settings | undefined
let lastId = 0
/** Milliseconds, for a page's file. */
const LONGEST_LOAD = 15_000

export const topPage = (): Visit | undefined => visits.value.at(-1)
export const addressOf = ({ path, query }: Pick<Visit, 'path' | 'query'>): PageLink =>
  Object.keys(query).length ? (`${path}?${buildQuery(query)}` as PageLink) : path

type Found = Pick<Visit, 'route' | 'path' | 'query'>

export function findRoute(address: string): Found | undefined {
  const { path, query } = splitAddress(address.trim().split('#')[0])
  const wanted = `/${path.replace(/^\/+/, '')}`
  const route = settings?.routes.find((route) => route.path === wanted)
  return route && { route, path: route.path as Visit['path'], query }
}

/** Checks an address from outside (a server, a push, a query, storage). Undefined when the route table lacks it. */
export function toPageLink(address: string): PageLink | undefined {
  const found = findRoute(address)
  return found && addressOf(found)
}

/** Lets a guard change where a navigation leads, before it runs. */
export function guardNavigation(guard: Guard): () => void {
  guards.add(guard)
  return () => void guards.delete(guard)
}

/** The page that a navigation leads to, if there is one. */
function resolve(link: PageLink, kind: NavigationKind): Visit | undefined {
  const target = [...guards].reduce((wanted, guard) => guard(wanted, kind), link)
  const found = findRoute(target)
  return found && createVisit(found)
}

function createVisit({ route, path, query }: Found): Visit {
  const hooks = {
    show: new Set(),
    hide: new Set(),
    scroll: new Set(),
    reachBottom: new Set(),
    pullDown: new Set(),
    back: new Set(),
  } as HookSets
  const visit: Visit = shallowReactive<Visit>({
    id: ++lastId,
    restarts: 0,
    path,
    query,
    route,
    asked: false,
    title: '',
    hooks,
    drawn: false,
    shownBefore: false,
    isOpen: () => visits.value.includes(visit),
    isTop: () => visit === topPage(),
    isVisible: () => visit === showing,
    close: () => visit.isTop() && closeTopPage(),
    replace: (link) => visit.isTop() && replacePage(link),
    scrollTo: (target, { smooth = false } = {}) => scrollPage(visit, target, smooth),
  })
  return visit
}

/** Runs before a page is mounted. It can make the page wait, and take it out of the stack. */
export function beforePageLoad(check: LoadCheck): () => void {
  loadChecks.add(check)
  return () => void loadChecks.delete(check)
}

async function load(visit: Visit, onFile: () => void): Promise<void> {
  try {
    const component = await settings?.load(visit.path)
    onFile()
    // Last, so that what they have found still holds when the page is drawn.
    for (const check of loadChecks) {
      const wait = check(visit)
      if (wait !== undefined) await wait
    }
    if (visit.isOpen()) Object.assign(visit, { component, failed: undefined })
  } catch (error) {
    console.error('[pages] failed to load', visit.path, error)
    visit.failed = 'lost'
  }
}

/** Settles once the page has loaded or failed. A file that hangs has failed after a while, but may still come. */
export async function loadVisit(visit: Visit): Promise<void> {
  visit.asked = true
  visit.failed = undefined
  await new Promise<void>((settle) => {
    const timer = setTimeout(() => {
      visit.failed = 'late'
      settle()
    }, LONGEST_LOAD)
    const stopTimer = () => clearTimeout(timer)
    void load(visit, stopTimer).then(stopTimer).then(settle)
  })
}

/** Fetches the file of a page that is likely to open next. */
export function preloadPage(path: string): void {
  settings?.load(path).catch(() => {})
}

function setStack(next: readonly Visit[]): void {
  visits.value = next
  const top = topPage()
  if (top && !top.asked) void loadVisit(top)
  followStack()
  updateShowing()
}

/** The page that the user sees: none while the app is hidden or the top page is on its way. */
let showing: Visit | undefined

function updateShowing(): void {
  const top = topPage()
  const next = appVisible.value && top?.drawn ? top : undefined
  const before = showing
  if (next === before) return
  showing = next
  for (const run of [...(before?.hooks.hide ?? [])]) attempt(run)
  if (!next) return
  const first = !next.shownBefore
  next.shownBefore = true
  const steps = [
    ...[...showWatchers].map((run) => () => run(next, first)),
    ...[...next.hooks.show].map((run) => () => run(first)),
  ]
  // A step may lead to another page.
  for (const step of steps) if (showing === next) attempt(step)
}

/** One hook that fails must not keep the others, or the page stack itself, from their work. */
function attempt(run: () => void): void {
  try {
    run()
  } catch (error) {
    console.error('[pages]', error)
  }
}

/** The frame stands; the page itself may still be on its way. */
export function frameMounted(visit: Visit, scroller: HTMLElement | undefined): void {
  visit.scroller = scroller
}

/** The frame has drawn the page: it can show now. */
export function pageMounted(visit: Visit): void {
  visit.drawn = true
  updateShowing()
}

/** Runs before the show hooks of whichever page shows. */
export function onAnyPageShow(run: (visit: Visit, first: boolean) => void): () => void {
  showWatchers.add(run)
  return () => void showWatchers.delete(run)
}

/** Opens a page on top. */
export function openPage(link: PageLink): boolean {
  const visit = resolve(link, 'open')
  if (visit) setStack([...visits.value, visit])
  return !!visit
}

export function replacePage(link: PageLink): boolean {
  return putInPlaceOf(visits.value.slice(0, -1), resolve(link, 'replace'))
}

/** Closes every page and opens this one. */
export function relaunch(link: PageLink): boolean {
  return putInPlaceOf([], resolve(link, 'relaunch'))
}

function putInPlaceOf(kept: readonly Visit[], visit: Visit | undefined): boolean {
  if (!visit) return false
  departing.value = visits.value.slice(kept.length)
  setStack([...kept, visit])
  return true
}

/** Closes pages from the top; the last one stays. False when there are not enough. */
export function closePages(count = 1): boolean {
  if (visits.value.length <= count) return false
  setStack(visits.value.slice(0, visits.value.length - count))
  return true
}

/** Takes pages out from under the top one. */
export function closeLowerPages(matches: (visit: Visit) => boolean): void {
  const kept = visits.value.filter((visit) => visit.isTop() || !matches(visit))
  if (kept.length < visits.value.length) setStack(kept)
}

/**
 * Mounts pages anew from their addresses; a lower one when the user comes back to it. Each gets a new visit, so that
 * what the old one still waits for finds its page closed.
 */
export function restartPages(matches: (visit: Visit) => boolean): void {
  if (!visits.value.some(matches)) return
  const restart = (old: Visit) => Object.assign(createVisit(old), { id: old.id, restarts: old.restarts + 1 })
  setStack(visits.value.map((visit) => (matches(visit) ? restart(visit) : visit)))
}

/** With no page below, the user goes where the page says, else to the entry page. */
function closeTopPage(): boolean {
  const backTo = topPage()?.backTo
  return closePages() || (!!backTo && relaunch(backTo)) || (!!settings && relaunch(settings.entry))
}

// Not `scrollIntoView`, which also scrolls the stack sideways while the page slides in.
function scrollPage({ scroller }: Visit, target: number | Element, smooth: boolean): void {
  if (!scroller) return
  const offsetOf = (element: Element) =>
    scroller.scrollTop +
    element.getBoundingClientRect().top -
    scroller.getBoundingClientRect().top -
    (Number.parseFloat(getComputedStyle(scroller).scrollPaddingTop) || 0)
  const glides = smooth && !matchMedia('(prefers-reduced-motion: reduce)').matches
  scroller.scrollTo({
    top: typeof target === 'number' ? target : offsetOf(target),
    behavior: glides ? 'smooth' : 'instant',
  })
}

const backHolders = new Set<() => boolean>()

/** For what lies over all pages, such as a dialog: return true to keep the back key from the page. */
export function holdBackKey(hold: () => boolean): void {
  backHolders.add(hold)
}

/** The page may want to keep the user, to ask about a draft or to close a sheet first. */
export function topPageRefuses(): boolean {
  return [...backHolders, ...[...(topPage()?.hooks.back ?? [])].reverse()].some((stay) => stay())
}

// --- The browser's address and back key ---
// An entry for the first page, and one for each page that a tap has opened above it: browsers pass over an entry that a
// page adds without a tap. From the last page the back key leads to the entry page, and out of the app from there, or
// from the page that a link from outside has opened. An entry too many does no harm, as each step back closes one page;
// where one is missing, the app takes up the one that the key has just left. Each entry knows the pages below, which a
// reload would lose: phones reload what has been out of sight for a while.

interface HistoryNote {
  /** Counts the entries, which tells back from forward. */
  place: number
  /** How many of them, up to this one, a tap has added. */
  tapped: number
  below: string[]
}

let place = 0
let tapped = 0
/** The place of the uppermost entry. */
let last = 0
/** The app itself is on the way to another entry; its `popstate` goes on. */
let stepping = false

/** Older browsers don't tell, and don't ask. */
const isTap = () => navigator.userActivation?.isActive ?? true

/** The page that a link from outside has opened, or the start of the app. */
let landingId = 0

const leavesApp = ({ id, path, routeHidden }: Visit): boolean =>
  id === landingId || !!routeHidden || path === splitAddress(settings?.entry ?? '').path

/** Pages with a higher id have opened since the app started; the others may be from before a reload. */
export let lastIdOfLaunch = 0

/** The query of the address that the app was opened with; empty after a reload. */
export let launchQuery: Record<string, string> = {}

const entriesNeeded = () => visits.value.length - (leavesApp(visits.value[0]) ? 1 : 0)

/** Writes the top page's address, and sees to it that the back key finds enough entries, or `least` of them. */
function followStack(least = 0): void {
  const top = topPage()
  if (!top || settings?.framed || stepping) return
  const linkOf = (visit: Visit) => visit.reloadLink ?? addressOf(visit)
  const address = top.routeHidden ? location.pathname + location.search : `#${linkOf(top)}`
  const below = visits.value.slice(0, -1).map(linkOf)
  const missing = tapped < Math.max(least, entriesNeeded())
  if (missing && !isTap() && place < last) {
    stepping = true
    history.forward()
  } else if (missing && (isTap() || !place)) {
    // Without a note the app's first entry would count as a followed link when the back key comes to it.
    if (!history.state) history.replaceState({ place, tapped, below: [] } satisfies HistoryNote, '')
    tapped += isTap() ? 1 : 0
    last = ++place
    history.pushState({ place, tapped, below } satisfies HistoryNote, '', address)
  } else history.replaceState({ place, tapped, below } satisfies HistoryNote, '', address)
}

/** The page has taken its query in, or these names of it. A reload, or a link that the user keeps, opens it without. */
export function forgetQuery(visit: Visit, names = Object.keys(visit.query)): void {
  visit.query = Object.fromEntries(Object.entries(visit.query).filter(([name]) => !names.includes(name)))
  followStack()
}

/** The page stays, but a reload or the way back from another site opens this one in its place. */
export function reloadAs(visit: Visit, link: PageLink): void {
  visit.reloadLink = link
  followStack()
}

/** For the page that this host starts on anyway: while it is on top, the address bar shows no route. */
export function hideRouteInAddress(visit: Visit): void {
  visit.routeHidden = true
  followStack()
}

/** Something has opened that the back key closes. Over the first page the key would leave the app without asking. */
export const expectBackKey = () => followStack(1)

/**
 * A frame has gone. The pages that it has led to stay in the history, where each would cost the back key a press: the app
 * goes back to before them. Older browsers can't tell their steps from its own.
 */
export function forgetFrameSteps(): void {
  const { navigation } = window as { navigation?: { canGoBack: boolean; back(): unknown } }
  // The back key has passed them already.
  if (place <= entriesNeeded() || !navigation?.canGoBack) return
  stepping = true
  navigation.back()
}

/** The browser itself has just shown how the top page goes, as after a swipe from the edge of an iPhone. */
export let shownByBrowser = false

function onPopState(event: PopStateEvent): void {
  const state = event.state as HistoryNote | null
  const ownStep = stepping
  stepping = false
  if (typeof state?.place !== 'number') {
    // Somebody followed a link to an address of the app, or typed one: the browser has made the entry itself.
    last = ++place
    tapped += isTap() ? 1 : 0
    // Without a note it would count as such a link again when the back key comes to it.
    history.replaceState({ place, tapped, below: [] } satisfies HistoryNote, '')
    const link = toPageLink(location.hash.slice(1))
    if (!link || !openPage(link)) followStack()
    return
  }
  const steps = place - state.place
  place = state.place
  tapped = state.tapped
  if (ownStep || steps <= 0) return followStack()
  // An older iPhone doesn't say so, but it always does.
  shownByBrowser = event.hasUAVisualTransition ?? !!window.CSS?.supports('-webkit-touch-callout', 'none')
  setTimeout(() => {
    shownByBrowser = false
  })
  const top = topPage()
  const wayBack = top && !leavesApp(top) ? (top.backTo ?? settings?.entry) : undefined
  if (topPageRefuses()) followStack(1)
  else if (!closePages() && !(wayBack && relaunch(wayBack))) {
    followStack()
    leaveApp(place)
  }
}

/** After the app's own show and hide steps have been registered: the top page shows and hides after the app. */
export function startPages(wanted: Settings): void {
  if (!settings) {
    if (!wanted.framed) addEventListener('popstate', onPopState)
    onAppShow(updateShowing)
    onAppHide(updateShowing)
  }
  settings = wanted
  const address = location.hash.slice(1)
  // After a reload the browser still has the entries of before.
  const before = history.state as Partial<HistoryNote> | null
  place = last = before?.place ?? 0
  tapped = before?.tapped ?? place
  stepping = false
  launchQuery = before ? {} : splitAddress(address).query
  landingId = place || cameBack() ? 0 : lastId + 1
  relaunch(toPageLink(address) ?? wanted.entry)
  const below = (before?.below ?? []).flatMap((address) => findRoute(address) ?? [])
  if (below.length) setStack([...below.map(createVisit), ...visits.value])
  lastIdOfLaunch = lastId
}

// --- What a page uses ---

/** For what is also used outside a page. */
export const pageHere = (): Visit | undefined => (hasInjectionContext() ? inject(providedVisit, undefined) : undefined)

export function usePage(): Visit {
  const visit = pageHere()
  if (!visit) throw new Error('Not inside a page')
  return visit
}

/** The page under this one, if any. */
export function pageBelow(visit: Visit): Visit | undefined {
  return visits.value[visits.value.indexOf(visit) - 1]
}

function addHook<K extends keyof Hooks>(name: K, run: Hooks[K]): void {
  const { hooks } = usePage()
  hooks[name].add(run)
  if (getCurrentInstance()) onScopeDispose(() => hooks[name].delete(run))
}

/** Once, with the page's query, before the page is drawn. */
export function onPageLoad(run: (query: Record<string, string>) => unknown): void {
  const { query } = usePage()
  onBeforeMount(() => void run(query))
}

export const onPageShow = (run: Hooks['show']) => addHook('show', run)
export const onPageHide = (run: Hooks['hide']) => addHook('hide', run)
export const onPageScroll = (run: Hooks['scroll']) => addHook('scroll', run)
export const onReachBottom = (run: Hooks['reachBottom']) => addHook('reachBottom', run)
/** The refresh indicator stays until the returned promise settles. Only on routes whose record allows it. */
export const onPullDownRefresh = (run: Hooks['pullDown']) => addHook('pullDown', run)
/** Return true to stay on the page. */
export function onBackKey(run: Hooks['back']): void {
  addHook('back', run)
  expectBackKey()
}
