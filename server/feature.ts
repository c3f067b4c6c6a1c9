import type { MsgBody, MsgId } from '#game/base/msg/message'

/**
 * What the server keeps of a player. Each feature adds its own part beside its handlers, and fills it in `newRole`:
 *
 *     declare module '../feature' {
 *       interface Role {
 *         mails: Mail[]
 *       }
 *     }
 */
export interface Role {
  id: string
}

/** One connection. */
export interface Client {
  /** Set by the start request; messages that need a role are ignored before. */
  role: Role | null
  /** The time that the server lives in, in milliseconds. */
  now(): number
  send<K extends MsgId>(msg: K, body?: MsgBody<K>): void
}

/** The connection of a player who has a role. */
export type Player = Client & { role: Role }

/** The operator's service answers this as JSON. */
export interface ServiceReply {
  code: number
  message: string
  data?: unknown
}

export interface ServiceRequest {
  query: URLSearchParams
  body: string
  /** Where the game server takes connections. */
  socketUri: string
}

export interface Feature {
  /** Answers to a player's messages, by message id. */
  handlers?: { [K in MsgId]?: (player: Player, body: MsgBody<K>) => void }
  /** Answers to a connection that may have no role yet. */
  guestHandlers?: { [K in MsgId]?: (client: Client, body: MsgBody<K>) => void }
  /** HTTP services by path. */
  services?: Record<string, (request: ServiceRequest) => ServiceReply>
  newRole?(role: Role): void
}
