import { StandInState } from '#game/base/data/StandInState'
import { Game } from '#game/Game'

export class TujianData extends StandInState {
  /** Whether the player ever had the character. */
  isGotProtoIdHero(protoId: number): boolean {
    return Game.data.bag.hero.list.some(({ tpl }) => tpl.protoId === protoId)
  }
}
