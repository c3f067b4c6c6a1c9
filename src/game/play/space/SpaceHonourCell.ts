/*
 * Shows one honour slot and answers a touch on it. The table row decides the look: with a row the
 * icon appears, without one the add sign does, unless the slot is for looking only. A touch opens
 * the honour's tip or, on an empty slot of one's own, the window of honours.
 */
import { type Node, TouchType } from '#engine'
import type { Pendants } from '#game/base/data/player/PlayerData'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { Game } from '#game/Game'
import { HonourMan } from './honour/HonourMan'
import { HonourTipMan } from './honour/HonourTipMan'

export interface HonourSlot {
  data: Pendants[string]
  /** On another player's page: for looking only. */
  show?: true
}

/** A place for a worn honour. One that the tables don't know leaves it empty. */
export class SpaceHonourCell extends Cell<HonourSlot> {
  icon!: NativeImg
  add!: Node

  onLoad(): void {
    this.node.on(TouchType.End, this.look, this)
  }

  private get row() {
    const tid = this.data?.data?.tid
    return tid ? Game.tpl.getInfo(TplType.Honor, tid) : null
  }

  override updateData(): void {
    const { row, icon } = this
    icon.node.active = !!row
    if (row) icon.url = `img/icon/${row.icon}`
    this.add.active = !row && !this.data.show
  }

  private look(): void {
    if (!this.data) return
    MusicTool.playSound(soundType.btn_base)
    const { data, show } = this.data
    // On one's own page the player's record of the honour is preferred, with the worn data as
    // fallback; on another's page the worn data is used as it is.
    if (data && this.row)
      HonourTipMan.getIns().open({ honor: (!show && Game.data.decorate.getHonor(data.tid)) || data, type: 1 })
    else if (!show) HonourMan.getIns().open()
  }
}
