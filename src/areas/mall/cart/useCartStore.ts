// The app's one cart. A change shows at once, goes to the local copy, and for a signed-in user to the server, in the
// order in which the changes were made. Counters and totals are derived from the lines.

import { defineStore } from 'pinia'
import { computed, ref, shallowRef, watch } from 'vue'
import type { CallOptions } from '@/app/http/request'
import { type Failure, tellFailure } from '@/app/http/results'
import type { CartCheckoutLine } from '@/links/order'
import { useUserStore } from '@/stores/user'
import { type CartChange, filterLocalUnavailable, sendCartChange, syncCart } from './api'
import { type CartInvalidEntry, type CartItem, lineKey, readCartItems, toCheckoutLine, writeCartItem } from './cartLine'
import {
  type AddToCartLimit,
  type CartShopGroup,
  collectCartProducts,
  getAddToCartLimit,
  getCartSelectionStats,
  getCartSkuQuantity,
  groupByShop,
} from './cartRules'
import { storedCart, storedCartOwner } from './stored'

export const CART_LOGIN_REQUIRED = 'CART_LOGIN_REQUIRED'

type AddOutcome =
  /** "offline": the line is in the local copy, and reaches the server with the next synchronisation. */
  | { is: 'added' | 'offline' | typeof CART_LOGIN_REQUIRED }
  | { is: 'overStock'; limit: AddToCartLimit }
  | { is: 'refused'; failure: Failure }

/** 0 for a guest, an expired token, or an account that still has to bind an e-mail address. */
function cartSessionUserId(): number {
  const user = useUserStore()
  return user.isLoggedIn() ? user.id : 0
}

