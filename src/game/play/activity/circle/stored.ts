import { MsgCliActivityCircle } from '#game/base/msg/MsgDef'
import { Game } from '#game/Game'

/** Stores what came, then has the circle look at its tabs anew. */
export const stored =
  <Body>(...stores: readonly ((body: Body) => void)[]) =>
  (body: Body): void => {
    for (const store of stores) store(body)
    Game.msg.sendCli(MsgCliActivityCircle.refreshEnter)
  }
