// The chat connection: it only delivers.
import { randomUUID } from 'node:crypto'
import type { WSContext } from 'hono/ws'
import type { World } from './world'

const connections = new WeakMap<World, Set<WSContext>>()
const PING_EVERY = 25_000

export function socketOf(world: World) {
  let ping: ReturnType<typeof setInterval>
  return {
    onOpen(_event: Event, socket: WSContext) {
      connections.set(world, (connections.get(world) ?? new Set()).add(socket))
      socket.send(JSON.stringify({ type: 'init', client_id: randomUUID() }))
      ping = setInterval(() => socket.send('{"type":"ping"}'), PING_EVERY)
    },
    onClose(_event: unknown, socket: WSContext) {
      clearInterval(ping)
      connections.get(world)?.delete(socket)
    },
  }
}

/** The connection says nothing of its user, so a frame reaches all tabs of the world; the app reads whom it is for. */
export function sendFrame(world: World, frame: object): void {
  for (const socket of connections.get(world) ?? []) socket.send(JSON.stringify(frame))
}
