// The app's one cart. A change shows at once, goes to the local copy, and for a signed-in user to the server, in the
// order in which the changes were made. Counters and totals are derived from the lines.

import { defineStore } from 'pinia'
import { computed, ref, shallowRef, watch } from 'vue'
import type { CallOptions } from '@/app/http/request'
import { type Failure, tellFailure } from '@/app/http/results'
import type { Id } from '@/lib/fields'
import { priceNumber } from '@/lib/prices'
import { onChangeElsewhere } from '@/platform/storage'
import { useUserStore } from '@/stores/user'
import { type CartChange, filterLocalUnavailable, sendCartChange, syncCart } from './api'
import {
  type CartInvalidEntry,
  type CartItem,
  lineKey,
  readCartItems,
  toCheckoutLine,
  withNumber,
  writeCartItem,
} from './cartLine'
import {
  type AddToCartLimit,
  type CartShopGroup,
  collectCartProducts,
  getAddToCartLimit,
  getCartSelectionStats,
  getCartSkuQuantity,
  groupByShop,
} from './cartRules'
import { storedCart, storedCartOwner, storedWaitingCarts } from './stored'

export const CART_LOGIN_REQUIRED = 'CART_LOGIN_REQUIRED'

type AddOutcome =
  /** "offline": the line is in the local copy, and reaches the server with the next synchronisation. */
  | { is: 'added' | 'offline' | typeof CART_LOGIN_REQUIRED }
  | { is: 'overStock'; limit: AddToCartLimit }
  | { is: 'refused'; failure: Failure }

interface OrderedLine {
  shopId: Id
  goodsId: Id
  skuId: Id
}

/** 0 for a guest, or an account that still has to bind an e-mail address. */
function cartUserId(): number {
  const user = useUserStore()
  return user.isLoggedIn() ? user.id : 0
}

