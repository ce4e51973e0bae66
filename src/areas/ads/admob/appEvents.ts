/**
 * Names the two app events that show and hide banners, neither with a payload.
 */
export const ADMOB_APP_SHOW_EVENT = 'kobanest:admob:app-show'
export const ADMOB_APP_HIDE_EVENT = 'kobanest:admob:app-hide'

declare module '@/platform/events' {
  interface AppEvents {
    [ADMOB_APP_SHOW_EVENT]: undefined
    [ADMOB_APP_HIDE_EVENT]: undefined
  }
}
