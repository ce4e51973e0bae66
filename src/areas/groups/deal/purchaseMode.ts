import { flagOf } from '@/lib/fields'

export type PurchaseMode = 'group' | 'alone'

/** The two buttons of the bottom bar. On a deal's page, "addToCart" buys alone. */
export type PurchaseAction = 'addToCart' | 'group'

export const normalizeGroupPurchaseFlag = (value: unknown): 0 | 1 => (flagOf(value) ? 1 : 0)

export const canPurchaseGroupProductAlone = (value: unknown): boolean => normalizeGroupPurchaseFlag(value) === 1

export const resolveGroupPurchaseMode = (action: PurchaseAction, isAlone: unknown): PurchaseMode =>
  action === 'addToCart' && canPurchaseGroupProductAlone(isAlone) ? 'alone' : 'group'
