/** Named messages between a page and the one that opened it. What nobody listens to yet waits. */
export interface Port {
  send(name: string, payload?: unknown): void
  on(name: string, run: (payload: never) => void): void
}

/** The two ends of a line. */
export function createPorts(): [Port, Port] {
  const port = () => ({ listeners: new Map<string, (payload: never) => void>(), waiting: [] as [string, unknown][] })
  const ends = [port(), port()]
  return ends.map((own, i): Port => {
    const other = ends[1 - i]
    return {
      send(name, payload) {
        const run = other.listeners.get(name)
        if (run) run(payload as never)
        else other.waiting.push([name, payload])
      },
      on(name, run) {
        own.listeners.set(name, run)
        const due = own.waiting.filter(([waiting]) => waiting === name)
        own.waiting = own.waiting.filter(([waiting]) => waiting !== name)
        for (const [, payload] of due) run(payload as never)
      },
    }
  }) as [Port, Port]
}
