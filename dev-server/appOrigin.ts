// `APP_ORIGIN=http://localhost:8080` says that another server hands out the app, and this one is only its back-end. The
// phone's app may have a scheme of its own.

export const otherAppOrigin = (): string | undefined => process.env.APP_ORIGIN?.replace(/\/+$/, '')

/** Where the browser finds the app, when it finds this server at `origin`. */
export const appOriginOf = (origin: string): string => otherAppOrigin() || origin
