/*
 * Draws one place of a treasure in one of three states and reacts to a tap accordingly. A locked
 * place does nothing, an empty one opens TreasureChangeMan's window for the treasure, and an
 * occupied one asks before the hero is taken off through takeFrom.
 */
import { type Node, TouchType } from '#engine'
import type { HeroData } from '#game/base/data/bag/HeroData'
import type { TreasureData } from '#game/base/data/bag/items'
import { Cell } from '#game/base/ui/comp/Cell'
import { GridTool } from '#game/base/util/grid/GridTool'
import { MusicTool } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import { TreasureChangeMan } from './TreasureChangeMan'
import { takeFrom } from './treasures'

interface Blessing {
  heroData: HeroData | null
  /** None for a place that the level doesn't open. */
  treasureData: TreasureData | null
}

/** A place for a hero that the treasure blesses. */
export class treasureStrengtheningCell extends Cell<Blessing> {
  ctn!: Node
  jia!: Node
  lock!: Node

  onLoad(): void {
    this.node.on(TouchType.End, this.tap, this)
  }

  override updateData(): void {
    const { heroData, treasureData } = this.data
    // Exactly one of the three nodes is visible: no treasure shows the lock, a treasure without a
    // hero shows jia, and both together show the hero's grid.
    this.lock.active = !treasureData
    this.jia.active = !!treasureData && !heroData
    this.ctn.active = !!treasureData && !!heroData
    // The grid takes no touches of its own, which leaves the tap to this cell.
    if (heroData) GridTool.addItemGrid(heroData, this.ctn).touchEnabled = false
  }

  private tap(): void {
    const { heroData, treasureData } = this.data
    // Returns before the sound, so a locked place stays silent.
    if (!treasureData) return
    MusicTool.playSound('btn_base')
    if (!heroData) TreasureChangeMan.getIns().open({ treasureData })
    else
      Game.play.notice.showMsgBox({
        text: LangTool.getStr(`是否将${LangTool.getStr(heroData.tpl.name)}从宝物加持中移除`),
        notAgain: '宝物加持移除',
        yesCallback: () => takeFrom(heroData, treasureData),
      })
  }
}
