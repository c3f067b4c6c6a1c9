import type * as MsgDef from './MsgDef'

/**
 * The body that belongs to a message id. Each feature adds its own beside itself:
 *
 *     declare module '#game/base/msg/message' {
 *       interface MsgBodies {
 *         [MsgSrvLogin.StartRec]: StartReply
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: features fill it
export interface MsgBodies {}

type Catalogue = (typeof MsgDef)[keyof typeof MsgDef]
type IdsOf<C> = C extends unknown ? C[keyof C] : never

export type MsgId = IdsOf<Catalogue> | keyof MsgBodies

/** Whoever sends or reads a body declares it first; everything else travels without one. */
export type MsgBody<K extends string> = K extends keyof MsgBodies ? MsgBodies[K] : null

/** What a handler receives; `switch (message.msg)` narrows the body. A frame without a body carries null. */
export type Message<K extends string = MsgId> = K extends string ? { msg: K; body: MsgBody<K> } : never

/** What to do on each message, by its id. */
export type MsgHandlers = { [K in MsgId]?: (body: MsgBody<K>) => void }
