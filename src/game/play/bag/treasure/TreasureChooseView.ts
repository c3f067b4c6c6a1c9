/*
 * Lists the heroes a treasure is on, with their power, so that one of them can give way to the
 * hero who wants it. The view packs the whole exchange into each row's `giveWay`, and the cell
 * merely calls it.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { TreasureData } from '#game/base/data/bag/items'
import { riseIn } from '#game/base/ui/comp/entrance'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { HeroTool } from '#game/base/util/tool/HeroTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { TreasureChooseMan } from './TreasureChooseMan'
import { TreasureSwitchMan } from './TreasureSwitchMan'
import { giveTo, takeFrom } from './treasures'

interface Blessed {
  heroData: HeroData
  giveWay(): void
}

export class TreasureChooseCell extends ListCell<Blessed> {
  ctn!: Node
  labName!: Label
  power!: Label
  ment!: ScaleBtn

  onLoad(): void {
    // Looks up `data` at the tap, so a reused cell calls the row it shows now.
    this.ment.node.on(TouchType.End, () => this.data.giveWay())
  }

  override updateData(): void {
    const { heroData } = this.data
    GridTool.addItemGrid(heroData, this.ctn)
    this.labName.string = LangTool.getStr(heroData.tpl.name)
    this.power.string = String(HeroTool.getAttrCP(heroData).cp)
  }

  override appear(delay: number): void {
    riseIn(this, delay)
  }
}

/** `heroData` wants the treasure. */
export class TreasureChooseView extends UIView<{ heroData: HeroData; treasureData: TreasureData }> {
  list!: List<Blessed>

  override onOpen({ heroData: wanting, treasureData }: { heroData: HeroData; treasureData: TreasureData }): void {
    // A uid for which the bag has no hero turns into an empty array, which `flatMap` drops.
    this.list.datas = treasureData.herosOn
      .flatMap(uid => Game.data.bag.hero.getItem(uid) ?? [])
      .map(heroData => ({
        heroData,
        // The treasure is taken off the old hero before the new one gets it, so the place is given
        // up first. Then the switch window closes along with this one.
        giveWay: () => {
          takeFrom(heroData, treasureData)
          giveTo(wanting, treasureData)
          TreasureSwitchMan.getIns().close()
          TreasureChooseMan.getIns().close()
        },
      }))
    this.list.scrollTo(0)
    this.list.appearCell()
  }
}