export const useCartStore = defineStore('cart', () => {
  const lines = shallowRef<readonly CartItem[]>(readCartItems(storedCart.read()))
  const invalid = shallowRef<readonly CartInvalidEntry[]>([])
  const loaded = ref(false)
  /** The server's cart could not be had, or has missed a change: the lines are the local copy's. */
  const unsynced = ref(false)
  /** The cart page's manage mode. */
  const operate = ref(false)

  const list = computed(() => groupByShop(lines.value))
  const checked = computed(() => lines.value.filter((line) => line.checked))

  /** The latest load, and whom it was for. */
  let load: { userId: number; done: Promise<void> } | undefined
  let writes: Promise<unknown> = Promise.resolve()
  /** A response that was requested before the last of them is older than the cart. */
  let changes = 0

  function save(next: readonly CartItem[]): void {
    lines.value = collectCartProducts(groupByShop(next))
    storedCart.write(lines.value.map(writeCartItem))
  }

  function change(next: readonly CartItem[]): void {
    changes += 1
    save(next)
  }

  /** The same lines as they have come anew: what the user has ticked stays so. */
  function withTicks(next: readonly CartItem[]): CartItem[] {
    const ticked = checked.value.map(lineKey)
    return next.map((line) => ({ ...line, checked: ticked.includes(lineKey(line)) }))
  }

  // Several tabs of one browser share one cart: the next change here would bring back what has gone there.
  onChangeElsewhere(storedCart, () => {
    changes += 1
    lines.value = withTicks(readCartItems(storedCart.read()))
  })

  const changeLine = (key: string, changed: (line: CartItem) => CartItem) =>
    change(lines.value.map((line) => (lineKey(line) === key ? changed(line) : line)))

  /**
   * Sends a change after the ones before it, and resolves with the failure, if there was one. A guest sends nothing, nor
   * does a user who has left meanwhile.
   */
  function write(sent: CartChange, options?: CallOptions): Promise<Failure | undefined> {
    const userId = cartUserId()
    const answer = writes.then(async () => {
      if (!userId || userId !== cartUserId()) return undefined
      const result = await sendCartChange(sent, options)
      if (!options?.quiet) tellFailure(result)
      return result.ok ? undefined : result
    })
    writes = answer
    return answer
  }

  async function writesHaveEnded(): Promise<void> {
    for (let awaited: unknown; awaited !== writes; await awaited) awaited = writes
  }

  // --- Loading ---

  /** Nobody sees or sends the lines of another account. Those wait for their user: the server may not have them all. */
  function takeOver(userId: number): void {
    const owner = storedCartOwner.read()
    if (userId && owner && userId !== owner) {
      const { [userId]: own, ...waiting } = storedWaitingCarts.read()
      storedWaitingCarts.write({ ...waiting, [owner]: storedCart.read() })
      if (own) storedCart.write(own)
      else storedCart.remove()
      invalid.value = []
    }
    if (userId) storedCartOwner.write(userId)
    lines.value = readCartItems(storedCart.read())
  }

  async function build(userId: number, isStale: () => boolean): Promise<void> {
    await writesHaveEnded()
    if (isStale()) return
    const [before, local] = [changes, lines.value]
    const result = userId ? await syncCart(storedCart.exists() ? local : null) : undefined
    const kept = userId ? undefined : await filterLocalUnavailable(local)
    if (isStale()) return
    const synced = result?.ok ? result.data : undefined
    const next = synced?.lines ?? kept
    if (next && changes !== before) return build(userId, isStale)
    save(next ? withTicks(next) : lines.value)
    invalid.value = synced?.invalid ?? []
    unsynced.value = !synced && !!cartUserId()
    loaded.value = true
  }

  /** Loads the cart anew: the server's for a signed-in user, else the local copy, checked against the catalogue. */
  function get(): Promise<void> {
    const own = { userId: cartUserId(), done: Promise.resolve() }
    load = own
    loaded.value = false
    operate.value = false
    takeOver(own.userId)
    own.done = build(own.userId, () => load !== own)
    return own.done
  }

  /** Resolves once the cart is that of the current user. It loads only where that has not begun yet. */
  async function login(): Promise<void> {
    const userId = cartUserId()
    if (!load || (userId && userId !== load.userId)) void get()
    for (let awaited: typeof load; awaited !== load; await awaited?.done) awaited = load
  }

  // A sign-out leaves the lines; the next sign-in synchronises them. Another tab may sign somebody in, too.
  watch(cartUserId, (userId) => {
    if (userId) void login()
    else if (load) load.userId = 0
  })

  // --- Selection ---

  /**
   * Checkout takes one shop at a time: false, and nothing changes, where lines of two would be checked. What is to be
   * deleted may come from several.
   */
  function check(some: readonly CartItem[], on: boolean): boolean {
    if (on && !operate.value && groupByShop([...checked.value, ...some]).length > 1) return false
    lines.value = lines.value.map((line) => (some.includes(line) ? { ...line, checked: on } : line))
    return true
  }

  watch(operate, (editing) => {
    if (!editing && groupByShop(checked.value).length > 1) check(lines.value, false)
  })

  const selection = computed(() => getCartSelectionStats(lines.value))

  // --- Changes: at once, whatever is loading ---

  function step(line: CartItem, type: 'bcadd' | 'bcsub'): void {
    const now = lines.value.find((other) => lineKey(other) === lineKey(line))
    const by = type === 'bcadd' ? 1 : -1
    if (!now || now.number + by < 1) return
    const next = { ...now, number: now.number + by, sum: priceNumber(now.sum + by * now.sku.price) }
    changeLine(lineKey(now), () => next)
    void write({ type, line: next })
  }

  function merge(added: CartItem): void {
    const key = lineKey(added)
    if (lines.value.some((line) => lineKey(line) === key))
      changeLine(key, ({ number, checked }) => withNumber({ ...added, checked }, number + added.number))
    else
      change([...lines.value.map((line) => (line.shopId === added.shopId ? { ...line, checked: false } : line)), added])
  }

  function takeBack(added: CartItem): void {
    changeLine(lineKey(added), (line) => withNumber(line, line.number - added.number))
    save(lines.value.filter(({ number }) => number > 0))
  }

  /** Waits for the server, and says nothing itself. */
  async function add(line: CartItem): Promise<AddOutcome> {
    const userId = cartUserId()
    if (!userId) return { is: CART_LOGIN_REQUIRED }
    const limit = getAddToCartLimit(line.sku.stock, getCartSkuQuantity(lines.value, line), line.number)
    if (!limit.allowed) return { is: 'overStock', limit }
    merge(line)
    const failure = await write({ type: 'add', line }, { quiet: true })
    const refused = failure && failure.why !== 'unreachable'
    if (refused && storedCartOwner.read() === userId) takeBack(line)
    if (userId !== cartUserId()) return { is: CART_LOGIN_REQUIRED }
    if (refused) return { is: 'refused', failure }
    if (failure) unsynced.value = true
    return { is: failure ? 'offline' : 'added' }
  }

  /** The lines that became an order. Of two that only differ in their kind, the checked one was meant. */
  function linesOf(ordered: readonly OrderedLine[]): CartItem[] {
    const left = [...checked.value, ...lines.value.filter((line) => !line.checked)]
    return ordered.flatMap(({ shopId, goodsId, skuId }) => {
      const at = left.findIndex((line) => line.shopId === shopId && line.goodsId === goodsId && line.sku.id === skuId)
      return at < 0 ? [] : left.splice(at, 1)
    })
  }

  /** Removes the checked lines, or those that checkout has ordered. */
  function del(ordered?: readonly OrderedLine[]): void {
    const gone = ordered ? linesOf(ordered) : checked.value
    if (!gone.length) return
    // Until the cart has loaded, the server may have more lines than the phone.
    const empties = !ordered && loaded.value && gone.length === lines.value.length
    change(lines.value.filter((line) => !gone.includes(line)).map((line) => ({ ...line, checked: false })))
    if (empties) invalid.value = []
    operate.value = false
    void write(empties ? { type: 'empty' } : { type: 'del', lines: gone })
  }

  /** Waits for the server. After a failure, which it leaves to the caller to tell, the entries are back. */
  async function clearinvalid(): Promise<Failure | undefined> {
    const [entries, before] = [invalid.value, load]
    const ids = entries.map(({ id }) => id).filter((id) => id > 0)
    invalid.value = []
    const failure = ids.length ? await write({ type: 'clearinvalid', ids }, { quiet: true }) : undefined
    if (failure && load === before) invalid.value = entries
    return failure
  }

  return {
    list,
    invalid,
    loaded,
    unsynced,
    operate,
    selection,
    /** The number of lines, for badges. */
    cartnum: computed(() => lines.value.length),
    checkoutLines: computed(() => checked.value.map(toCheckoutLine)),
    get,
    login,
    choose: (line: CartItem) => check([line], !line.checked),
    shopchoose: (group: CartShopGroup) => check(group.products, !group.check),
    cartchoose: () => check(lines.value, !selection.value.isAllSelected),
    bcadd: (line: CartItem) => step(line, 'bcadd'),
    bcsub: (line: CartItem) => step(line, 'bcsub'),
    add,
    del,
    clearinvalid,
  }
})
