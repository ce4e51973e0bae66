// Goods orders and group-deal orders number their states differently, so rules ask for a phase.

import type { OrderType } from '@/links/order'

/** In the order of the state numbers, from 1. */
const PHASES = {
  goods: ['unpaid', 'toShip', 'toReceive', 'toReview', 'traded', 'completed', 'closed'],
  groups: ['unpaid', 'forming', 'toShip', 'toReceive', 'toReview', 'completed', 'closed'],
} as const

export type OrderPhase = (typeof PHASES)[OrderType][number]

/** Empty for a state that the app doesn't know. */
export const phaseOf = (type: OrderType, state: number): OrderPhase | '' => PHASES[type][state - 1] ?? ''

export const stateOf = (type: OrderType, phase: OrderPhase): number =>
  (PHASES[type] as readonly OrderPhase[]).indexOf(phase) + 1

export const orderPath = (type: OrderType, call: string) =>
  `/kobanest/${type === 'groups' ? 'groups/' : ''}order/${call}` as const
