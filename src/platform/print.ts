import { isInsideOtherApp } from './device'

/** The web view of an app, ours or another, has the function too, but no dialog behind it. */
export const canPrint = (): boolean =>
  import.meta.env.VITE_NATIVE_APP !== '1' && !isInsideOtherApp() && typeof window.print === 'function'

export const printPage = (): void => window.print()
