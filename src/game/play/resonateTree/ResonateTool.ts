import { TplType } from '#game/base/tpl/TplType'
import { Game } from '#game/Game'

const slots = () => Object.values(Game.data.resonateTreeData.data.heroShare?.heroShareBag ?? {})

export class ResonateTool {
  /** Unlocked seats, with the six that the offering heroes keep. */
  static reSum(): number {
    return slots().length
  }

  /** Seats that somebody sits on. */
  static reSelect(): number {
    return slots().filter(({ heroUid }) => heroUid).length
  }

  /** Whether the player could pay for any prayer. */
  static getNeed(): boolean {
    const { resonateTreeData } = Game.data
    return Game.tpl.getInfo(TplType.TreePray).some(({ consume }) => resonateTreeData.getItemNum(consume))
  }
}
