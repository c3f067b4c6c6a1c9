import { MsgSrvBag } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { Game } from '#game/Game'
import { StandIn } from '#game/play/StandIn'

export class HeroMan extends StandIn {
  override getHandlers(): MsgHandlers {
    const { hero } = Game.data.bag
    return {
      [MsgSrvBag.HeroInitRec]: ({ data }) => hero.init(data),
      [MsgSrvBag.HeroNewRec]: body => hero.addNew(body),
    }
  }
}