export const useCartStore = defineStore('cart', () => {
  const lines = shallowRef<readonly CartItem[]>([])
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

  function save(next: readonly CartItem[]): void {
    lines.value = collectCartProducts(groupByShop(next))
    storedCart.write(lines.value.map(writeCartItem))
  }

  const changeLine = (key: string, changes: (line: CartItem) => Partial<CartItem>) =>
    save(lines.value.map((line) => (lineKey(line) === key ? { ...line, ...changes(line) } : line)))

  /** Resolves with the failure, if there was one. A guest sends nothing, nor does a user who has left meanwhile. */
  function write(change: CartChange, options?: CallOptions): Promise<Failure | undefined> {
    const userId = cartSessionUserId()
    const sent = writes.then(async () => {
      if (!userId || userId !== cartSessionUserId()) return undefined
      const result = await sendCartChange(change, options)
      if (!options?.quiet) tellFailure(result)
      return result.ok ? undefined : result
    })
    writes = sent
    return sent
  }

  // --- Loading ---

  async function build(userId: number, isStale: () => boolean): Promise<void> {
    if (userId && ![0, userId].includes(storedCartOwner.read())) {
      // The lines of another account are neither shown nor sent.
      save([])
      invalid.value = []
    }
    if (userId) storedCartOwner.write(userId)
    await writes
    if (isStale()) return
    const local = readCartItems(storedCart.read())
    const result = userId ? await syncCart(local) : undefined
    const kept = userId ? local : await filterLocalUnavailable(local)
    if (isStale()) return
    const synced = result?.ok && userId === cartSessionUserId() ? result.data : undefined
    save(synced?.lines ?? kept)
    invalid.value = synced?.invalid ?? []
    unsynced.value = !synced && !!cartSessionUserId()
    operate.value = false
    loaded.value = true
  }

  /** Loads the cart anew: the server's for a signed-in user, else the local copy, checked against the catalogue. */
  function get(): Promise<void> {
    const own = { userId: cartSessionUserId(), done: Promise.resolve() }
    load = own
    loaded.value = false
    own.done = build(own.userId, () => load !== own)
    return own.done
  }

  /** Resolves once the cart is that of the current user. It loads only where that has not begun yet. */
  async function login(): Promise<void> {
    const userId = cartSessionUserId()
    if (!load || (userId && userId !== load.userId)) void get()
    for (let awaited: typeof load; awaited !== load; await awaited?.done) awaited = load
  }

  // A sign-out leaves the lines; the next sign-in synchronises them. Another tab may sign somebody in, too.
  watch(cartSessionUserId, (userId) => {
    if (userId) void login()
    else if (load) load.userId = 0
  })

  /** A change waits for a running load. False when another user has come meanwhile. */
  async function mayChange(): Promise<boolean> {
    const userId = cartSessionUserId()
    await login()
    return userId === cartSessionUserId()
  }

  // --- Selection ---

  /** Checkout takes one shop at a time: false, and nothing changes, where lines of two would be checked. */
  function check(some: readonly CartItem[], on: boolean): boolean {
    if (on && groupByShop([...checked.value, ...some]).length > 1) return false
    lines.value = lines.value.map((line) => (some.includes(line) ? { ...line, checked: on } : line))
    return true
  }

  const selection = computed(() => getCartSelectionStats(lines.value))

  // --- Changes ---

  async function step(line: CartItem, type: 'bcadd' | 'bcsub'): Promise<void> {
    if (!(await mayChange())) return
    const now = lines.value.find((other) => lineKey(other) === lineKey(line))
    const number = (now?.number ?? 0) + (type === 'bcadd' ? 1 : -1)
    if (!now || number < 1) return
    changeLine(lineKey(now), () => ({ number }))
    void write({ type, line: { ...now, number } })
  }

  function merge(added: CartItem): void {
    const key = lineKey(added)
    if (lines.value.some((line) => lineKey(line) === key))
      changeLine(key, ({ number, checked }) => ({ ...added, checked, number: number + added.number }))
    else
      save([...lines.value.map((line) => (line.shopId === added.shopId ? { ...line, checked: false } : line)), added])
  }

  function takeBack(added: CartItem): void {
    changeLine(lineKey(added), ({ number }) => ({ number: number - added.number }))
    save(lines.value.filter(({ number }) => number > 0))
  }

  /** Waits for the server, and says nothing itself. */
  async function add(line: CartItem): Promise<AddOutcome> {
    const userId = cartSessionUserId()
    if (!userId || !(await mayChange())) return { is: CART_LOGIN_REQUIRED }
    const current = getCartSkuQuantity(lines.value, line.goodsId, line.sku.id)
    const limit = getAddToCartLimit(line.sku.stock, current, line.number)
    if (!limit.allowed) return { is: 'overStock', limit }
    merge(line)
    const failure = await write({ type: 'add', line }, { quiet: true })
    const refused = failure && failure.why !== 'unreachable'
    if (refused && storedCartOwner.read() === userId) takeBack(line)
    if (userId !== cartSessionUserId()) return { is: CART_LOGIN_REQUIRED }
    if (refused) return { is: 'refused', failure }
    if (failure) unsynced.value = true
    return { is: failure ? 'offline' : 'added' }
  }

  /** Removes the checked lines, or those that checkout has ordered. Does not wait for the server. */
  async function del(ordered?: readonly CartCheckoutLine[]): Promise<void> {
    const keys = ordered?.map(({ goods_id, sku_id }) => `${goods_id}-${sku_id}`) ?? checked.value.map(lineKey)
    if (!(await mayChange())) return
    const gone = lines.value.filter((line) => keys.includes(lineKey(line)))
    if (!gone.length) return
    const empties = !ordered && gone.length === lines.value.length
    save(lines.value.filter((line) => !gone.includes(line)).map((line) => ({ ...line, checked: false })))
    if (empties) invalid.value = []
    operate.value = false
    void write(empties ? { type: 'empty' } : { type: 'del', lines: gone })
  }

  /** Waits for the server. After a failure, which it leaves to the caller to tell, the entries are back. */
  async function clearinvalid(): Promise<Failure | undefined> {
    if (!(await mayChange())) return undefined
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
