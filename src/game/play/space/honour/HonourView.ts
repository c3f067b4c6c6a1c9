/*
 * Shows the worn honours by slot, the whole table in groups, and the level of the collection.
 * HonorChange redraws everything through refresh(), HonorDataChange just the level. Clicking a
 * worn slot opens the honour's details, whose requests come back here as these messages.
 */
import type { Label, Node } from '#engine'
import { MsgCliDecorate, MsgCliPlayer, MsgSrvDecorate } from '#game/base/msg/MsgDef'
import type { MsgHandlers } from '#game/base/msg/message'
import { TplType } from '#game/base/tpl/TplType'
import type { BoxPrize } from '#game/base/ui/comp/BoxPrize'
import type { FullList } from '#game/base/ui/comp/FullList'
import type { ProgressBar } from '#game/base/ui/comp/ProgressBar'
import { type ClickActions, UIView } from '#game/base/ui/UIView'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { Game } from '#game/Game'
import type { WornHonour } from './cells'
import { HonourLevelMan } from './HonourLevelMan'
import { collectionLevel } from './HonourLevelView'
import { type HonourGroup, HonourMan } from './HonourMan'
import { HonourTipMan } from './HonourTipMan'

/**
 * The claim and the level are drawn from collectionLevel(), while the slots and groups come from
 * the player's data and HonourMan.
 */
export class HonourView extends UIView {
  /** By slot. */
  worn!: WornHonour[]
  groups!: FullList<HonourGroup>
  labLevel!: Label
  labProgress!: Label
  labExp!: Label
  exp!: ProgressBar
  box!: BoxPrize
  btnLevel!: Node
  btnClose!: Node

  /**
   * Putting on or taking off alters slots and marks, so it needs the full redraw; experience and
   * collected honours concern the level part.
   */
  override getHandlers(): MsgHandlers {
    return {
      [MsgCliPlayer.HonorChange]: () => this.refresh(),
      [MsgCliDecorate.HonorDataChange]: () => this.showLevel(),
    }
  }

  override getActions(): ClickActions {
    return [
      [this.btnClose, () => this.emitClose()],
      [this.box, () => this.claim()],
      [this.btnLevel, () => this.tellLevel()],
      ...this.worn.map((slot, index) => [slot, () => this.lookAt(index + 1)] as const),
    ]
  }

  override onOpen(): void {
    this.refresh()
  }

  private refresh(): void {
    const { honor } = Game.data.player
    // The array counts from 0 but honor is keyed from 1: the first cell takes honor[1]. An empty
    // slot gets undefined, and its cell hides the contents.
    for (const [index, slot] of this.worn.entries()) slot.data = honor?.[index + 1]
    this.groups.datas = HonourMan.getIns().honourTypeList
    this.showLevel()
  }

  private showLevel(): void {
    // After the last level, row is still that level's, so name and experience remain while next is
    // empty.
    const { data, next, row } = collectionLevel()
    const needed = row?.exp ?? 0
    this.labLevel.string = row ? LangTool.getStr(row.name) : ''
    this.labProgress.string = LangTool.getStr('收集进度:{s0}/{s1}', [
      data.collectTids.length,
      Game.tpl.getInfo(TplType.Honor).length,
    ])
    this.labExp.string = `${data.exp}/${needed}`
    // With 50 of 200 the bar stands at 0.25. The check avoids dividing by 0 when there is no row
    // or it needs nothing.
    this.exp.progress = needed ? data.exp / needed : 0
    // After the last level nothing is left to claim.
    this.box.state = next && data.exp > needed ? 1 : 0
  }

  private claim(): void {
    MusicTool.playSound(soundType.btn_base)
    // Nothing is changed here; the level is redrawn when HonorDataChange arrives.
    Game.msg.sendSrv(MsgSrvDecorate.GetHonorRwdReq)
  }

  private tellLevel(): void {
    MusicTool.playSound(soundType.btn_base)
    HonourLevelMan.getIns().open()
  }

  /**
   * Takes the slot number from 1, as getActions passes index + 1.
   */
  private lookAt(slot: number): void {
    const worn = Game.data.player.honor?.[slot]
    // An empty slot does nothing, not even a sound.
    if (!worn?.tid) return
    MusicTool.playSound(soundType.btn_base)
    // The record of the owned honour comes first; without one, what the slot holds has at least
    // the tid.
    HonourTipMan.getIns().open({ honor: Game.data.decorate.getHonor(worn.tid) ?? worn, type: 2 })
  }
}
