/** The web view of the phone's app has the function too, but no dialog behind it. */
export const canPrint = (): boolean => import.meta.env.VITE_NATIVE_APP !== '1' && typeof window.print === 'function'

export const printPage = (): void => window.print()
