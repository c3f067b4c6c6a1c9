/*
 * Draws the honours window's cells: the worn slots, the groups, and the honours in them. A group
 * cell passes its rows on to an inner list, whose cells open the details when tapped. Whether an
 * honour is worn or owned is read from Game.data while drawing, so it is as fresh as the last
 * redraw.
 */
import { type Label, type Node, TouchType } from '#engine'
import type { HonorRow } from '#game/base/data/decorate/records'
import type { Pendants } from '#game/base/data/player/PlayerData'
import { TplType } from '#game/base/tpl/TplType'
import { Cell } from '#game/base/ui/comp/Cell'
import type { FullList } from '#game/base/ui/comp/FullList'
import { ListCell } from '#game/base/ui/comp/ListCell'
import type { NativeImg } from '#game/base/ui/comp/NativeImg'
import { MusicTool, soundType } from '#game/base/util/MusicTool'
import { LangTool } from '#game/base/util/tool/LangTool'
import { UITool } from '#game/base/util/tool/UITool'
import { Game } from '#game/Game'
import type { HonourGroup } from './HonourMan'
import { HonourTipMan } from './HonourTipMan'

/** A slot, with what is worn in it. */
export class WornHonour extends Cell<Pendants[string]> {
  /** Shown only while something is worn. */
  shown!: Node
  icon!: NativeImg
  labName!: Label

  override updateData(): void {
    // An empty slot, a tid of 0 and a tid without a row all end in the same way: contents hidden,
    // and the old icon and name left untouched.
    const row = this.data?.tid ? Game.tpl.getInfo(TplType.Honor, this.data.tid) : null
    this.shown.active = !!row
    if (!row) return
    this.icon.url = `img/icon/${row.icon}`
    this.labName.string = LangTool.getStr(row.name)
  }
}

/** All honours of one kind. */
export class HonourGroupCell extends ListCell<HonourGroup> {
  labName!: Label
  list!: FullList<HonorRow>

  override updateData(): void {
    // The type name is translated first and then put in the brackets.
    this.labName.string = LangTool.getStr('【{s0}】', [LangTool.getStr(this.data.typeName)])
    this.list.datas = this.data.arr
  }
}

/**
 * An honour from the table, owned or not; unowned ones are grey but can still be tapped.
 */
export class HonourCell extends ListCell<HonorRow> {
  icon!: NativeImg
  labName!: Label
  inUse!: Node

  onLoad(): void {
    this.node.on(TouchType.End, () => {
      MusicTool.playSound(soundType.btn_base)
      // Read at the tap rather than at loading, so a cell that has been given another row opens
      // the right honour.
      const { id: tid } = this.data
      // An unowned honour has no record, so a bare tid is passed, which the details window shows
      // as not gained and without a button.
      HonourTipMan.getIns().open({ honor: Game.data.decorate.getHonor(tid) ?? { tid }, type: 2 })
    })
  }

  override updateData(): void {
    const { id, icon, name } = this.data
    this.icon.url = `img/icon/${icon}`
    this.labName.string = LangTool.getStr(name)
    this.inUse.active = Game.data.player.isOnHonor(id)
    UITool.setNodeGray(this.node, !Game.data.decorate.isGotHonor(id))
  }
}
