import type { HeroData } from '#game/base/data/bag/HeroData'
import type { PropData } from '#game/base/data/bag/items'
import { MsgCliHero } from '#game/base/msg/MsgDef'
import { type CrestState, crestAttrs } from '#game/base/rules/crest'
import type { Attr } from '#game/base/util/tool/AttrTool'
import { Game } from '#game/Game'

export type FamilyCrest = CrestState

/** The crests of the six camps, and what they give. */
export class FamilyCrestData {
  /** Empty until the server has told. */
  data: { list?: FamilyCrest[] } = {}
  /** What the player picked for the next step; a prop stands here once for each piece. */
  selectedData: { heroData: HeroData | PropData }[] = []

  init({ data }: { data: { list: FamilyCrest[] } }): void {
    this.data = data
  }

  setData({ type, newLevel, times }: { type: number; newLevel: number; times: number }): void {
    const crest = this.data.list?.find(each => each.type === type)
    if (!crest) return
    Object.assign(crest, { level: newLevel, times })
    Game.msg.sendCli(MsgCliHero.FamilyCrestChange, { camp: type })
  }

  getItemByType(camp: number): FamilyCrest | undefined {
    const crest = this.data.list?.find(({ type }) => type === camp)
    return crest && { ...crest }
  }

  /** In the order of their types. */
  getFamilyCrestAllAtt(camp: number): Attr[] {
    const crest = this.getItemByType(camp)
    return crest ? crestAttrs(Game.tpl, crest) : []
  }
}
