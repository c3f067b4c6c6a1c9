/*
 * Lists the treasures that one hero can take, and below them those whose kind the bag lacks.
 * onOpen builds both lists and hands each owned treasure to its cell together with the hero, so
 * that the cell can act alone. A tap there either sends the request through giveTo or, when the
 * treasure has no free place, opens TreasureChooseMan's window. The cells for missing treasures
 * can merely close the window.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import { TreasureData } from '#game/base/data/bag/items'
import { TplType } from '#game/base/tpl/TplType'
import type { List } from '#game/base/ui/comp/List'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { ScaleBtn } from '#game/base/ui/comp/ScaleBtn'
import { UIView } from '#game/base/ui/UIView'
import { GridTool } from '#game/base/util/grid/GridTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { TreasureChooseMan } from './TreasureChooseMan'
import { TreasureSwitchMan } from './TreasureSwitchMan'
import { bestFirst, giveTo, heldBy, suits } from './treasures'

interface Owned {
  treasureData: TreasureData
  heroData: HeroData
}

export class TreasureHaveSwitchCell extends ListCell<Owned> {
  ctn!: Node
  labName!: Label
  playNum!: Label
  /** The hero holds it. */
  have!: Node
  ment!: ScaleBtn

  onLoad(): void {
    this.ment.node.on(TouchType.End, this.choose, this)
  }

  /**
   * A treasure without a playNum counts as having no places, and is therefore full.
   */
  private get isFull(): boolean {
    const { herosOn, tpl } = this.data.treasureData
    return herosOn.length >= (tpl.playNum ?? 0)
  }

  override updateData(): void {
    const { treasureData, heroData } = this.data
    const { tpl, herosOn, uid } = treasureData
    // A hero without a treasure gives undefined here, which matches no uid, so the button stays
    // visible.
    const held = heldBy(heroData)?.uid === uid
    GridTool.addItemGrid(treasureData, this.ctn)
    this.labName.string = LangTool.getStr(tpl.yid)
    this.playNum.string = `可装备${herosOn.length}/${tpl.playNum}`
    this.have.active = held
    this.ment.node.active = !held
  }

  private choose(): void {
    const { treasureData, heroData } = this.data
    // A full treasure needs another decision first, so this window stays open beneath that choice
    // and no request is sent yet.
    if (this.isFull) {
      TreasureChooseMan.getIns().open({ heroData, treasureData })
      return
    }
    TreasureSwitchMan.getIns().close()
    giveTo(heroData, treasureData)
  }
}

export class TreasureNoHaveSwitchCell extends ListCell<TreasureData> {
  ctn!: Node
  labName!: Label
  ment!: ScaleBtn

  onLoad(): void {
    this.ment.node.on(TouchType.End, () => TreasureSwitchMan.getIns().close())
  }

  override updateData(): void {
    GridTool.addItemGrid(this.data, this.ctn)
    this.labName.string = LangTool.getStr(this.data.tpl.yid)
  }
}

export class TreasureSwitchView extends UIView<{ heroData: HeroData }> {
  have!: List<Owned>
  noHave!: List<TreasureData>
  none!: Node
  complete!: Node

  override onOpen({ heroData }: { heroData: HeroData }): void {
    const owned = Game.data.bag.treasure.list
    const held = heldBy(heroData)
    // The bag's own item knows who else holds it.
    const own = owned.filter(({ uid }) => uid === held?.uid)
    // The held treasure is left out here because it already heads the list, whether or not it
    // suits the hero. The rest must suit the hero, and the highest tid comes first.
    const others = owned.filter(treasure => treasure.uid !== held?.uid && suits(treasure, heroData)).sort(bestFirst)
    this.have.datas = [...own, ...others].map(treasureData => ({ treasureData, heroData }))
    // Compared by proId, which the levels of a treasure share: owning it at a higher level keeps
    // its listed row out of the missing ones.
    const known = new Set(owned.map(({ tpl }) => tpl.proId))
    // Rows of missing treasures become TreasureData made just for display, so that the grids and
    // bestFirst can treat them like owned ones.
    this.noHave.datas = Game.tpl
      .getInfo(TplType.TreasureList)
      .filter(({ proId }) => !known.has(proId))
      .map(({ id }) => new TreasureData({ tid: id, num: 1 }))
      .sort(bestFirst)
    // Both lists start at the top again, whatever position an earlier opening left.
    for (const list of [this.have, this.noHave]) list.scrollTo(0)
    this.none.active = !this.have.datas.length
    this.complete.active = !this.noHave.datas.length
  }
}
