/*
 * Shows a hero who could serve in a building as a card, with the bonus they would bring and
 * whether they are free. The card only paints; touches are handled by the view that owns the list.
 */
import type { Label, Node } from '#engine'
import { ManorHeroType, ManorIsHousekeeper } from '#game/base/data/manor/ManorEnum'
import type { HeroRow } from '#game/base/data/rows/heroes'
import { keeperBonus } from '#game/base/rules/manor'
import { TplType } from '#game/base/tpl/TplType'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import { HeroCardCell } from '../../hero/HeroCardCell'
import { percent } from '../texts'
import type { Candidate } from './SeatPlan'

/** Somebody who could serve in a building, and what that would bring. */
export class ManorHallStrengthenCell extends HeroCardCell<Candidate & { building: number }> {
  /** "专属管家" */
  own!: Node
  chosen!: Node
  /** Tells why somebody isn't free. */
  state!: Node
  labState!: Label

  override updateData(): void {
    const { protoId, heroTpl, type, funId, isHousekeeper, tpl, building } = this.data
    // A hero the player lacks has no `heroTpl`, so the first template row with the same `protoId`
    // lends the card its looks.
    const first = Game.tpl.getInfo(TplType.Hero, null, { protoId })[0] as HeroRow
    this.showHero(heroTpl ?? first)
    this.own.active = isHousekeeper === ManorIsHousekeeper.Yes
    this.labLevel.node.parent!.active = !!heroTpl
    if (heroTpl) this.labLevel.string = `+${percent(keeperBonus(tpl, heroTpl.star))}`
    this.chosen.active = funId === building
    // Serving here marks the card as chosen, serving elsewhere names the other building. For
    // building 5, a `funId` of 5 gives the mark, while a `HaveBattle` hero with a `funId` of 3
    // gives the name.
    const elsewhere = type === ManorHeroType.HaveBattle && funId !== building
    this.state.active = elsewhere || !heroTpl
    this.labState.string = elsewhere
      ? `${LangTool.getStr(Game.tpl.getInfo(TplType.ManorBuilding, funId!)!.name)}任命中`
      : '暂未拥有'
    UITool.setNodeGray(this.node, !heroTpl)
  }
}
