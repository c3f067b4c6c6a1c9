import { passMidnight } from './calendar'
import type { Client, Feature, Player } from './feature'
import { features } from './features'
import { isRecord } from './given'

type Handler = (client: Client, body: object) => void

/** What all features have of one sort, by its key. Two that answer the same would hide each other. */
export function collect<T>(part: (feature: Feature) => Record<string, unknown> | undefined): Map<string, T> {
  const all = new Map<string, T>()
  for (const [key, value] of features.flatMap(feature => Object.entries(part(feature) ?? {}))) {
    if (all.has(key)) throw new Error(`two features answer '${key}'`)
    all.set(key, value as T)
  }
  return all
}

const handlers = collect<Handler>(feature => feature.handlers)
const guestHandlers = collect<Handler>(feature => feature.guestHandlers)

/** Answers a client's message. Handlers get an object as the body, whatever came; what is in it is theirs to check. */
export function answer(client: Client, msg: string, body: unknown): void {
  if (client.playing && client.role) passMidnight(client as Player)
  const handler = guestHandlers.get(msg) ?? (client.role ? handlers.get(msg) : undefined)
  handler?.(client, isRecord(body) ? body : {})
  if (client.playing && client.role) for (const { settled } of features) settled?.(client as Player)
  if (!client.role) return
  client.role.updateTime = client.now()
  client.world.changed(client.role)
}
