/** As the server counts time. */
export const nowInSeconds = (): number => Math.floor(Date.now() / 1000)
