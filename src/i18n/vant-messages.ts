import type en from 'vant/es/locale/lang/en-US'

// Every key of Vant's own messages must be there: Vant has no fallback for a missing one.
export type VantMessages = typeof en
