import type { Component } from 'vue'
import type { useCardPayment } from '@/areas/pay/card/useCardPayment'
import type { OrderRef } from '@/areas/pay/payInfo'

/** "stopped": the buyer has left the app again, or another user has come. */
export type PaymentOutcome = 'paid' | 'unpaid' | 'stopped'

/** What every paying page offers to a way to pay. */
interface Desk {
  card: ReturnType<typeof useCardPayment>
  /** In another app or on another site, from where the buyer comes back to the order. */
  openOutside: (url: string) => unknown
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
  /** Takes the buyer from the back-end's response to the payment. Undefined where the response names no way there. */
  handOver: (order: OrderRef, reply: unknown, desk: Desk) => (() => unknown) | undefined
  isPaid: (order: OrderRef) => Promise<boolean>
  /** How an earlier try has ended that may still arrive. Undefined where there is none to wait for. */
  earlierTry: (order: OrderRef) => Promise<PaymentOutcome> | undefined
}
