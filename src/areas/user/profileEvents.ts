/** Sent after the signed-in user's profile has changed, with the fields that did. */
declare module '@/platform/events' {
  interface AppEvents {
    'kobanest:user-profile-updated': { userinfo?: Record<string, unknown> }
  }
}

export {}
