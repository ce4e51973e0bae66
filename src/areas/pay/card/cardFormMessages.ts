// What the app tells the card form that it frames.

export const CARD_FORM_TEXTS = [
  'cardPay',
  'stripeLoading',
  'stripeConfirmPay',
  'paidTitle',
  'paySuccessDesc',
  'back',
  'stripeComponentLoadFailed',
  'processing',
  'payFailed',
  'stripeRequiresAction',
  'payIncomplete',
  'payException',
  'stripeInitFailed',
] as const

export type CardFormTexts = Record<(typeof CARD_FORM_TEXTS)[number], string>

export interface CardFormStart {
  type: 'STRIPE_PAY_START'
  clientSecret: string
  publishableKey: string
  returnUrl: string
  lang: string
  texts: CardFormTexts
}
