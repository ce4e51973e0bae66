import { stored } from '@/platform/storage'

/** The local copy of the cart, in the server's field names. It outlasts a sign-out. */
export const storedCart = stored<unknown[]>('kobanest:cart', [])

/** The user whose lines those are; 0 where that is not known. */
export const storedCartOwner = stored('kobanest:cart_owner', 0)

/** By user: lines that had not reached the server when somebody else signed in. */
export const storedWaitingCarts = stored<Record<string, unknown[] | undefined>>('kobanest:waiting_carts', {})
