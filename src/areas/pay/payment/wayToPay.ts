import type { Component } from 'vue'
import type { OrderRef } from '@/areas/pay/payInfo'

/** What is paid for, as it stood on the screen at the tap. */
export interface Bill {
  shops: readonly string[]
  amount: number
}

/** What every paying page offers to a way to pay. */
interface Desk {
  bill?: Bill
  /** In another app or on another site, from where the buyer comes back to the order. */
  openOutside: (url: string, withdraw: () => void) => unknown
}

export interface HandOver {
  /** The provider's name for this payment. */
  paymentIntentId?: string
  /** Takes the buyer there. `withdraw` is for a payment that nobody can have completed: its note goes. */
  start: (withdraw: () => void) => unknown
}

/** All that sets one way to pay apart. */
export interface WayToPay {
  name: () => string
  desc: () => string
  tag: () => string
  /** A letter or an icon, on its colour. */
  logo: string | Component
  color: string
  /** Goes out with the request for the payment; empty where the buyer doesn't leave by an address. */
  returnUrl: (order: OrderRef) => string
  /** From the back-end's response to the payment. Undefined where the response names no way there. */
  handOver: (order: OrderRef, reply: unknown, desk: Desk) => HandOver | undefined
}
