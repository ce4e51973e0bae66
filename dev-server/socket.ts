// The chat connection: it only delivers. A connection belongs to nobody until its user has reported its id.

import { randomUUID } from 'node:crypto'
import type { WSContext } from 'hono/ws'
import { sample, type World } from './world'

/** By the id that each was told. */
const connections = sample(() => new Map<string, { socket: WSContext; userId?: number }>())
const PING_EVERY = 25_000

/** The server's setting that allows the connection. */
export const liveChat = sample(() => ({ enabled: true }))

export function socketOf(world: World) {
  const clientId = randomUUID()
  let ping: ReturnType<typeof setInterval>
  return {
    onOpen(_event: Event, socket: WSContext) {
      connections(world).set(clientId, { socket })
      socket.send(JSON.stringify({ type: 'init', client_id: clientId }))
      ping = setInterval(() => socket.send('{"type":"ping"}'), PING_EVERY)
    },
    onClose() {
      clearInterval(ping)
      connections(world).delete(clientId)
    },
  }
}

export function bindConnection(world: World, clientId: string, userId: number): void {
  const connection = connections(world).get(clientId)
  if (connection) connection.userId = userId
}

export const isOnline = (world: World, userId: number): boolean =>
  [...connections(world).values()].some((connection) => connection.userId === userId)

/** To the connections of one user; without one, to all of the world. */
export function sendFrame(world: World, frame: object, to?: number): void {
  for (const { socket, userId } of connections(world).values())
    if (to === undefined || to === userId) socket.send(JSON.stringify(frame))
}

export function cutConnections(world: World): void {
  for (const { socket } of connections(world).values()) socket.close()
}
