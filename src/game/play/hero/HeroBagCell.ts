/*
 * Adds to the hero card what matters in the bag: the hero's level, its team in the main formation
 * and a dot if it can improve.
 */
import type { Label, Node } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { FuncId } from '#game/base/util/def/FuncId'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { HeroCardCell } from './HeroCardCell'

export interface HeroBagItem {
  /** The team of the main formation that the hero stands in; -1 for none. */
  team: number
  hero: HeroData
}

export class HeroBagCell extends HeroCardCell<HeroBagItem> {
  teamMark!: Node
  labTeam!: Label
  dot!: Node

  override updateData(): void {
    const { hero } = this.data
    this.showHero(hero.tpl)
    this.showLevel(hero)
    const team = Game.data.position.getHeroPosNum(hero.uid!, FuncId.ZhuXian)
    this.teamMark.active = team > 0
    this.labTeam.string = LangTool.getStr('{s0}队', [team])
    // Heroes outside the teams never get a dot, and for them the improvement check isn't even run.
    this.dot.active = team > 0 && HeroTool.canBetter(hero)
  }
}
